import type {ViewStyle} from 'react-native';

/**
 * Not drawn, but as large as ever: without a size a list would report that it stands at its top, and come back empty
 * where a finger had led it. `content-visibility` would spare the browser more, but Chromium forgets at times to show such a
 * page again: after a form had closed, everything stayed white.
 */
export const covered: ViewStyle = {
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  ...({visibility: 'hidden'} as object),
};
