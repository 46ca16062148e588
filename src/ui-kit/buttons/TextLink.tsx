import {StyleSheet, type StyleProp, type TextStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type TextLinkProps = {
  title: string;
  onPress: () => void;
  titleStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** A text that is a link, with an enlarged touch area. */
export const TextLink = ({title, onPress, titleStyle, testID}: TextLinkProps) => (
  <Touchable onPress={onPress} accessibilityRole="link" hitSlop={8} style={styles.area} testID={testID}>
    <Text style={[styles.title, titleStyle]}>{title}</Text>
  </Touchable>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  // In a row, browsers would otherwise let a long text run off the screen.
  area: {minHeight: 32, maxWidth: '100%', justifyContent: 'center'},
  title: {fontSize: fonts.regular, color: colors.link},
});
