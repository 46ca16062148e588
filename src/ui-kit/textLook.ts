import type {TextStyle} from 'react-native';

/** Phones need no style of their own. */
export const textLook: TextStyle = {};
