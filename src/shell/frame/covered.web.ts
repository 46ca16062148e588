import type {ViewStyle} from 'react-native';

/**
 * Not drawn, but as large as ever: without a size a list would report that it stands at its top, and come back empty
 * where a finger had led it.
 */
export const covered: ViewStyle = {
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  ...({visibility: 'hidden', contentVisibility: 'hidden'} as object),
};
