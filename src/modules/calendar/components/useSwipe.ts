import {useRef} from 'react';
import type {GestureResponderEvent, ViewProps} from 'react-native';

const SWIPE = 40;

type Swipe = Pick<ViewProps, 'onTouchStart' | 'onTouchEnd'>;

/** Touch handlers that detect horizontal swipes. Taps and vertical drags are left to the content. */
export const useSwipe = (onSwipe: (direction: 'left' | 'right') => void): Swipe => {
  const start = useRef({x: 0, y: 0});
  const placeOf = ({nativeEvent}: GestureResponderEvent) => {
    const [{pageX: x, pageY: y}] = nativeEvent.changedTouches;
    return {x, y};
  };
  return {
    onTouchStart: (event) => {
      start.current = placeOf(event);
    },
    onTouchEnd: (event) => {
      const {x, y} = placeOf(event);
      const [dx, dy] = [x - start.current.x, y - start.current.y];
      if (Math.abs(dx) > SWIPE && Math.abs(dx) > 2 * Math.abs(dy)) onSwipe(dx < 0 ? 'left' : 'right');
    },
  };
};
