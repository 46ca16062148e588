import {fireEvent, render, screen} from '@testing-library/react';

import {Summary} from './Summary';

it("says that the numbers couldn't be fetched, and tries again", () => {
  const refetch = jest.fn();
  render(<Summary cells={[]} request={{isFetching: false, hasFailed: true, refetch}} />);
  fireEvent.click(screen.getByText('Summary'));
  fireEvent.click(screen.getByText('Retry'));
  expect(refetch).toHaveBeenCalledTimes(1);
});
