import {useRef, type RefObject} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent, ScrollView, View} from 'react-native';

import {keyboard} from '#/platform/keyboard';

/** React Native's type for scroll views lacks `measureInWindow`. */
export type MeasuredScrollView = ScrollView & Pick<View, 'measureInWindow'>;

const ROOM_BELOW_FIELD = 16;

/** Scrolls a page just far enough to show the focused field. */
export const useRevealField = (view: RefObject<MeasuredScrollView | null>) => {
  const offset = useRef(0);
  return {
    /** `covered`: height of the view's lower part that the keyboard covers. */
    revealField: (covered = 0) =>
      view.current?.measureInWindow((_x, y, _width, height) => {
        const end = y + height - covered;
        keyboard.measureField((bottom) => {
          const hidden = bottom + ROOM_BELOW_FIELD - end;
          if (hidden > 0) view.current?.scrollTo({y: offset.current + hidden});
        });
      }),
    /** Props for the scroll view. */
    followProps: {
      onScroll: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.y;
      },
      scrollEventThrottle: 16,
    },
  };
};
