import type {ReduxStore} from '#/core/store/AppStore';
import type {AppStateStatus} from '#/platform/appState/types';

import {AppState} from './AppState';

let mockSetState: (state: AppStateStatus) => void;
jest.mock('#/platform/appState', () => ({
  appState: {subscribe: (listener: typeof mockSetState) => ((mockSetState = listener), () => {})},
}));

const dispatch = jest.fn();
const listener = jest.fn();
const left = {type: 'QUIL/ON_APP_LEFT'};
const returned = {type: 'QUIL/ON_APP_RETURNED'};
const trip = [left, {type: 'QUIL/ON_APP_BG'}, returned, {type: 'QUIL/ON_APP_FG', appLaunch: false}];

beforeAll(() => {
  AppState.init({dispatch} as unknown as ReduxStore);
  AppState.on('BG', () => listener('BG'));
  AppState.on('FG', () => listener('FG'));
});
beforeEach(() => {
  dispatch.mockClear();
  listener.mockClear();
});

const setState = (...states: AppStateStatus[]) => states.forEach((state) => mockSetState(state));
const dispatched = () => dispatch.mock.calls.map(([action]) => action);

it.each<[string, AppStateStatus[], object[]]>([
  ['a trip to the background', ['background', 'active'], trip],
  ['a trip to the background by way of the task switcher', ['inactive', 'background', 'inactive', 'active'], trip],
  ['a phone call', ['inactive', 'active'], []],
  ['duplicate reports', ['background', 'background', 'active', 'active'], trip],
])('handles %s', (_, states, expected) => {
  setState(...states);
  expect(dispatched()).toEqual(expected);
  expect(listener).toHaveBeenCalledTimes(expected.length / 2);
});

it('notifies only the lock while paused, and everybody afterwards', () => {
  AppState.setPauseTracking(true);
  setState('background', 'active');
  AppState.setPauseTracking(false);
  expect(dispatched()).toEqual([left, returned]);
  setState('background', 'active');
  expect(dispatched().slice(2)).toEqual(trip);
});

it('reports the launch only to the store', () => {
  AppState.reportAppLaunch();
  expect(dispatched()).toEqual([{type: 'QUIL/ON_APP_FG', appLaunch: true}]);
  expect(listener).not.toHaveBeenCalled();
});
