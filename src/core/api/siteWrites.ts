import type {HttpReply} from './http';

let count = 0;
let underWay = 0;
const listeners = new Set<() => void>();

/**
 * What the app has changed on the site. What was read before the last write may have changed by it, in ways that only the
 * site knows: an employer's page lists who works there.
 */
export const siteWrites = {
  /** How many have ended. */
  count: () => count,
  areUnderWay: () => underWay > 0,
  /** Sends one. It counts whatever becomes of it: the site may have taken it although the answer got lost. */
  sending: async <Answer>(send: () => Promise<Answer>): Promise<Answer> => {
    underWay += 1;
    try {
      return await send();
    } finally {
      underWay -= 1;
      siteWrites.note();
    }
  },
  /** For a change that the user has made on one of the site's own pages, such as a payment. */
  note: () => {
    count += 1;
    listeners.forEach((listener) => listener());
  },
  /** Gives a function that stops listening. */
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

/** While somebody checks in guest after guest, each answer is overtaken by a write. The last try's counts all the same. */
const MOST_TRIES = 3;

/**
 * Reads from the site, and once more when a write has ended meanwhile: the answer may have been made before it. It would
 * bring back what was deleted, and the next edit would write an old text into the CRM. What makes up one record is read
 * within one call: of two parts that a write came between, one would be from before it.
 */
export const upToDate = async <Answer extends object>(read: () => Promise<Answer>): Promise<Answer> => {
  for (let tries = 1; ; tries++) {
    const writes = count;
    const answer = await read();
    const hasFailed = (answer as Partial<HttpReply>).ok === false;
    if (writes === count || hasFailed || tries === MOST_TRIES) return answer;
  }
};
