import {StyleSheet, View, type ViewStyle} from 'react-native';

import type {PulseProps} from '#/ui-kit/Pulse';

const PULSE_TIME = 1000;

/** As on phones, by the browser's own animation: it runs on while the script is busy. */
export const Pulse = ({style, phase, minScale, maxScale}: PulseProps) => (
  <View style={[style, swelling(minScale, maxScale), {animationDelay: `${(phase - 1) * PULSE_TIME}ms`} as ViewStyle]} />
);

const swelling = (minScale: number, maxScale: number) =>
  StyleSheet.create({
    dot: {
      animationKeyframes: {
        from: {transform: [{scale: minScale}]},
        to: {transform: [{scale: maxScale}]},
      },
      animationDuration: `${PULSE_TIME / 2}ms`,
      animationDirection: 'alternate',
      animationIterationCount: 'infinite',
    } as ViewStyle, // Styles that only browsers know.
  }).dot;
