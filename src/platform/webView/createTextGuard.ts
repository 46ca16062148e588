/** A phone's report of an address that a page is about to load. */
type Start = {url: string; navigationType?: string; isTopFrame?: boolean};

/** The longest time between lifting a finger and the navigation that it causes. */
const PRESS_MS = 1000;

/**
 * Restricts where a text from a server may lead: only to web pages, and only after a press. Otherwise merely showing it
 * could call a number or open another app. iPhones report a press; on Android, a touch just before counts as one.
 */
export const createTextGuard = () => {
  let pressedAt = -Infinity;
  let hasLeft = false;
  return {
    rememberPress: () => {
      pressedAt = Date.now();
    },
    mayStart: ({url, navigationType, isTopFrame = true}: Start): boolean => {
      if (/^about:(blank|srcdoc)/i.test(url)) return true;
      if (!/^https?:\/\//i.test(url)) return false;
      // An embedded video, or a redirect after a followed link.
      if (!isTopFrame || hasLeft) return true;
      hasLeft = navigationType === 'click' || Math.abs(Date.now() - pressedAt) < PRESS_MS;
      return hasLeft;
    },
  };
};
