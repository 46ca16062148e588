import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Icons} from '#/icons/Icons';
import {useChangeAnnouncement} from '#/ui-kit/accessibility/useAnnouncement';
import {ImageButton} from '#/ui-kit/buttons/ImageButton';
import {Text} from '#/ui-kit/Text';

type CounterProps = {
  value: number;
  /** Lowest and highest. */
  inputRange: [number, number];
  increaseValue: () => void;
  decreaseValue: () => void;
  /** What is counted, for screen readers. */
  label?: string;
  testID?: string;
};

/** A quantity with minus and plus buttons. The parent component keeps the value. */
export const Counter = ({value, inputRange, increaseValue, decreaseValue, label = '', testID}: CounterProps) => {
  const [lowest, highest] = inputRange;
  useChangeAnnouncement(String(value));
  const button = (sign: string, isOff: boolean, onPress: () => void) => ({
    onPress,
    disabled: isOff,
    accessibilityLabel: `${label} ${sign}`.trim(),
    mainWrapperStyle: isOff && styles.off,
    // Allows quick presses in a row.
    nextPressDelay: 0,
  });
  return (
    <View style={styles.row} testID={testID}>
      <ImageButton source={Icons.Minus} {...button('−', value <= lowest, decreaseValue)} />
      <Text style={styles.value}>{value}</Text>
      <ImageButton source={Icons.Plus} {...button('+', value >= highest, increaseValue)} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  // Wide enough for two digits, so that the buttons keep their place under the finger.
  value: {minWidth: 24, textAlign: 'center', fontSize: 15, color: AppConfig.colors.primaryText},
  off: {opacity: 0.3},
});
