import {http} from '#/platform/http';

const ORIGIN = /^https?:\/\/[^/?#]+/i;
const MOST_STEPS = 10;

const originOf = (address: string) => ORIGIN.exec(address)?.[0].toLowerCase() ?? '';
const isSecure = (address: string) => /^https:/i.test(address);
const nameOf = (address: string) => originOf(address).replace(/^https?:\/\/(www\.)?/, '');

const moves = new Map<string, string>();

/**
 * Many sites send a visitor on to https or to their www address. A POST would lose its data on that way, so what was
 * asked goes to the right address once more, and further requests go there at once.
 */
const noteMove = (from: string, to: string): boolean => {
  const [typed, actual] = [originOf(from), originOf(to)];
  if (typed === actual || nameOf(typed) !== nameOf(actual) || (isSecure(typed) && !isSecure(actual))) return false;
  moves.set(typed, actual);
  moves.delete(actual);
  return true;
};

/** The address with the host to which its site has sent the app on, if it has. */
export const presentAddress = (address: string) =>
  address.replace(ORIGIN, (typed) => moves.get(originOf(typed)) ?? typed);

/** A login, somebody's data or a key is meant for the site that the user chose. */
const isConfidential = (address: string, {body}: RequestInit) =>
  body !== undefined || /[?&](api_)?key=[^&]/.test(address);

/** The page that an answer leads to, if it may be asked for. */
const findNext = (address: string, init: RequestInit, {status, headers}: Response): string | undefined => {
  const target = [301, 302, 303, 307, 308].includes(status) && headers.get('location');
  if (!target) return undefined;
  const next = new URL(target, address).href;
  if (isSecure(address) && !isSecure(next)) return undefined;
  return nameOf(next) === nameOf(address) || !isConfidential(address, init) ? next : undefined;
};

const LONGEST_LOOK = 5000;

/** Addresses without https that have been asked, since this start, where they lead. */
const looks = new Map<string, Promise<unknown>>();

/** A site may have got https since it was chosen: it is asked before a key or a password goes there in the open. */
const lookAhead = (address: string): Promise<unknown> | undefined => {
  if (isSecure(presentAddress(address))) return undefined;
  const origin = originOf(address);
  if (!looks.has(origin)) {
    const signal = AbortSignal.timeout(LONGEST_LOOK);
    const look = requestFollowing(address.split('?')[0], {method: 'HEAD', signal}).catch(() => {
      // The request itself will tell of a failure, and the next one asks again. But some sites never answer such a question.
      if (!signal.aborted) looks.delete(origin);
    });
    looks.set(origin, look);
  }
  return looks.get(origin);
};

/** Asks a site and goes where it leads, but neither away from https nor, with anything confidential, to another host. */
export const requestFollowing = async (asked: string, init: RequestInit): Promise<Response> => {
  if (isConfidential(asked, init)) await lookAhead(asked);
  let address = presentAddress(asked);
  let request = init;
  for (let step = 1; ; step++) {
    const response = await http.request(address, request);
    const next = step < MOST_STEPS ? findNext(address, request, response) : undefined;
    if (!next) {
      // A browser has followed already.
      noteMove(address, response.url);
      return response;
    }
    if (noteMove(address, next)) {
      address = presentAddress(address);
    } else {
      address = next;
      // As browsers do: only 307 and 308 ask for the same request once more, after the others the next page is read.
      if (response.status < 307) request = {...request, method: 'GET', body: undefined};
    }
  }
};
