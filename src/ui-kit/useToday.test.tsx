import {act, renderHook} from '@testing-library/react-native';

import {useToday} from './useToday';

test('a page that stays open overnight learns of the new day', async () => {
  jest.useFakeTimers({now: new Date(2027, 0, 31, 23, 59, 30)});
  const {result} = await renderHook(useToday);
  expect(result.current).toBe('2027-01-31');
  await act(async () => void jest.advanceTimersByTime(60_000));
  expect(result.current).toBe('2027-02-01');
  jest.useRealTimers();
});
