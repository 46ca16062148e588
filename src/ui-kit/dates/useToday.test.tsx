import {act, renderHook} from '@testing-library/react';

import {useToday} from './useToday';

test('a page that stays open overnight gets the new date', () => {
  jest.useFakeTimers({now: new Date(2027, 0, 31, 23, 59, 30)});
  const {result} = renderHook(useToday);
  expect(result.current).toBe('2027-01-31');
  act(() => void jest.advanceTimersByTime(60_000));
  expect(result.current).toBe('2027-02-01');
  jest.useRealTimers();
});
