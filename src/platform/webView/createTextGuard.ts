/** What a phone tells of an address that a page is about to go to. */
type Start = {url: string; navigationType?: string; isTopFrame?: boolean};

/** Between a finger's lifting and the page's going there. */
const PRESS_MS = 1000;

/**
 * Where a text that a server sent may lead: to web pages only, and only by a press. Otherwise a text could call a number
 * or open another app by being looked at. An iPhone names a press; on Android it is a finger just before.
 */
export const createTextGuard = () => {
  let pressedAt = -Infinity;
  let hasLeft = false;
  return {
    notePress: () => {
      pressedAt = Date.now();
    },
    mayStart: ({url, navigationType, isTopFrame = true}: Start): boolean => {
      if (/^about:(blank|srcdoc)/i.test(url)) return true;
      if (!/^https?:\/\//i.test(url)) return false;
      // A film inside the text, or the way that a followed link leads on.
      if (!isTopFrame || hasLeft) return true;
      hasLeft = navigationType === 'click' || Math.abs(Date.now() - pressedAt) < PRESS_MS;
      return hasLeft;
    },
  };
};
