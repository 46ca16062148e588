import type {OtherWindows} from './types';

export const otherWindows: OtherWindows = {makeWay: () => undefined, watch: () => undefined};
