import type {Id} from '#/core/utils/values';

/** `link` is the kind of record (`Activity`, `Case` …), `payload` its id. */
type DeepLink = {link: string; payload?: Id};

/** Opens the record. One that gives `false` leaves the link to another screen. */
export type DeepLinkHandler = (link: DeepLink) => void | boolean;

/** After a minute the user is busy with something else. */
const HOLDING_TIME = 60_000;

const handlers = new Set<DeepLinkHandler>();
let held: {link: DeepLink; until: number} | null = null;

const offer = (link: DeepLink, listeners: Iterable<DeepLinkHandler>) => {
  let isTaken = false;
  for (const handler of [...listeners]) {
    if (handler(link) !== false) isTaken = true;
  }
  return isTaken;
};

/**
 * Leads to the record that a notification names. Screens listen while they are mounted. A notification that starts the
 * app comes before any screen does, so a link that nobody has taken is held for those who come next.
 */
export const DeepLinks = {
  init() {
    held = null;
  },
  handleDeepLink(link: DeepLink) {
    held = offer(link, handlers) ? null : {link, until: Date.now() + HOLDING_TIME};
  },
  addListener(_event: 'deep-link', handler: DeepLinkHandler) {
    handlers.add(handler);
    if (!held) return;
    const {link, until} = held;
    if (Date.now() > until || offer(link, [handler])) held = null;
  },
  removeListener(_event: 'deep-link', handler: DeepLinkHandler) {
    handlers.delete(handler);
  },
};
