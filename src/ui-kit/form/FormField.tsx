import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {TextInput, type TextInputProps} from '#/ui-kit/TextInput';

/** A line of text in a form. It holds names, numbers and addresses, so nothing is corrected while typing. */
export const FormField = ({style, ...props}: TextInputProps) => (
  <TextInput
    autoCapitalize="none"
    autoCorrect={false}
    returnKeyType="done"
    errorColor={AppConfig.colors.error}
    style={[styles.field, style]}
    {...props}
  />
);

const styles = StyleSheet.create({field: {marginTop: 8, marginBottom: 8}});
