import type {ReduxStore} from '#/core/store/AppStore';
import {GlobalActionTypes, type GlobalActions} from '#/core/store/globalActions';
import {appState} from '#/platform/appState';
import type {AppStateStatus} from '#/platform/appState/types';

import {createEmitter} from './createEmitter';

type Events = {BG: undefined; FG: undefined};

const emitter = createEmitter<Events>();
let store: ReduxStore | undefined;
let lastState: AppStateStatus = 'active';
let isPaused = false;

const IDLE_AFTER_MS = 1000;
let idleTimer: ReturnType<typeof setTimeout> | undefined;

const announceIdle = (reduxStore: ReduxStore) => {
  let state = reduxStore.getState();
  reduxStore.subscribe(() => {
    if (reduxStore.getState() === state) return;
    state = reduxStore.getState();
    clearTimeout(idleTimer);
    idleTimer = setTimeout(() => reduxStore.dispatch({type: GlobalActionTypes.ON_APP_IDLE}), IDLE_AFTER_MS);
  });
};

const announce = (event: keyof Events) => {
  if (isPaused) return;
  // Going away saves everything anyway.
  if (event === 'BG') clearTimeout(idleTimer);
  const action: GlobalActions['ON_APP_BG'] | GlobalActions['ON_APP_FG'] =
    event === 'BG' ? {type: GlobalActionTypes.ON_APP_BG} : {type: GlobalActionTypes.ON_APP_FG, appLaunch: false};
  store?.dispatch(action);
  emitter.emit(event, undefined);
};

const onChange = (state: AppStateStatus) => {
  // `inactive` (a call comes in, the task switcher is open) is neither away nor back.
  if (state === 'inactive' || state === lastState) return;
  lastState = state;
  announce(state === 'background' ? 'BG' : 'FG');
};

let stop: (() => void) | undefined;

/** Tells the app that it went to the background and that it came back. */
export const AppState = {
  init(reduxStore: ReduxStore) {
    store = reduxStore;
    stop?.();
    stop = appState.subscribe(onChange);
    if (appState.endsWithoutNotice) announceIdle(reduxStore);
  },
  on: emitter.on,
  removeListener: emitter.removeListener,
  reportAppLaunch() {
    const action: GlobalActions['ON_APP_FG'] = {type: GlobalActionTypes.ON_APP_FG, appLaunch: true};
    store?.dispatch(action);
  },
  /** While paused, trips to the background go unmentioned: to the camera, say, or while the first screen is replaced. */
  setPauseTracking(pause: boolean) {
    isPaused = pause;
  },
};
