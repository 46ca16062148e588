import {act, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import {createStore} from 'redux';

import {dialogs} from '#/platform/dialogs';

import {AwayCover} from './AwayCover';

const setVisibility = (value: 'hidden' | 'visible') => {
  Object.defineProperty(document, 'visibilityState', {value, configurable: true});
  document.dispatchEvent(new Event('visibilitychange'));
};

test('an app that starts out of sight keeps its alerts until it is seen', () => {
  setVisibility('hidden');
  render(
    <Provider store={createStore(() => ({pinCode: {usePinCode: 'no'}}))}>
      <AwayCover isLocked={false} />
    </Provider>,
  );
  dialogs.alert('Not saved');
  expect(screen.queryByText('Not saved')).toBeNull();
  act(() => setVisibility('visible'));
  screen.getByText('Not saved');
});
