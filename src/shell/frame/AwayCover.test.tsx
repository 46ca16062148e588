import {render, screen, waitFor} from '@testing-library/react';
import {Provider} from 'react-redux';
import {createStore} from 'redux';

import {appState} from '#/platform/appState';

import {AwayCover} from './AwayCover';

test('who returns before the cover listens finds the app open', async () => {
  jest.spyOn(appState, 'isAway').mockReturnValueOnce(true);
  const store = createStore(() => ({pinCode: {usePinCode: 'yes'}}));
  render(
    <Provider store={store}>
      <AwayCover isLocked={false} />
    </Provider>,
  );
  expect(screen.queryByTestId('away-cover')).toBeTruthy();
  await waitFor(() => expect(screen.queryByTestId('away-cover')).toBeNull());
});
