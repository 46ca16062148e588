import type {ViewStyle} from 'react-native';

/** Hides a page or tab that is covered by another one but stays mounted. */
export const covered: ViewStyle = {display: 'none'};
