import type {Cookie} from '#/core/api/AuthApi';
import {keepHttps} from '#/core/api/secureAddress';
import {createKeyedQueue} from '#/core/utils/createKeyedQueue';
import {describeError} from '#/core/utils/describeError';
import {siteHost} from '#/core/utils/siteHost';
import {cookies} from '#/platform/cookies';

/** One after the other: clearing the cookies at a reset must not delete those of the login that follows. */
const {inTurn} = createKeyedQueue();
const STORE = 'cookies';

const hostOf = (address: unknown) => {
  const text = String(address ?? '');
  return siteHost(/^https?:/i.test(text) ? text : `https://${text.replace(/^\./, '')}`).replace(/:\d+$/, '');
};

/** Sets the cookies of a login, so that the site's web pages open for that user. Other sites' cookies are ignored. */
export const setCookies = (site: string, records: Cookie[] | undefined) => {
  for (const {domain, attributes} of records ?? []) {
    if (hostOf(domain) !== hostOf(site)) continue;
    for (const [name, value] of Object.entries(attributes ?? {})) {
      inTurn(STORE, () => cookies.set(keepHttps(site, domain), name, value, /^https:/i.test(site))).then(
        () => console.log(`Cookie set: ${domain} ${name}`),
        (error) => console.warn(`COOKIE ERROR: ${domain} ${name}: ${describeError(error)}`),
      );
    }
  }
};

export const clearCookies = () => inTurn(STORE, () => cookies.clearAll());
