import {legacy_createStore} from 'redux';
import {act, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';

import {NetworkActivityBar} from './NetworkActivityBar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = () => act(() => jest.advanceTimersByTime(1000));

it('puts the offline strip before the progress bar and tells when the connection is back', () => {
  const store = legacy_createStore((state: any = {global: {connectionType: 'none'}}, {type}) =>
    type.startsWith('connection/') ? {global: {connectionType: type.slice('connection/'.length)}} : state,
  );
  const connect = (type: string) => act(() => store.dispatch({type: `connection/${type}`}));
  const onConnectionAvailable = jest.fn();
  render(
    <Provider store={store}>
      <NetworkActivityBar active onConnectionAvailable={onConnectionAvailable} />
    </Provider>,
  );
  expect(screen.getByRole('alert').textContent).toBe('No network connection');
  expect(screen.queryByRole('progressbar')).toBeNull();

  connect('wifi');
  connect('cellular');
  expect(onConnectionAvailable).toHaveBeenCalledTimes(1);
  wait();
  expect(screen.queryByRole('alert')).toBeNull();
  expect(screen.queryByRole('progressbar')).not.toBeNull();

  connect('none');
  expect(screen.queryByRole('alert')).not.toBeNull();
  expect(onConnectionAvailable).toHaveBeenCalledTimes(1);
});
