import {useEffect, useRef} from 'react';

/** Does something after a pause, unless the component has gone by then. A new call takes the place of the last one. */
export const useLater = () => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (action: () => void, pause: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(action, pause);
  };
};
