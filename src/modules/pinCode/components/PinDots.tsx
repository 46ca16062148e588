import {useEffect, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';

import {useChangeAnnouncement} from '#/ui-kit/accessibility/useAnnouncement';
import {nativeDriver} from '#/ui-kit/animation/nativeDriver';

type PinDotsProps = {
  label: string;
  count: number;
  filled: number;
  /** Shakes the dots for `shakeTime` milliseconds. */
  isWrong: boolean;
  shakeTime: number;
};

const swings = [-14, 14, -10, 10, -5, 0];

/** Shows how many digits have been entered. */
export const PinDots = ({label, count, filled, isWrong, shakeTime}: PinDotsProps) => {
  const [shift] = useState(() => new Animated.Value(0));
  useChangeAnnouncement(filled ? `${filled} / ${count}` : '');

  useEffect(() => {
    if (!isWrong) return;
    const shake = Animated.sequence(
      swings.map((toValue) =>
        Animated.timing(shift, {toValue, duration: shakeTime / swings.length, useNativeDriver: nativeDriver}),
      ),
    );
    shake.start();
    return () => shake.stop();
  }, [isWrong, shakeTime, shift]);

  return (
    <Animated.View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={count}
      aria-valuenow={filled}
      testID="pinCode.dots"
      style={[styles.dots, {transform: [{translateX: shift}]}]}
    >
      {Array.from({length: count}, (_, i) => (
        <View key={i} style={[styles.dot, i < filled && styles.filled]} />
      ))}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  dots: {flexDirection: 'row', gap: 24},
  dot: {width: 16, height: 16, borderRadius: 8, borderWidth: 1.5, borderColor: '#ffffff'},
  filled: {backgroundColor: '#ffffff'},
});
