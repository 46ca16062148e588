/*
 * Draws a button whose border, pressed fill and title share the link colour. The press area passes
 * its pressed state to both the style and the child function, so background and title change
 * together: link colour behind, white text in front. Its own feedback is switched off, as the fill
 * takes that role.
 */
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {PressArea} from '#/ui-kit/PressArea';
import {Text} from '#/ui-kit/Text';

type BorderButtonProps = {
  title?: string;
  disabled?: boolean;
  /**
   * Called without the press event. If it is missing, a press does nothing.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** An outlined button, filled while pressed. Unlike `Touchable`, it accepts presses in quick succession. */
export const BorderButton = ({title, disabled, onPress, style, testID}: BorderButtonProps) => (
  <PressArea
    testID={testID}
    feedback={false}
    disabled={disabled}
    hitSlop={{top: 6, bottom: 6}}
    onPress={() => onPress?.()}
    style={(pressed) => [styles.button, pressed && styles.pressed, disabled && styles.disabled, style]}
  >
    {(pressed) => <Text style={[styles.title, pressed && styles.pressedTitle]}>{title}</Text>}
  </PressArea>
);

/**
 * Has to come before the style sheet, which reads the colours and fonts as the module loads.
 */
const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  button: {
    minHeight: 36,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.link,
    borderRadius: 3,
  },
  pressed: {backgroundColor: colors.link},
  disabled: {opacity: 0.5},
  title: {fontFamily: fonts.semiBold, fontSize: fonts.regular, textAlign: 'center', color: colors.link},
  pressedTitle: {color: '#ffffff'},
});
