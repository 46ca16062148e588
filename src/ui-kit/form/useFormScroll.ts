import {useEffect, useEffectEvent, useRef} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent, ScrollView, View} from 'react-native';

import {keyboard} from '#/platform/keyboard';
import {useKeyboardCover} from '#/ui-kit/useKeyboardCover';

/** Where a form stands while one of its fields is typed in: scrolled by so many points, or to its end. */
type Place = number | 'end';

const ROOM_BELOW_FIELD = 16;

/**
 * Keeps a form usable above the keyboard: makes room for it below the form, so that everything can be reached, and
 * scrolls to the place that a field asked for when it got the focus. Spread `scrollProps` on the form's scroll view.
 */
export const useFormScroll = () => {
  const view = useRef<ScrollView & Pick<View, 'measureInWindow'>>(null);
  const wanted = useRef<Place | null>(null);
  const offset = useRef(0);
  const covered = useKeyboardCover(view, () => {
    wanted.current = null;
  });

  const scroll = () => {
    if (wanted.current === 'end') view.current?.scrollToEnd();
    else if (wanted.current !== null) view.current?.scrollTo({y: wanted.current});
    else if (covered) revealField();
  };

  /** Where the keyboard lies over the form, it may lie over the very field that is typed in. */
  const revealField = () =>
    view.current?.measureInWindow((_x, y, _width, height) => {
      const end = y + height - covered;
      keyboard.measureField((bottom) => {
        const hidden = bottom + ROOM_BELOW_FIELD - end;
        if (hidden > 0) view.current?.scrollTo({y: offset.current + hidden});
      });
    });

  // Browsers don't count the room below as a change of the content.
  const scrollAbove = useEffectEvent(scroll);
  useEffect(() => {
    if (covered) scrollAbove();
  }, [covered]);

  return {
    /** How much of the form the keyboard lies over. */
    covered,
    scrollProps: {
      ref: view,
      keyboardShouldPersistTaps: 'handled',
      alwaysBounceVertical: false,
      // The room below appears after the keyboard.
      onContentSizeChange: scroll,
      onScroll: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.y;
      },
      scrollEventThrottle: 16,
      contentContainerStyle: {paddingBottom: covered},
    } as const,
    /** For a field's `onFocus`. */
    scrollTo: (place: Place) => () => {
      wanted.current = place;
      if (covered) scroll();
    },
    scrollToTop: () => {
      // What appears in the form now must not lead back to the field that had the focus.
      wanted.current = null;
      view.current?.scrollTo({y: 0});
    },
  };
};
