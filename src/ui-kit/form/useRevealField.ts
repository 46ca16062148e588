import {useRef, type RefObject} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent, ScrollView, View} from 'react-native';

import {keyboard} from '#/platform/keyboard';

/** React Native's types leave out that a scroll view can be measured. */
export type MeasuredScrollView = ScrollView & Pick<View, 'measureInWindow'>;

const ROOM_BELOW_FIELD = 16;

/** Scrolls a page as far as it takes to see the field that is typed in. */
export const useRevealField = (view: RefObject<MeasuredScrollView | null>) => {
  const offset = useRef(0);
  return {
    /** `covered`: how much of the view's lower end lies under the keyboard. */
    revealField: (covered = 0) =>
      view.current?.measureInWindow((_x, y, _width, height) => {
        const end = y + height - covered;
        keyboard.measureField((bottom) => {
          const hidden = bottom + ROOM_BELOW_FIELD - end;
          if (hidden > 0) view.current?.scrollTo({y: offset.current + hidden});
        });
      }),
    /** For the scroll view. */
    followProps: {
      onScroll: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.y;
      },
      scrollEventThrottle: 16,
    },
  };
};
