import dayjs from 'dayjs';
import {useSyncExternalStore} from 'react';

const everyMinute = (tell: () => void) => {
  const timer = setInterval(tell, 60_000);
  return () => clearInterval(timer);
};

const currentDay = () => dayjs().format('YYYY-MM-DD');

/**
 * The phone's day. The app may stay open for weeks, and a component that asks the clock itself keeps the first answer: for
 * the compiler it depends on nothing.
 */
export const useToday = (): string => useSyncExternalStore(everyMinute, currentDay);
