import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {TextInput, type TextInputProps} from '#/ui-kit/inputs/TextInput';

/** A text field in a form. It contains names, numbers or addresses, so autocorrection is off. */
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
