import type {Cookie} from '#/core/api/AuthApi';
import {asSecureAs} from '#/core/api/secureAddress';
import {createTurns} from '#/core/utils/createTurns';
import {describeError} from '#/core/utils/describeError';
import {siteHost} from '#/core/utils/siteHost';
import {cookies} from '#/platform/cookies';

/** A login follows closely on the reset that clears them: its cookies must not be cleared, too. */
const {inTurn} = createTurns();
const STORE = 'cookies';

const hostOf = (address: unknown) => {
  const text = String(address ?? '');
  return siteHost(/^https?:/i.test(text) ? text : `https://${text.replace(/^\./, '')}`).replace(/:\d+$/, '');
};

/** The site's web pages open in the app as the user who logged in. Other sites' pages are none of its business. */
export const setCookies = (site: string, records: Cookie[] | undefined) => {
  for (const {domain, attributes} of records ?? []) {
    if (hostOf(domain) !== hostOf(site)) continue;
    for (const [name, value] of Object.entries(attributes ?? {})) {
      inTurn(STORE, () => cookies.set(asSecureAs(site, domain), name, value, /^https:/i.test(site))).then(
        () => console.log(`Cookie set: ${domain} ${name}`),
        (error) => console.warn(`COOKIE ERROR: ${domain} ${name}: ${describeError(error)}`),
      );
    }
  }
};

export const clearCookies = () => inTurn(STORE, () => cookies.clearAll());
