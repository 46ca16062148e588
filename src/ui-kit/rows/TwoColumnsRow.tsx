import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type TextStyle, type ViewProps} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {useWindowSize} from '#/platform/device';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type TwoColumnsRowProps = Omit<ViewProps, 'children'> & {
  title?: string;
  text?: string | number | null;
  /** Shown below the text, or instead of it. */
  children?: ReactNode;
  /** Makes the right column a link. */
  onTextPress?: () => void;
  /** Replaces the title's default style. */
  titleStyle?: StyleProp<TextStyle>;
};

const LETTER_WIDTH = 7.75;

/** Whether the narrow column, also one in a card, would break a word of the title: "Veranstaltungsgeb-ühr(en)". */
const useHasLongWord = (title = '') => {
  const room = useWindowSize().width * 0.4 - 40;
  return title.split(' ').some((word) => word.length * LETTER_WIDTH > room);
};

/** A title at the left, its value at the right. */
export const TwoColumnsRow = ({
  title,
  text,
  children,
  onTextPress,
  titleStyle,
  style,
  ...props
}: TwoColumnsRowProps) => (
  <View {...props} style={[styles.row, style]}>
    <View style={[styles.left, useHasLongWord(title) && styles.wide]}>
      <Text style={titleStyle ?? styles.title}>{title}</Text>
    </View>
    <Touchable accessibilityRole="link" nextPressDelay={0} onPress={onTextPress} style={styles.right}>
      {text || text === 0 ? <Text style={[styles.text, onTextPress && styles.link]}>{text}</Text> : null}
      {children}
    </Touchable>
  </View>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  left: {width: '40%'},
  wide: {width: 'auto', minWidth: '40%', maxWidth: '60%'},
  right: {flex: 1},
  title: {paddingVertical: 14.5, paddingLeft: 16, paddingRight: 8, fontSize: 15, color: colors.textFieldLabel},
  text: {paddingVertical: 14.5, paddingRight: 16, fontSize: fonts.listItemName, color: colors.primaryText},
  link: {color: colors.link},
});
