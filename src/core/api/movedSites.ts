const ORIGIN = /^https?:\/\/[^/?#]+/i;

const originOf = (address: string) => ORIGIN.exec(address)?.[0].toLowerCase() ?? '';
const isSecure = (origin: string) => origin.startsWith('https');
const nameOf = (origin: string) => origin.replace(/^https?:\/\/(www\.)?/, '');

const moves = new Map<string, string>();

/**
 * Many sites send a visitor on to https or to their www address. A POST loses its data on that way, so a login would
 * fail. Once a site has sent us on, requests go to the right address at once. Other hosts are none of its business, and
 * from https there is no way back.
 */
export const noteMove = (from: string, to: string) => {
  const [typed, actual] = [originOf(from), originOf(to)];
  if (typed === actual || nameOf(typed) !== nameOf(actual) || (isSecure(typed) && !isSecure(actual))) return;
  moves.set(typed, actual);
  moves.delete(actual);
};

export const presentAddress = (address: string) =>
  address.replace(ORIGIN, (typed) => moves.get(originOf(typed)) ?? typed);
