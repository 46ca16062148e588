import type {BackKey} from './types';

/** By a sheet or a menu. A question above it has the keys to itself. */
const isPageCovered = () =>
  !document.querySelector('dialog[open]') &&
  Array.from(document.querySelectorAll('[role=dialog]')).some((each) =>
    each.checkVisibility?.({visibilityProperty: true}),
  );

/** What some browsers tell of the app's own steps in the history. */
type OwnSteps = {
  currentEntry: {index: number; key: string};
  entries(): {key: string}[];
  traverseTo(key: string): {finished: Promise<unknown>};
};

let isTidying = false;

/**
 * Each page to which a frame was led leaves a step in the history, which would take a Back for itself after the frame has
 * gone. Who comes to the app's own entry from below stands before those steps.
 */
export const dropFrameSteps = async () => {
  const {navigation} = window as {navigation?: OwnSteps};
  // Another frame in its place would be led along.
  if (!navigation || !history.state?.isApp || document.querySelector('iframe')) return;
  const own = navigation.currentEntry;
  const below = navigation.entries()[own.index - 1];
  isTidying = true;
  try {
    await navigation.traverseTo(below.key).finished;
    await navigation.traverseTo(own.key).finished;
  } catch {
    // A step of the user's own has come in between.
  }
  isTidying = false;
};

/**
 * The browser's Back as the phone's Back key. One entry is kept above the page's own: Back leaves it, and the app goes
 * forward to it again. (An entry pushed anew at every press would be passed over by the second press, since browsers
 * skip entries on which nobody has touched the page.)
 */
export const backKey: BackKey = {
  subscribe(handler) {
    // Else browsers take a swipe across the page for their Back, also the one that opens the side menu.
    document.documentElement.style.overscrollBehaviorX = 'none';
    if (!history.state?.isApp) history.pushState({isApp: true}, '');
    const onPopState = (event: PopStateEvent) => {
      if (event.state?.isApp || isTidying) return;
      if (handler()) {
        history.forward();
        return;
      }
      history.back();
      // With no page before this one the app stays, and so does its Back key.
      setTimeout(() => history.forward(), 200);
    };
    // The keyboard's own way out of a sheet or a menu.
    const onKeyDown = ({key}: KeyboardEvent) => {
      if (key === 'Escape' && isPageCovered()) handler();
    };
    window.addEventListener('popstate', onPopState);
    document.addEventListener('keydown', onKeyDown);
    return () => {
      window.removeEventListener('popstate', onPopState);
      document.removeEventListener('keydown', onKeyDown);
    };
  },
};
