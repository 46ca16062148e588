import {renderHook} from '@testing-library/react';

import {useNextPage} from './useNextPage';

const fetchNext = jest.fn();
const list = (rowCount: number, state: {isDue?: boolean; hasFailed?: boolean} = {}) => ({
  ...{rowCount, isDue: true, hasFailed: false, fetchNext},
  ...state,
});

/** Reports the end of the list once, then applies the changes. Returns the number of requests after each. */
const countRequests = (before: ReturnType<typeof list>, ...after: ReturnType<typeof list>[]) => {
  const {result, rerender} = renderHook(useNextPage, {initialProps: before});
  fetchNext.mockClear();
  result.current();
  return after.map((state) => {
    rerender(state);
    return fetchNext.mock.calls.length;
  });
};

test.each([
  ['while something is read is remembered', [list(20, {isDue: false}), list(20)], [1]],
  ['is over when rows have come', [list(20, {isDue: false}), list(40)], [0]],
  ['that has brought nothing new is asked for once', [list(20), list(20, {isDue: false}), list(20)], [1, 1]],
  [
    'that couldn’t be read is asked for when the list was read again',
    [list(20), list(20, {isDue: false}), list(20, {isDue: false, hasFailed: true}), list(20)],
    [1, 1, 2],
  ],
])('reaching the end of the rows %s', (_, [before, ...after], expected) => {
  expect(countRequests(before, ...after)).toEqual(expected);
});
