import {useEffect, useRef} from 'react';

/** Returns a function like `setTimeout`. The timer is cancelled by the next call and when the component unmounts. */
export const useTimeout = () => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (action: () => void, pause: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(action, pause);
  };
};
