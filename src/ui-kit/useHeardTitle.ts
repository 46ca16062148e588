import {useEffect, useRef} from 'react';
import type {Text} from 'react-native';

import {useScreenVisible} from '#/core/navigation/hooks';
import {focus} from '#/platform/focus';

/**
 * For the title of a page, once it has one: a keyboard or a screen reader that is nowhere on the page when this comes into
 * sight begins there, so that it is heard what has opened.
 */
export const useHeardTitle = (hasText = true) => {
  const title = useRef<Text>(null);
  const isThere = useScreenVisible() && hasText;
  useEffect(() => {
    if (isThere) focus.catch(title.current);
  }, [isThere]);
  return title;
};
