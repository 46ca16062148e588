import type {OtherWindows} from './types';

export const otherWindows: OtherWindows = {
  setOwner: () => undefined,
  isReplaced: () => false,
  watch: () => undefined,
};
