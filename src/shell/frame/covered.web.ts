import type {ViewStyle} from 'react-native';

/**
 * Hides a page but keeps its size: without one, lists would report that they are at their top, and come back empty at
 * the position scrolled to. `content-visibility` would be faster, but Chromium sometimes fails to show the page again.
 */
export const covered: ViewStyle = {
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  ...({visibility: 'hidden'} as object),
};
