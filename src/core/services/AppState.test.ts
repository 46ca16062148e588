import type {ReduxStore} from '#/core/store/AppStore';
import type {AppStateStatus} from '#/platform/appState/types';

import {AppState} from './AppState';

let mockTell: (state: AppStateStatus) => void;
jest.mock('#/platform/appState', () => ({
  appState: {subscribe: (listener: typeof mockTell) => ((mockTell = listener), () => {})},
}));

const dispatch = jest.fn();
const heard = jest.fn();
const background = {type: 'QUIL/ON_APP_BG'};
const foreground = {type: 'QUIL/ON_APP_FG', appLaunch: false};

beforeAll(() => {
  AppState.init({dispatch} as unknown as ReduxStore);
  AppState.on('BG', () => heard('BG'));
  AppState.on('FG', () => heard('FG'));
});
beforeEach(() => {
  dispatch.mockClear();
  heard.mockClear();
});

const tell = (...states: AppStateStatus[]) => states.forEach((state) => mockTell(state));
const dispatched = () => dispatch.mock.calls.map(([action]) => action);

it.each<[string, AppStateStatus[], object[]]>([
  ['a trip to the background', ['background', 'active'], [background, foreground]],
  ['one with the task switcher on the way', ['inactive', 'background', 'inactive', 'active'], [background, foreground]],
  ['a phone call', ['inactive', 'active'], []],
  ['reports that come twice', ['background', 'background', 'active', 'active'], [background, foreground]],
])('tells of %s', (_, states, expected) => {
  tell(...states);
  expect(dispatched()).toEqual(expected);
  expect(heard).toHaveBeenCalledTimes(expected.length);
});

it('says nothing while paused and knows the next trip all the same', () => {
  AppState.setPauseTracking(true);
  tell('background', 'active', 'background');
  AppState.setPauseTracking(false);
  expect(dispatched()).toEqual([]);
  tell('active', 'background', 'active');
  expect(dispatched()).toEqual([foreground, background, foreground]);
});

it('reports the launch to the store alone', () => {
  AppState.reportAppLaunch();
  expect(dispatched()).toEqual([{type: 'QUIL/ON_APP_FG', appLaunch: true}]);
  expect(heard).not.toHaveBeenCalled();
});
