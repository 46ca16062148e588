import type {Keyboard} from './types';

// Anything smaller is the browser's own bar coming and going.
const MIN_HEIGHT = 120;

/** What the on-screen keyboard covers of the page. A browser tells it by shrinking the visible part, on phones only. */
const getHeight = () => {
  const visible = window.visualViewport;
  const covered = visible ? window.innerHeight - visible.height * visible.scale : 0;
  return covered > MIN_HEIGHT ? Math.round(covered) : 0;
};

export const keyboard: Keyboard = {
  subscribe: (event, listener) => {
    const viewport = typeof window === 'undefined' ? null : window.visualViewport;
    if (!viewport) return () => {};
    let shown = getHeight();
    const onResize = () => {
      const height = getHeight();
      if (height === shown) return;
      shown = height;
      if (height ? event.endsWith('Show') : event.endsWith('Hide')) listener(height);
    };
    viewport.addEventListener('resize', onResize);
    return () => viewport.removeEventListener('resize', onResize);
  },
  dismiss: () => (document.activeElement as HTMLElement | null)?.blur?.(),
  measureField: () => {},
  subscribeToKeys: (listener) => {
    const onKeyDown = ({key, ctrlKey, altKey, metaKey, repeat, target}: KeyboardEvent) => {
      // A question on the screen has the keys to itself.
      const isElsewhere = target instanceof Element && target.closest('dialog');
      if (!ctrlKey && !altKey && !metaKey && !repeat && !isElsewhere) listener(key);
    };
    document.addEventListener('keydown', onKeyDown);
    return () => document.removeEventListener('keydown', onKeyDown);
  },
};
