import type {BackKey} from './types';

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
      if (event.state?.isApp) return;
      if (handler()) {
        history.forward();
        return;
      }
      history.back();
      // With no page before this one the app stays, and so does its Back key.
      setTimeout(() => history.forward(), 200);
    };
    window.addEventListener('popstate', onPopState);
    return () => window.removeEventListener('popstate', onPopState);
  },
};
