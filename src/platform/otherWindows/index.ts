import type {OtherWindows} from './types';

export const otherWindows: OtherWindows = {
  tellOwner: () => undefined,
  isReplaced: () => false,
  watch: () => undefined,
};
