import {useRef, useState} from 'react';
import {Animated, type GestureResponderEvent, type View} from 'react-native';

import {nativeDriver} from '#/ui-kit/animation/nativeDriver';

/** Only the top of a sheet can be pulled, as a list or wheel below it scrolls with the same gesture. */
const PULL_AREA_HEIGHT = 48;

/** Releasing the sheet closes it from this distance on. */
const FAR = 60;

/** Lets the user pull a sheet down. `pull` is the distance. */
export const usePullDown = (onClose: () => void) => {
  const sheet = useRef<View>(null);
  const start = useRef({x: 0, y: 0, isInPullArea: false});
  const [pull] = useState(() => new Animated.Value(0));

  const distanceOf = ({nativeEvent}: GestureResponderEvent) => nativeEvent.pageY - start.current.y;
  const goBack = () => Animated.timing(pull, {toValue: 0, duration: 200, useNativeDriver: nativeDriver}).start();

  const handlers = {
    onStartShouldSetResponderCapture: ({nativeEvent: {pageX: x, pageY: y}}: GestureResponderEvent) => {
      start.current = {x, y, isInPullArea: false};
      sheet.current?.measure((_x, _y, _width, _height, _pageX, top) => {
        start.current.isInPullArea = y - top < PULL_AREA_HEIGHT;
      });
      return false;
    },
    onMoveShouldSetResponder: (event: GestureResponderEvent) =>
      start.current.isInPullArea &&
      distanceOf(event) > Math.max(8, Math.abs(event.nativeEvent.pageX - start.current.x)),
    onResponderMove: (event: GestureResponderEvent) => pull.setValue(Math.max(distanceOf(event), 0)),
    onResponderRelease: (event: GestureResponderEvent) => {
      if (distanceOf(event) > FAR) onClose();
      goBack();
    },
    onResponderTerminationRequest: () => false,
    onResponderTerminate: goBack,
  };
  return {sheet, pull, handlers};
};
