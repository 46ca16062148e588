import {useEffect, useRef} from 'react';
import type {Text, View} from 'react-native';

import {useScreenVisible} from '#/core/navigation/hooks';
import {focus} from '#/platform/focus';

/**
 * Returns a ref for the title of a page. In browsers, the title gets the focus when the page appears and nothing on it
 * is focused, so that screen readers announce the page. `hasText`: whether there is a title yet.
 */
export const useTitleFocus = <Title extends Text | View = Text>(hasText = true) => {
  const title = useRef<Title>(null);
  const isThere = useScreenVisible() && hasText;
  useEffect(() => {
    if (isThere) focus.moveIfUnfocused(title.current);
  }, [isThere]);
  return title;
};
