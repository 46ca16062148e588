import {useEffect, useRef} from 'react';

/** Whether the page is still open, for callbacks that come later. */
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
