/*
 * Draws one gender as a pill with a dot and a label, and reports a press to the parent. It keeps
 * no state: `selected` sets the colours as well as the checked state for screen readers.
 */
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

/**
 * `name` identifies the option in presses and test IDs, while `label` is only shown, after
 * `getLocaleGender`.
 */
export type Gender = {id: Id; name: string; label: string};

type GenderOptionProps = {
  item: Gender;
  selected: boolean;
  onPress: (name: string) => void;
};

export const GenderOption = ({item: {name, label}, selected, onPress}: GenderOptionProps) => (
  <Touchable
    role="radio"
    aria-checked={selected}
    onPress={() => onPress(name)}
    hitSlop={{top: 8, bottom: 8}}
    testID={`GenderOption.${name}`}
    style={[styles.pill, selected && styles.selected]}
  >
    <View style={[styles.dot, selected && styles.selectedDot]} />
    <Text style={styles.label}>{QuilleryUtils.getLocaleGender(label)}</Text>
  </Touchable>
);

const {colors} = AppConfig;
/**
 * The pill is 32 high; with the `hitSlop` of 8 above and below, it asks for a touch target of 48.
 */
const styles = StyleSheet.create({
  pill: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.sectionBorder,
    borderRadius: 16,
  },
  selected: {backgroundColor: colors.seondaryBackground},
  dot: {width: 8, height: 8, borderWidth: 1, borderColor: '#919DB5', borderRadius: 4, backgroundColor: '#ffffff'},
  selectedDot: {backgroundColor: '#CECFD3'},
  label: {fontSize: 14, color: colors.primaryText},
});
