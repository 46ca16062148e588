import type {OtherWindows} from './types';

const KEY = 'fernhop.owner';

const readOwner = () => {
  try {
    return localStorage.getItem(KEY);
  } catch {
    return null; // No storage, or refused by the browser: then nothing is shared either.
  }
};

/** The user whose data this window holds. */
let own = readOwner();

export const otherWindows: OtherWindows = {
  setOwner: (owner) => {
    if (owner && otherWindows.isReplaced()) return;
    own = owner;
    try {
      localStorage.setItem(KEY, owner);
    } catch {
      // See `readOwner`.
    }
  },
  isReplaced: () => ![null, own].includes(readOwner()),
  watch: (untilFree) => {
    const hasNewOwner = () => Boolean(readOwner()) && otherWindows.isReplaced();
    const reloadForNewOwner = async () => {
      if (!hasNewOwner()) return;
      await untilFree();
      if (hasNewOwner()) location.reload();
    };
    globalThis.window?.addEventListener('storage', reloadForNewOwner);
    // Browsers keep a page that is left and show it again on Back, without an event for what has changed meanwhile.
    globalThis.window?.addEventListener('pageshow', reloadForNewOwner);
  },
};
