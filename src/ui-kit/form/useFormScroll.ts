import {useEffect, useEffectEvent, useRef} from 'react';
import type {LayoutChangeEvent} from 'react-native';

import {useKeyboardCover} from '#/ui-kit/useKeyboardCover';

import {useRevealField, type MeasuredScrollView} from './useRevealField';

/** Where a form stands while one of its fields is typed in: scrolled by so many points, or to its end. */
type Place = number | 'end';

/**
 * Keeps a form usable above the keyboard: makes room for it below the form, so that everything can be reached, and
 * scrolls to the place that a field asked for when it got the focus. Spread `scrollProps` on the form's scroll view.
 */
export const useFormScroll = () => {
  const view = useRef<MeasuredScrollView>(null);
  const wanted = useRef<Place | null>(null);
  const rows = useRef<Record<string, number>>({});
  const {revealField, followProps} = useRevealField(view);
  const covered = useKeyboardCover(view, () => {
    wanted.current = null;
  });

  const scroll = () => {
    if (wanted.current === 'end') view.current?.scrollToEnd();
    else if (wanted.current !== null) view.current?.scrollTo({y: wanted.current});
    // The keyboard may lie over the very field that is typed in.
    else if (covered) revealField(covered);
  };

  // Browsers don't count the room below as a change of the content.
  const scrollAbove = useEffectEvent(scroll);
  useEffect(() => {
    if (covered) scrollAbove();
  }, [covered]);

  const scrollUp = (y: number) => {
    // What appears in the form now must not lead back to the field that had the focus.
    wanted.current = null;
    view.current?.scrollTo({y});
  };

  return {
    /** How much of the form the keyboard lies over. */
    covered,
    scrollProps: {
      ref: view,
      keyboardShouldPersistTaps: 'handled',
      alwaysBounceVertical: false,
      // The room below appears after the keyboard.
      onContentSizeChange: scroll,
      ...followProps,
      contentContainerStyle: {paddingBottom: covered},
    } as const,
    /** For a field's `onFocus`. */
    scrollTo: (place: Place) => () => {
      wanted.current = place;
      if (covered) scroll();
    },
    scrollToTop: () => scrollUp(0),
    /** For the `onLayout` of a row that lies directly in the form. */
    placeRow:
      (name: string) =>
      ({nativeEvent}: LayoutChangeEvent) => {
        rows.current[name] = nativeEvent.layout.y;
      },
    /** To the first row in which something is wrong, say. */
    scrollToRow: (name: string) => scrollUp(rows.current[name] ?? 0),
  };
};
