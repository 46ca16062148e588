import type {ReduxStore} from '#/core/store/AppStore';
import {GlobalActionTypes, type GlobalActions} from '#/core/store/globalActions';
import {appState} from '#/platform/appState';
import type {AppStateStatus} from '#/platform/appState/types';

import {createEmitter} from './createEmitter';

type AppEvent = 'BG' | 'FG';

const emitter = createEmitter<AppEvent>();
let store: ReduxStore | undefined;
let lastState: AppStateStatus = 'active';
let isPaused = false;

const IDLE_AFTER_MS = 1000;
let idleTimer: ReturnType<typeof setTimeout> | undefined;

const announceIdle = (reduxStore: ReduxStore) => {
  let state = reduxStore.getState();
  return reduxStore.subscribe(() => {
    if (reduxStore.getState() === state) return;
    state = reduxStore.getState();
    clearTimeout(idleTimer);
    idleTimer = setTimeout(() => reduxStore.dispatch({type: GlobalActionTypes.ON_APP_IDLE}), IDLE_AFTER_MS);
  });
};

const announceForeground = (appLaunch: boolean) =>
  store?.dispatch<GlobalActions['ON_APP_FG']>({type: GlobalActionTypes.ON_APP_FG, appLaunch});

const announce = (event: AppEvent) => {
  if (isPaused) return;
  if (event === 'FG') {
    announceForeground(false);
  } else {
    // Going to the background saves everything anyway.
    clearTimeout(idleTimer);
    store?.dispatch({type: GlobalActionTypes.ON_APP_BG});
  }
  emitter.emit(event);
};

const onChange = (state: AppStateStatus) => {
  // `inactive` (an incoming call, the open task switcher) is neither background nor foreground.
  if (state === 'inactive' || state === lastState) return;
  lastState = state;
  const isAway = state === 'background';
  // Sent even while paused, because of the PIN: somebody else may come back from the camera.
  store?.dispatch({type: isAway ? GlobalActionTypes.ON_APP_LEFT : GlobalActionTypes.ON_APP_RETURNED});
  announce(isAway ? 'BG' : 'FG');
};

let stops: (() => void)[] = [];

/** Reports when the app goes to the background and when it returns. */
export const AppState = {
  init(reduxStore: ReduxStore) {
    store = reduxStore;
    stops.forEach((stop) => stop());
    stops = [appState.subscribe(onChange)];
    if (appState.endsWithoutNotice) stops.push(announceIdle(reduxStore));
  },
  on: emitter.on,
  removeListener: emitter.removeListener,
  reportAppLaunch() {
    announceForeground(true);
  },
  /** While paused, nothing is reported, for example while the camera is open or the root is being replaced. */
  setPauseTracking(pause: boolean) {
    isPaused = pause;
  },
};
