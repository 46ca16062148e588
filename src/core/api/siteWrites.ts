import type {HttpReply} from './http';

let count = 0;
let underWay = 0;
const listeners = new Set<() => void>();

/**
 * Counts the app's writes to the site. Data that was fetched before the last write may be outdated, even that of other
 * records: an employer's page, for example, lists the employees.
 */
export const siteWrites = {
  /** The number of writes that have ended. */
  count: () => count,
  areUnderWay: () => underWay > 0,
  /** Sends a write. It counts even if it fails: the site may have executed it although the response was lost. */
  sending: async <Data>(send: () => Promise<Data>): Promise<Data> => {
    underWay += 1;
    try {
      return await send();
    } finally {
      underWay -= 1;
      siteWrites.add();
    }
  },
  /** Counts a write. Also called after changes on the site's own pages, such as a payment. */
  add: () => {
    count += 1;
    listeners.forEach((listener) => listener());
  },
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

/** During check-ins, for example, each response may be overtaken by a write. The last one is used anyway. */
const MAX_TRIES = 3;

/**
 * Fetches data, and fetches it again if a write has ended meanwhile, since the response may date from before it:
 * deleted records would come back, and the next edit would save an old text. Parts of the same record have to be
 * fetched in one call, so that none of them dates from before the write.
 */
export const upToDate = async <Data extends object>(read: () => Promise<Data>): Promise<Data> => {
  for (let tries = 1; ; tries++) {
    const writes = count;
    const response = await read();
    const hasFailed = (response as Partial<HttpReply>).ok === false;
    if (writes === count || hasFailed || tries === MAX_TRIES) return response;
  }
};
