import {StyleSheet, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Text} from '#/ui-kit/Text';
import {Touchable, type TouchableProps} from '#/ui-kit/Touchable';

import {RowArrow} from './RowArrow';

type ArrowRowProps = Omit<TouchableProps, 'children' | 'style'> & {
  title?: string;
  /** The current choice, or a count of what the screen shows. */
  subtitle?: string | number;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** A row that leads to another screen. */
export const ArrowRow = ({title, subtitle, titleStyle, subtitleStyle, style, ...touch}: ArrowRowProps) => (
  <Touchable {...touch} style={[styles.row, style]}>
    <Text style={[styles.title, titleStyle]}>{title}</Text>
    <Text numberOfLines={1} style={[styles.subtitle, subtitleStyle]}>
      {subtitle}
    </Text>
    <RowArrow />
  </Touchable>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {minHeight: 48, paddingVertical: 8, paddingHorizontal: 20, flexDirection: 'row', alignItems: 'center'},
  title: {flex: 1, fontSize: fonts.regular, color: colors.primaryText},
  subtitle: {maxWidth: '50%', marginHorizontal: 8, fontSize: 14, color: colors.secondaryText},
});
