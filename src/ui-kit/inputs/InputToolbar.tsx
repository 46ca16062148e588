import {useImperativeHandle, useRef, type Ref, type RefObject} from 'react';
import {ActivityIndicator, StyleSheet, TextInput, View, type ColorValue, type TextInputProps} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {ImageButton} from '#/ui-kit/buttons/ImageButton';

export type InputToolbarHandle = {
  /** Focuses or blurs the text field. */
  setFocused: (focused: boolean) => void;
  /** Selects the text, so that the next one that is typed replaces it. In browsers, it does nothing. */
  selectText: () => void;
  readonly isFocused: boolean;
};

type InputToolbarProps = {
  ref?: Ref<InputToolbarHandle>;
  text?: string;
  placeholder?: string;
  placeholderTextColor?: ColorValue;
  onChangeText?: (text: string) => void;
  /** Any non-empty text shows a magnifier before the input. */
  icon?: string;
  buttonVisible?: boolean;
  onButtonPress?: () => void;
  /** While the text is being sent: shows a spinner in place of the button and makes the field read-only. */
  activityIndicatorVisible?: boolean;
  /** Override all other props of the text field. */
  textInputProps?: TextInputProps;
};

const handleOf = (input: RefObject<TextInput | null>, textLength: number): InputToolbarHandle => ({
  setFocused: (focused) => (focused ? input.current?.focus() : input.current?.blur()),
  selectText: () => input.current?.setSelection?.(0, textLength),
  get isFocused() {
    return input.current?.isFocused() ?? false;
  },
});

/** A rounded single-line text field with a send button. */
export const InputToolbar = (props: InputToolbarProps) => {
  const {
    ref,
    text = '',
    placeholder,
    placeholderTextColor = colors.secondaryText,
    onChangeText,
    icon,
    textInputProps,
  } = props;
  const {buttonVisible, onButtonPress, activityIndicatorVisible} = props;
  const input = useRef<TextInput>(null);

  useImperativeHandle(ref, () => handleOf(input, text.length), [text.length]);

  return (
    <View style={styles.bar}>
      <View style={[styles.entry, icon ? styles.entryWithIcon : null]}>
        {icon ? (
          <View style={styles.icon}>
            <Icons.Search dark />
          </View>
        ) : null}
        <TextInput
          ref={input}
          accessibilityLabel={placeholder}
          allowFontScaling={false}
          value={text}
          placeholder={placeholder}
          placeholderTextColor={placeholderTextColor}
          onChangeText={onChangeText}
          editable={!activityIndicatorVisible}
          clearButtonMode="always"
          underlineColorAndroid="transparent"
          {...textInputProps}
          style={[styles.input, textInputProps?.style]}
        />
      </View>
      {activityIndicatorVisible ? (
        <ActivityIndicator color={colors.main} style={[styles.button, styles.afterEntry]} />
      ) : buttonVisible ? (
        <ImageButton
          source={Icons.SendMessage}
          accessibilityLabel={t('ui.send')}
          disabled={!text}
          onPress={onButtonPress}
          testID="InputToolbar.sendButton"
          mainWrapperStyle={[styles.afterEntry, !text && styles.disabled]}
          style={styles.button}
        />
      ) : null}
    </View>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: colors.textFieldLine,
    backgroundColor: colors.background,
  },
  entry: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    paddingRight: 4,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#e5e5e5',
  },
  entryWithIcon: {paddingLeft: 8},
  icon: {marginRight: 4},
  input: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    paddingVertical: 6,
    fontFamily: fonts.family,
    fontSize: 15,
    color: colors.primaryText,
  },
  afterEntry: {marginLeft: 10},
  button: {width: 32, height: 32},
  disabled: {opacity: 0.5},
});
