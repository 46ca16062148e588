import {useEffect, useRef} from 'react';

/** For what ends later: whether the page still stands, and can tell of it. */
export const useIsOpen = () => {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return isOpen;
};
