import type {Keyboard} from './types';

// Smaller changes come from the browser's own bars.
const MIN_HEIGHT = 120;

/** The height covered by the on-screen keyboard. Browsers show it by shrinking the visible part, on phones only. */
const getHeight = () => {
  const visible = window.visualViewport;
  const covered = visible ? window.innerHeight - visible.height * visible.scale : 0;
  return covered > MIN_HEIGHT ? Math.round(covered) : 0;
};

type Subscription = {event: Parameters<Keyboard['subscribe']>[0]; listener: (top: number) => void};
const subscriptions = new Set<Subscription>();

/** The height reported last, 0 at the start. Measuring it here would slow down the first rendering. */
let shown = 0;

const onResize = () => {
  const height = getHeight();
  if (height === shown) return;
  shown = height;
  for (const {event, listener} of [...subscriptions]) {
    if (height ? event.endsWith('Show') : event.endsWith('Hide')) listener(window.innerHeight - height);
  }
};

globalThis.window?.visualViewport?.addEventListener('resize', onResize);

// iPhones and iPads zoom in on a focused field with text below 16px, and don't zoom out again. This limit stops only
// that: users can still zoom by hand, which other browsers would prevent.
const viewport = globalThis.document?.querySelector<HTMLMetaElement>('meta[name=viewport]');
if (viewport && navigator.vendor.startsWith('Apple')) viewport.content += ', maximum-scale=1';

const findField = () => {
  const field = document.activeElement as HTMLElement | null;
  return field?.matches('input, textarea') ? field : undefined;
};

export const keyboard: Keyboard = {
  subscribe: (event, listener) => {
    const subscription = {event, listener};
    subscriptions.add(subscription);
    return () => void subscriptions.delete(subscription);
  },
  dismiss: () => findField()?.blur(),
  isInUse: () => Boolean(findField()),
  measureField: (callback) => {
    const field = findField();
    if (field) callback(field.getBoundingClientRect().bottom);
  },
  subscribeToKeys: (listener) => {
    const onKeyDown = ({key, ctrlKey, altKey, metaKey, repeat, target}: KeyboardEvent) => {
      // An open alert handles the keys itself.
      const isElsewhere = target instanceof Element && target.closest('dialog');
      if (!ctrlKey && !altKey && !metaKey && !repeat && !isElsewhere) listener(key);
    };
    document.addEventListener('keydown', onKeyDown);
    return () => document.removeEventListener('keydown', onKeyDown);
  },
};
