import {useEffect, useState} from 'react';
import {Animated, Easing, type ViewStyle} from 'react-native';

export type SwingProps = {
  style: ViewStyle;
  /** The property that goes back and forth while the view is mounted. */
  property: 'scale' | 'translateX';
  from: number;
  to: number;
  /** Duration of a cycle, in milliseconds. */
  duration?: number;
  /** Where in its cycle the animation starts, from 0 to 1. */
  phase?: number;
};

/** A view that swings between two sizes or positions. The native driver keeps it moving while JavaScript is busy. */
export const Swing = ({style, property, from, to, duration = 1000, phase = 0}: SwingProps) => {
  const [round] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const swinging = Animated.loop(
      Animated.timing(round, {toValue: 1, duration, easing: Easing.linear, useNativeDriver: true}),
    );
    swinging.start();
    return () => swinging.stop();
  }, [round, duration]);

  const value = round.interpolate({
    inputRange: steps,
    outputRange: steps.map((at) => from + (to - from) * swingAt(at + phase)),
  });
  const transform = property === 'scale' ? [{scale: value}] : [{translateX: value}];
  return <Animated.View style={[style, {transform}]} />;
};

const steps = Array.from({length: 17}, (_, index) => index / 16);

/** Goes from 0 to 1 and back to 0 in one cycle, slowing down at both ends. */
const swingAt = (place: number) => (1 - Math.cos(2 * Math.PI * place)) / 2;
