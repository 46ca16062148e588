import dayjs from 'dayjs';
import {useSyncExternalStore} from 'react';

const everyMinute = (onMinute: () => void) => {
  const timer = setInterval(onMinute, 60_000);
  return () => clearInterval(timer);
};

/**
 * Returns the result of `read`, which depends on the current time, and updates it every minute. If a component read the
 * clock itself, React Compiler would keep the first result for as long as the app is open.
 */
export const useClock = <Result>(read: () => Result): Result => useSyncExternalStore(everyMinute, read);

const currentDay = () => dayjs().format('YYYY-MM-DD');

/** Returns the current date on the phone. */
export const useToday = (): string => useClock(currentDay);
