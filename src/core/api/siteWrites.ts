import type {HttpReply} from './http';

let count = 0;
let underWay = 0;
const listeners = new Set<() => void>();

/**
 * How many writes the app has sent to the site. What was read before the last one may have changed by it, in ways that
 * only the site knows: an employer's page lists who works there.
 */
export const siteWrites = {
  count: () => count,
  note: () => {
    count += 1;
    listeners.forEach((listener) => listener());
  },
  /** Sends one. What is read meanwhile may be from before it. */
  during: async <Answer>(send: () => Promise<Answer>): Promise<Answer> => {
    underWay += 1;
    try {
      return await send();
    } finally {
      underWay -= 1;
    }
  },
  areUnderWay: () => underWay > 0,
  /** Gives a function that stops listening. */
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

/** Somebody who checks people in one after the other has to get an answer, too. */
const MOST_TRIES = 3;

/**
 * Reads from the site, and once more when a write has ended meanwhile: the answer may have been made before it. It would
 * bring back what was deleted, and the next edit would write an old text into the CRM.
 */
export const upToDate = async (read: () => Promise<HttpReply>): Promise<HttpReply> => {
  for (let tries = 1; ; tries++) {
    const writes = count;
    const reply = await read();
    if (writes === count || !reply.ok || tries === MOST_TRIES) return reply;
  }
};
