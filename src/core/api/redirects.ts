import {http} from '#/platform/http';

const ORIGIN = /^https?:\/\/[^/?#]+/i;
const MOST_STEPS = 10;

const originOf = (address: string) => ORIGIN.exec(address)?.[0].toLowerCase() ?? '';
const isSecure = (address: string) => /^https:/i.test(address);
const nameOf = (address: string) => originOf(address).replace(/^https?:\/\/(www\.)?/, '');

const moves = new Map<string, string>();

/**
 * Remembers a redirect to a site's https or www address, and returns whether it is one. A POST would lose its data on
 * the way, so it is repeated at the new address. Later requests go there directly.
 */
const noteMove = (from: string, to: string): boolean => {
  const [typed, actual] = [originOf(from), originOf(to)];
  if (typed === actual || nameOf(typed) !== nameOf(actual) || (isSecure(typed) && !isSecure(actual))) return false;
  moves.set(typed, actual);
  moves.delete(actual);
  return true;
};

/** Returns the address with the scheme and host to which its site has redirected the app, if it has. */
export const presentAddress = (address: string) =>
  address.replace(ORIGIN, (typed) => moves.get(originOf(typed)) ?? typed);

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

const LONGEST_LOOK = 5000;

/** Addresses without https whose redirects were checked since the start of the app. */
const looks = new Map<string, Promise<unknown>>();

/** Checks whether a site without https redirects to https by now, before a key or a password is sent unencrypted. */
const lookAhead = (address: string): Promise<unknown> | undefined => {
  if (isSecure(presentAddress(address))) return undefined;
  const origin = originOf(address);
  if (!looks.has(origin)) {
    const signal = AbortSignal.timeout(LONGEST_LOOK);
    const look = requestFollowing(address.split('?')[0], {method: 'HEAD', signal}).catch(() => {
      // After a failure, the next request checks again, but not after a timeout: some sites never answer HEAD.
      if (!signal.aborted) looks.delete(origin);
    });
    looks.set(origin, look);
  }
  return looks.get(origin);
};

/** Sends a request and follows redirects, but never from https to http or, with confidential data, to another host. */
export const requestFollowing = async (asked: string, init: RequestInit): Promise<Response> => {
  if (isConfidential(asked, init)) await lookAhead(asked);
  let address = presentAddress(asked);
  let request = init;
  for (let step = 1; ; step++) {
    const response = await http.request(address, request);
    const next = step < MOST_STEPS ? findNext(address, request, response) : undefined;
    if (!next) {
      // A browser has already followed the redirects.
      noteMove(address, response.url);
      return response;
    }
    if (noteMove(address, next)) {
      address = presentAddress(address);
    } else {
      address = next;
      // As in browsers, only 307 and 308 repeat the request. After other redirects, the next page is fetched with GET.
      if (response.status < 307) request = {...request, method: 'GET', body: undefined};
    }
  }
};
