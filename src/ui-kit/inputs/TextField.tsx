import {StyleSheet, TextInput as PlatformTextInput, type TextInputProps} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';

/** A plain text field, without label or line. */
export const TextField = ({style, ...props}: TextInputProps) => (
  <PlatformTextInput allowFontScaling={false} {...props} style={[styles.input, style]} />
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  input: {minHeight: 44, fontFamily: fonts.family, fontSize: 15, color: colors.primaryText},
});
