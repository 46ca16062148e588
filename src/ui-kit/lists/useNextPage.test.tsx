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
  ['during a request fetches the next page afterwards', [list(20, {isDue: false}), list(20)], [1]],
  ['during a request fetches nothing if that has brought new rows', [list(20, {isDue: false}), list(40)], [0]],
  ['fetches a page without new rows only once', [list(20), list(20, {isDue: false}), list(20)], [1, 1]],
  [
    'fetches a failed page again after the list was refreshed',
    [list(20), list(20, {isDue: false}), list(20, {isDue: false, hasFailed: true}), list(20)],
    [1, 1, 2],
  ],
])('reaching the end of the rows %s', (_, [before, ...after], expected) => {
  expect(countRequests(before, ...after)).toEqual(expected);
});
