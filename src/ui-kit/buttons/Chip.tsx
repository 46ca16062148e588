import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Touchable} from '#/ui-kit/Touchable';

type ChipProps = {
  selected?: boolean;
  /** Makes the whole chip pressable. */
  onPress?: () => void;
  /** Makes the chip a choice: one of several (`radio`), or on and off (`checkbox`). */
  choice?: 'radio' | 'checkbox';
  accessibilityLabel?: string;
  testID?: string;
  /** Style of the view around the chip. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The rounded shape of tags, criteria and chosen contacts. */
export const Chip = ({selected = false, onPress, choice, accessibilityLabel, testID, style, children}: ChipProps) => (
  <View style={[styles.wrapper, style]}>
    <Touchable
      {...(choice && {accessibilityRole: choice, 'aria-checked': selected})}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      borderless
      hitSlop={{top: 8, bottom: 8}}
      onPress={onPress}
      style={[styles.chip, selected && styles.selected]}
    >
      {children}
    </Touchable>
  </View>
);

const {colors} = AppConfig;
const styles = StyleSheet.create({
  wrapper: {height: 32, maxWidth: '96%', marginVertical: 8, marginHorizontal: 4, borderRadius: 20},
  chip: {
    height: 32,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.sectionBorder,
    borderRadius: 20,
  },
  selected: {backgroundColor: colors.seondaryBackground},
});
