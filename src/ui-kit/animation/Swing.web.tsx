import {StyleSheet, View, type ViewStyle} from 'react-native';

import type {SwingProps} from './Swing';

/** Uses the browser's CSS animations, which keep running while JavaScript is busy. */
export const Swing = ({style, property, from, to, duration = 1000, phase = 0}: SwingProps) => (
  <View style={[style, swinging(property, from, to), timing(duration, phase)]} />
);

// These styles only exist in browsers.
const timing = (duration: number, phase: number) =>
  ({animationDuration: `${duration / 2}ms`, animationDelay: `${-phase * duration}ms`}) as ViewStyle;

const swinging = (property: SwingProps['property'], from: number, to: number) => {
  // Keyframes have to be CSS: React Native's list of transforms would be left out.
  const at = (value: number) => ({transform: `${property}(${value}${property === 'translateX' ? 'px' : ''})`});
  return StyleSheet.create({
    view: {
      animationKeyframes: {from: at(from), to: at(to)},
      animationDirection: 'alternate',
      animationIterationCount: 'infinite',
      animationTimingFunction: 'ease-in-out',
    } as ViewStyle,
  }).view;
};
