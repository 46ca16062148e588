import {fireEvent, render, screen} from '@testing-library/react';

import {Summary} from './Summary';

it("says that the numbers couldn't be fetched, and tries again", () => {
  const read = jest.fn();
  render(<Summary cells={[]} reading={{isReading: false, hasFailed: true, read}} />);
  fireEvent.click(screen.getByText('Summary'));
  fireEvent.click(screen.getByText('Retry'));
  expect(read).toHaveBeenCalledTimes(1);
});
