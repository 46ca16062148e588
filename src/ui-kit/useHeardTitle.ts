import {useEffect, useRef} from 'react';
import type {Text, View} from 'react-native';

import {useScreenVisible} from '#/core/navigation/hooks';
import {focus} from '#/platform/focus';

/**
 * For the title of a page, once it has one: a keyboard or a screen reader that is nowhere on the page when this comes into
 * sight begins there, so that it is heard what has opened.
 */
export const useHeardTitle = <Title extends Text | View = Text>(hasText = true) => {
  const title = useRef<Title>(null);
  const isThere = useScreenVisible() && hasText;
  useEffect(() => {
    if (isThere) focus.beginAt(title.current);
  }, [isThere]);
  return title;
};
