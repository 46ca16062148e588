import type {Id} from '#/core/utils/values';

/** `link` is the kind of record (`Activity`, `Case` …), `payload` its id. */
type DeepLink = {link: string; payload?: Id};

/** Opens the record. Returns false to leave the link to another screen. */
export type DeepLinkHandler = (link: DeepLink) => void | boolean;

/** Milliseconds. After that, the user is probably busy with something else. */
const HOLDING_TIME = 60_000;

const handlers = new Set<DeepLinkHandler>();
let pending: {link: DeepLink; until: number} | null = null;

const offer = (link: DeepLink, listeners: Iterable<DeepLinkHandler>) => {
  let isTaken = false;
  for (const handler of [...listeners]) {
    if (handler(link) !== false) isTaken = true;
  }
  return isTaken;
};

/**
 * Passes links to records from notifications to the screens, which listen while they are mounted. When a notification
 * starts the app, there is no screen yet, so the link is kept until one has handled it.
 */
export const DeepLinks = {
  init() {
    pending = null;
  },
  handleDeepLink(link: DeepLink) {
    pending = offer(link, handlers) ? null : {link, until: Date.now() + HOLDING_TIME};
  },
  addListener(_event: 'deep-link', handler: DeepLinkHandler) {
    handlers.add(handler);
    if (!pending) return;
    const {link, until} = pending;
    if (Date.now() > until || offer(link, [handler])) pending = null;
  },
  removeListener(_event: 'deep-link', handler: DeepLinkHandler) {
    handlers.delete(handler);
  },
};
