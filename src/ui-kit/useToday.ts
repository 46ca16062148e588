import dayjs from 'dayjs';
import {useSyncExternalStore} from 'react';

const everyMinute = (tell: () => void) => {
  const timer = setInterval(tell, 60_000);
  return () => clearInterval(timer);
};

/**
 * What `read` takes from the clock, to the minute. The app may stay open for weeks, and a component that asks the clock
 * itself keeps the first answer: for the compiler it depends on nothing.
 */
export const useClock = <Answer>(read: () => Answer): Answer => useSyncExternalStore(everyMinute, read);

const currentDay = () => dayjs().format('YYYY-MM-DD');

/** The phone's day. */
export const useToday = (): string => useClock(currentDay);
