import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';

export type SeparatorKind = 'small' | 'medium' | 'long' | 'centered';

type ListItemSeparatorProps = {
  /** Where the line starts and ends. `small` starts under the text of a row with an icon. */
  kind?: SeparatorKind;
  style?: StyleProp<ViewStyle>;
};

/** The line between two rows. */
export const ListItemSeparator = ({kind = 'medium', style}: ListItemSeparatorProps) => (
  <View style={[styles.line, insets[kind] ?? insets.medium, style]} />
);

const styles = StyleSheet.create({
  line: {height: 2, borderBottomWidth: 1, borderBottomColor: AppConfig.colors.listItemSeparator},
});

const insets = StyleSheet.create({
  small: {marginLeft: 56},
  medium: {marginLeft: 16},
  long: {},
  centered: {marginHorizontal: 16},
});
