import {act, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import {combineReducers, createStore, type Store} from 'redux';

import {GlobalActionTypes} from '#/core/store/globalActions';
import {NativeUtils} from '#/core/utils/NativeUtils';
import {Actions} from '#/modules/pinCode/actions';
import {reducer as pinCode} from '#/modules/pinCode/slice';
import {dialogs} from '#/platform/dialogs';

import {PrivacyCover} from './PrivacyCover';

const setVisibility = (value: 'hidden' | 'visible') => {
  Object.defineProperty(document, 'visibilityState', {value, configurable: true});
  document.dispatchEvent(new Event('visibilitychange'));
};

const openWindow = (store: Store) =>
  render(
    <Provider store={store}>
      <PrivacyCover isLocked={false} />
    </Provider>,
  );
const isCovered = () => screen.queryByTestId('away-cover') !== null;

test('an app that starts in the background shows its alerts only when it is visible', () => {
  setVisibility('hidden');
  openWindow(createStore(() => ({pinCode: {usePinCode: 'no'}})));
  dialogs.alert('Not saved');
  expect(screen.queryByText('Not saved')).toBeNull();
  act(() => setVisibility('visible'));
  screen.getByText('Not saved');
});

test('the app stays covered until it is known whether the PIN is required, even on a slow phone', () => {
  jest.useFakeTimers();
  const store = createStore(combineReducers({pinCode}));
  openWindow(store);
  const dispatch = (action: {type: string}) => act(() => void store.dispatch(action));
  dispatch(Actions.setUsePinCode('yes'));
  dispatch({type: GlobalActionTypes.ON_APP_LEFT});
  act(() => setVisibility('hidden'));
  act(() => setVisibility('visible'));
  act(() => void jest.advanceTimersByTime(2000));
  expect(isCovered()).toBe(true);
  dispatch(Actions.returnChecked());
  expect(isCovered()).toBe(false);
});

test('a window that Android opens anew at the return is covered from its first frame', () => {
  const store = createStore(combineReducers({pinCode}));
  store.dispatch(Actions.setUsePinCode('yes'));
  store.dispatch({type: GlobalActionTypes.ON_APP_LEFT});
  openWindow(store);
  expect(isCovered()).toBe(true);
  act(() => void store.dispatch(Actions.returnChecked()));
  expect(isCovered()).toBe(false);
});

test('with a PIN set, the task switcher hides the app, also if Android opens a new window for it', () => {
  const hide = jest.spyOn(NativeUtils, 'enableObfuscatingViewOnAppHide');
  const store = createStore(combineReducers({pinCode}));
  const first = openWindow(store);
  expect(hide).toHaveBeenLastCalledWith(false);
  act(() => void store.dispatch(Actions.setUsePinCode('yes')));
  expect(hide).toHaveBeenLastCalledWith(true);
  first.unmount();
  hide.mockClear();
  openWindow(store);
  expect(hide.mock.calls).toEqual([[true]]);
  act(() => void store.dispatch(Actions.setUsePinCode('no')));
  expect(hide).toHaveBeenLastCalledWith(false);
});
