import {useEffect, useState} from 'react';
import {Animated, Easing, type ViewStyle} from 'react-native';

export type PulseProps = {
  style: ViewStyle;
  /** Where in its round the pulse starts, from 0 to 1. */
  phase: number;
  minScale: number;
  maxScale: number;
};

const PULSE_TIME = 1000;

/** A view that swells and shrinks for as long as it stands. The phone's own thread moves it, however busy the app is. */
export const Pulse = ({style, phase, minScale, maxScale}: PulseProps) => {
  const [round] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(round, {toValue: 1, duration: PULSE_TIME, easing: Easing.linear, useNativeDriver: true}),
    );
    turning.start();
    return () => turning.stop();
  }, [round]);

  // A triangle over the round, moved by the phase.
  const steps = Array.from({length: 9}, (_, i) => i / 8);
  const scale = round.interpolate({
    inputRange: steps,
    outputRange: steps.map((at) => {
      const place = (at - phase + 1) % 1;
      return minScale + (maxScale - minScale) * (1 - Math.abs(2 * place - 1));
    }),
  });
  return <Animated.View style={[style, {transform: [{scale}]}]} />;
};
