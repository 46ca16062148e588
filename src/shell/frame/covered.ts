import type {ViewStyle} from 'react-native';

/** What another page or tab covers stays mounted. */
export const covered: ViewStyle = {display: 'none'};
