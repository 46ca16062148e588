import {useEffect, useEffectEvent, useRef} from 'react';
import type {LayoutChangeEvent} from 'react-native';

import {useKeyboardCover} from '#/ui-kit/useKeyboardCover';

import {useRevealField, type MeasuredScrollView} from './useRevealField';

/** The scroll position of a form while the user types in a field: an offset in points, or its end. */
type Place = number | 'end';

/**
 * Keeps a form usable while the keyboard is open: adds space below the form, so that everything can be reached, and
 * scrolls to the position that the focused field asks for. Spread `scrollProps` on the form's scroll view.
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
    // The keyboard may cover the focused field.
    else if (covered) revealField(covered);
  };

  // In browsers, the space below the form doesn't count as a change of the content size.
  const scrollAbove = useEffectEvent(scroll);
  useEffect(() => {
    if (covered) scrollAbove();
  }, [covered]);

  const scrollUp = (y: number) => {
    // Otherwise, a change of the content size would scroll back to the field that had the focus.
    wanted.current = null;
    view.current?.scrollTo({y});
  };

  return {
    /** Height of the part of the form that the keyboard covers. */
    covered,
    scrollProps: {
      ref: view,
      keyboardShouldPersistTaps: 'handled',
      alwaysBounceVertical: false,
      // The space below the form is added after the keyboard has opened.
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
    /** For the `onLayout` of a row that is a direct child of the form. */
    placeRow:
      (name: string) =>
      ({nativeEvent}: LayoutChangeEvent) => {
        rows.current[name] = nativeEvent.layout.y;
      },
    /** Scrolls to a row, such as the first one with an error. */
    scrollToRow: (name: string) => scrollUp(rows.current[name] ?? 0),
  };
};
