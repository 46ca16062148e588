import {StyleSheet, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';

import {Touchable} from '#/ui-kit/Touchable';

import {TextInput} from './TextInput';

type FieldFaceProps = {
  label?: string;
  value?: string;
  error?: unknown;
  disabled?: boolean;
  placeholder?: string;
  placeholderTextColor?: string;
  onPress?: () => void;
  inputStyle?: StyleProp<TextStyle>;
  inputWrapStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Looks like a text field, but opens a picker when pressed. */
export const FieldFace = (props: FieldFaceProps) => {
  const {label = '', value = '', error, disabled, placeholder, onPress, style, testID} = props;
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      testID={testID}
      accessibilityLabel={[label, value || placeholder].filter(Boolean).join(', ')}
      style={[style, disabled && styles.disabled]}
    >
      <TextInput
        label={label}
        value={value}
        error={error}
        placeholder={placeholder}
        placeholderTextColor={props.placeholderTextColor}
        inputStyle={props.inputStyle}
        style={props.inputWrapStyle}
        editable={false}
        autoCapitalize="none"
        autoCorrect={false}
        pointerEvents="none"
      />
    </Touchable>
  );
};

const styles = StyleSheet.create({disabled: {opacity: 0.5}});
