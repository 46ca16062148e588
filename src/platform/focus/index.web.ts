import type {Focus} from './types';

/** The element focused last. A form being sent blurs its field, to hide the keyboard, and its button. */
let last: HTMLElement | null = null;
globalThis.document?.addEventListener('focusin', ({target}) => {
  last = target as HTMLElement;
});

const isLost = () => {
  const {activeElement: now, body} = document;
  if (!now || now === body) return true;
  // An element that was just hidden or covered keeps the focus until the next frame.
  return now.closest('[inert]') !== null || now.checkVisibility?.({visibilityProperty: true}) === false;
};

const moveInto: Focus['moveInto'] = (view) => {
  const element = view as unknown as HTMLElement | null;
  if (!element || element.contains(document.activeElement)) return;
  if (element.tabIndex < 0) {
    // Makes an element focusable that can't be pressed. The Tab key still skips it, and it needs no outline.
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({preventScroll: true});
};

export const focus: Focus = {
  moveInto,
  moveIfUnfocused: (view) => {
    if (isLost()) moveInto(view);
  },
  remember: () => {
    const before = last;
    return () => {
      // The user may have moved the focus meanwhile.
      if (isLost() && before?.isConnected) before.focus({preventScroll: true});
    };
  },
};
