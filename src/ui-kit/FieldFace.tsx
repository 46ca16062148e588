/*
 * Puts a text input that can't be edited inside a pressable frame, so the field matches real
 * inputs while a press goes to the caller. The value is only displayed: what is chosen elsewhere
 * has to come back through the props.
 */
import {View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';

import {TextInput} from '#/ui-kit/TextInput';
import {Touchable} from '#/ui-kit/Touchable';

type FieldFaceProps = {
  label?: string;
  value?: string;
  error?: unknown;
  disabled?: boolean;
  placeholder?: string;
  placeholderTextColor?: string;
  onPress?: () => void;
  inputStyle?: StyleProp<TextStyle>;
  /**
   * Styles the input itself, while style goes to the frame around it.
   */
  inputWrapStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A field that looks like a text input but opens something to choose from. */
export const FieldFace = (props: FieldFaceProps) => {
  const {label = '', value = '', error, disabled, placeholder, onPress, style, testID} = props;
  // With editing off and pointer events set to none, a press passes through to the frame and opens
  // no keyboard.
  const face = (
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
  );
  // A disabled field gets a plain View, so onPress isn't attached at all.
  if (disabled) {
    return (
      <View testID={testID} style={[style, {opacity: 0.5}]} aria-disabled>
        {face}
      </View>
    );
  }
  // The spoken name falls back to the placeholder while the value is empty: label "Date" and
  // placeholder "Choose" give "Date, Choose". Empty parts are dropped, so no stray comma is left.
  return (
    <Touchable
      onPress={onPress}
      testID={testID}
      accessibilityLabel={[label, value || placeholder].filter(Boolean).join(', ')}
      style={style}
    >
      {face}
    </Touchable>
  );
};
