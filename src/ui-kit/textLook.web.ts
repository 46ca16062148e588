import type {TextStyle} from 'react-native';

/**
 * Makes browsers lay out texts like phones. Otherwise, a long word would widen its row beyond the screen, and a text
 * beside a longer one would become narrower even without `flexShrink`.
 */
export const textLook = {maxWidth: '100%', flexShrink: 0, overflowWrap: 'anywhere'} as TextStyle;
