import type {BackKey} from './types';

/** Whether a sheet or a menu is open, with no alert above it: an alert handles the keys itself. */
const isPageCovered = () =>
  !document.querySelector('dialog[open]') &&
  Array.from(document.querySelectorAll('[role=dialog]')).some((each) =>
    each.checkVisibility?.({visibilityProperty: true}),
  );

/** The parts of the Navigation API, which some browsers lack, that are used below. */
type OwnSteps = {
  currentEntry: {index: number; key: string};
  entries(): {key: string}[];
  traverseTo(key: string): {finished: Promise<unknown>};
};

let isCleaningUp = false;

/**
 * Goes back before the history entries that an iframe's navigations have left, each of which would take a press of
 * Back: first to the entry below, then forward to the app's own entry, which comes before them.
 */
export const dropFrameSteps = async () => {
  const {navigation} = window as {navigation?: OwnSteps};
  // Going through the history would also navigate another iframe that is shown now.
  if (!navigation || !history.state?.isApp || document.querySelector('iframe')) return;
  const own = navigation.currentEntry;
  const below = navigation.entries()[own.index - 1];
  isCleaningUp = true;
  try {
    await navigation.traverseTo(below.key).finished;
    await navigation.traverseTo(own.key).finished;
  } catch {
    // The user has navigated meanwhile.
  }
  isCleaningUp = false;
};

/**
 * Treats the browser's Back as the phone's Back key. One entry is kept above the page's own: Back leaves it, and the
 * app goes forward to it again. (Adding a new entry after each Back would fail at the second one, since browsers skip
 * entries without user interaction.)
 */
export const backKey: BackKey = {
  subscribe(handler) {
    // Otherwise browsers treat a horizontal swipe, such as the one that opens the side menu, as Back.
    document.documentElement.style.overscrollBehaviorX = 'none';
    // Added at the first press: Safari's Back skips entries made without one, and would leave the app.
    const addEntry = () => {
      if (!history.state?.isApp) history.pushState({isApp: true}, '');
    };
    const onPopState = (event: PopStateEvent) => {
      if (event.state?.isApp || isCleaningUp) return;
      if (handler()) history.forward();
      else history.back();
    };
    const onKeyDown = ({key}: KeyboardEvent) => {
      addEntry();
      // Escape closes a sheet or a menu.
      if (key === 'Escape' && isPageCovered()) handler();
    };
    document.addEventListener('click', addEntry, true);
    window.addEventListener('popstate', onPopState);
    document.addEventListener('keydown', onKeyDown);
    return () => {
      document.removeEventListener('click', addEntry, true);
      window.removeEventListener('popstate', onPopState);
      document.removeEventListener('keydown', onKeyDown);
    };
  },
};
