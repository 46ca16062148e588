import {useEffect, useRef} from 'react';
import type {FlatList, ScrollViewProps} from 'react-native';

import {useScreenVisible} from '#/core/navigation/hooks';

/** Scrolls a list back to its top when `choice` changes, which identifies the chosen filter and order. */
export const useScrollToTop = (choice?: string) => {
  const isVisible = useScreenVisible();
  const ref = useRef<FlatList<string>>(null);
  const hasScrolled = useRef(false);
  const shownChoice = useRef(choice);
  useEffect(() => {
    // A covered list can't be scrolled, and the filter is chosen on a page above it.
    if (choice === shownChoice.current || !isVisible) return;
    shownChoice.current = choice;
    if (hasScrolled.current) ref.current?.scrollToOffset({offset: 0, animated: true});
  }, [choice, isVisible]);

  const onScroll: ScrollViewProps['onScroll'] = ({nativeEvent}) => {
    if (nativeEvent.contentOffset.y > 0) hasScrolled.current = true;
  };
  return {ref, onScroll};
};
