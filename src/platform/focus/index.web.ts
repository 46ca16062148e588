import type {Focus} from './types';

export const focus: Focus = {
  moveInto: (view) => {
    const element = view as unknown as HTMLElement | null;
    if (!element || element.contains(document.activeElement)) return;
    // Else what isn't there to be pressed takes no focus. The Tab key passes it by.
    if (element.tabIndex < 0) element.tabIndex = -1;
    element.focus({preventScroll: true});
  },
  remember: () => {
    const before = document.activeElement as HTMLElement | null;
    return () => {
      // Somebody may have gone on meanwhile. What has just been hidden keeps the focus until the next frame.
      const {activeElement: now, body} = document;
      const isLost = !now || now === body || now.checkVisibility?.({visibilityProperty: true}) === false;
      if (isLost && before?.isConnected) before.focus({preventScroll: true});
    };
  },
};
