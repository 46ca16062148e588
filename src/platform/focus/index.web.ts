import type {Focus} from './types';

/** What had it last: a form that is being sent takes it from its field, which frees the screen, and from its button. */
let last: HTMLElement | null = null;
globalThis.document?.addEventListener('focusin', ({target}) => {
  last = target as HTMLElement;
});

const isLost = () => {
  const {activeElement: now, body} = document;
  if (!now || now === body) return true;
  // What has just been hidden or covered keeps it until the next frame.
  return now.closest('[inert]') !== null || now.checkVisibility?.({visibilityProperty: true}) === false;
};

const moveInto: Focus['moveInto'] = (view) => {
  const element = view as unknown as HTMLElement | null;
  if (!element || element.contains(document.activeElement)) return;
  if (element.tabIndex < 0) {
    // Else what isn't there to be pressed takes no focus. The Tab key passes it by, and it needs no frame.
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({preventScroll: true});
};

export const focus: Focus = {
  moveInto,
  beginAt: (view) => {
    if (isLost()) moveInto(view);
  },
  remember: () => {
    const before = last;
    return () => {
      // Somebody may have gone on meanwhile.
      if (isLost() && before?.isConnected) before.focus({preventScroll: true});
    };
  },
};
