import type {Focus} from './types';

export const focus: Focus = {
  moveInto: (view) => {
    const element = view as unknown as HTMLElement | null;
    if (!element?.contains(document.activeElement)) element?.focus({preventScroll: true});
  },
  remember: () => {
    const before = document.activeElement as HTMLElement | null;
    return () => {
      // Somebody may have gone on meanwhile.
      const isLost = !document.activeElement || document.activeElement === document.body;
      if (isLost && before?.isConnected) before.focus({preventScroll: true});
    };
  },
};
