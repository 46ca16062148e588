import {fireEvent, render, screen} from '@testing-library/react';
import {legacy_createStore} from 'redux';
import {Provider} from 'react-redux';

import {Summary} from './Summary';

it('says that the numbers couldn’t be read, and reads them again', () => {
  const reading = {type: 'FETCH_NUMBERS', requestKey: 'numbers'};
  const store = legacy_createStore(() => ({global: {requestStatus: {numbers: 'failed'}}}));
  const dispatch = jest.spyOn(store, 'dispatch');
  render(
    <Provider store={store}>
      <Summary cells={[]} reading={reading} />
    </Provider>,
  );
  fireEvent.click(screen.getByText('Summary'));
  fireEvent.click(screen.getByText('Retry'));
  expect(dispatch).toHaveBeenLastCalledWith(reading);
});
