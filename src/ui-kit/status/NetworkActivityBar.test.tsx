import {act, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import {combineReducers, legacy_createStore} from 'redux';

import {openTestPage} from '#/testing/openTestPage';

import {NetworkActivityBar} from './NetworkActivityBar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = () => act(() => jest.advanceTimersByTime(1000));

const connection = (state = {connectionType: 'wifi'}, {type}: {type: string}) =>
  type.startsWith('connection/') ? {connectionType: type.slice('connection/'.length)} : state;

it('tells a covered page that the connection is back when it is visible again', () => {
  const onConnectionAvailable = jest.fn();
  const {dispatch, covered} = openTestPage({global: connection}, () => (
    <NetworkActivityBar onConnectionAvailable={onConnectionAvailable} />
  ));
  covered(() => {
    dispatch({type: 'connection/none'}, {type: 'connection/wifi'});
    expect(onConnectionAvailable).not.toHaveBeenCalled();
  });
  expect(onConnectionAvailable).toHaveBeenCalledTimes(1);
});

it('shows the offline strip instead of the progress bar, and reports when the connection is back', () => {
  const store = legacy_createStore(combineReducers({global: connection}), {global: {connectionType: 'none'}});
  const connect = (type: string) => act(() => void store.dispatch({type: `connection/${type}`}));
  const onConnectionAvailable = jest.fn();
  render(
    <Provider store={store}>
      <NetworkActivityBar active onConnectionAvailable={onConnectionAvailable} />
    </Provider>,
  );
  const strip = () => screen.queryByText('No network connection');
  expect(strip()).not.toBeNull();
  expect(screen.queryByRole('progressbar')).toBeNull();

  connect('wifi');
  connect('cellular');
  expect(onConnectionAvailable).toHaveBeenCalledTimes(1);
  wait();
  expect(strip()).toBeNull();
  expect(screen.queryByRole('progressbar')).not.toBeNull();

  connect('none');
  expect(strip()).not.toBeNull();
  expect(onConnectionAvailable).toHaveBeenCalledTimes(1);
});
