import {http} from '#/platform/http';

const ORIGIN = /^https?:\/\/[^/?#]+/i;
const MAX_REDIRECTS = 10;

const originOf = (address: string) => ORIGIN.exec(address)?.[0].toLowerCase() ?? '';
const isSecure = (address: string) => /^https:/i.test(address);
const nameOf = (address: string) => originOf(address).replace(/^https?:\/\/(www\.)?/, '');

const moves = new Map<string, string>();

/**
 * Remembers that a site has moved, unless from https to http, and returns whether it has. Later requests go directly to
 * the new address, including those with keys and passwords.
 */
export const rememberMove = (from: string, to: string): boolean => {
  const [typed, actual] = [originOf(from), originOf(to)];
  if (!actual || typed === actual || (isSecure(typed) && !isSecure(actual))) return false;
  moves.set(typed, actual);
  moves.delete(actual);
  return true;
};

/**
 * Does the same for a redirect, which may only lead to the site's own https or www address. A POST would lose its data
 * on the way, so it is repeated there.
 */
const rememberRedirect = (from: string, to: string): boolean => nameOf(from) === nameOf(to) && rememberMove(from, to);

/** Returns the address with the scheme and host to which its site has redirected the app, if it has. */
export const currentAddress = (address: string): string => {
  const next = moves.get(originOf(address));
  // There may be several steps: first to www, then to https.
  return next ? currentAddress(address.replace(ORIGIN, () => next)) : address;
};

/** Whether a request contains data or a key, which are only meant for the site that the user has chosen. */
const isConfidential = (address: string, {body}: RequestInit) =>
  body !== undefined || /[?&](api_)?key=[^&]/.test(address);

/** Returns the address that a response redirects to, unless the app must not follow it. */
const findNext = (address: string, init: RequestInit, {status, headers}: Response): string | undefined => {
  const target = [301, 302, 303, 307, 308].includes(status) && headers.get('location');
  if (!target) return undefined;
  const next = new URL(target, address).href;
  if (isSecure(address) && !isSecure(next)) return undefined;
  return nameOf(next) === nameOf(address) || !isConfidential(address, init) ? next : undefined;
};

const CHECK_TIMEOUT_MS = 5000;

/** Addresses without https whose redirects were checked since the start of the app. */
const checks = new Map<string, Promise<boolean>>();

/**
 * Checks whether a site without https redirects to https by now, before a key or a password is sent unencrypted.
 * Returns true if that leads to another host, where neither may be sent.
 */
const leadsToOtherHost = async (address: string): Promise<boolean> => {
  if (isSecure(currentAddress(address))) return false;
  const origin = originOf(address);
  if (!checks.has(origin)) {
    const signal = AbortSignal.timeout(CHECK_TIMEOUT_MS);
    // The query may select the page, but must not be sent if it contains keys.
    const page = isConfidential(address, {}) ? address.split('?')[0] : address;
    const check = requestWithRedirects(page, {method: 'HEAD', signal}).then(
      ({url}) => {
        const isElsewhere = isSecure(url) && !isSecure(currentAddress(address));
        // It may only be the login page of a public Wi-Fi, so the next request checks again.
        if (isElsewhere) checks.delete(origin);
        return isElsewhere;
      },
      () => {
        // After a failure, the next request checks again, but not after a timeout: some sites never respond to HEAD.
        if (!signal.aborted) checks.delete(origin);
        return false;
      },
    );
    checks.set(origin, check);
  }
  return checks.get(origin)!;
};

/** Thrown instead of sending a key or a password to an http address that leads to https at another host. */
export class OtherHostError extends Error {}

/** Sends a request and follows redirects, but never from https to http or, with confidential data, to another host. */
export const requestWithRedirects = async (start: string, init: RequestInit): Promise<Response> => {
  if (isConfidential(start, init) && (await leadsToOtherHost(start))) throw new OtherHostError();
  let address = currentAddress(start);
  let request = init;
  for (let step = 1; ; step++) {
    const response = await http.request(address, request);
    const next = step < MAX_REDIRECTS ? findNext(address, request, response) : undefined;
    if (!next) {
      // A browser has already followed the redirects.
      rememberRedirect(address, response.url);
      return response;
    }
    if (rememberRedirect(address, next)) {
      address = currentAddress(address);
    } else {
      address = next;
      // As in browsers, only 307 and 308 repeat the request. After other redirects, the next page is fetched with GET.
      if (response.status < 307) request = {...request, method: 'GET', body: undefined};
    }
  }
};
