import {useImperativeHandle, useLayoutEffect, useRef, useState, type Ref, type RefObject} from 'react';
import {
  StyleSheet,
  TextInput,
  View,
  type ColorValue,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import {TransitionText, TransitionView} from '#/ui-kit/animation/Transition';

import {fitHeight} from './fitHeight';

/** The value of `inputRef`. */
export type InputHandle = {
  focus: () => void;
  /** The platform's text field, null while it isn't mounted. */
  input: RefObject<TextInput | null>;
};

/** All other props are passed to the platform's text field. */
export type FloatingLabelInputProps = Omit<TextInputProps, 'style'> & {
  label?: string;
  /** True or a message marks the field as invalid. */
  error?: unknown;
  errorColor?: ColorValue;
  /** Draw no line under the field. */
  noBorder?: boolean;
  inactiveLabelColor?: ColorValue;
  activeLabelColor?: ColorValue;
  inactiveLineColor?: ColorValue;
  /** Has no effect. Kept for editions that pass it. */
  activeLineColor?: ColorValue;
  animationDuration?: number;
  inputStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  inputRef?: Ref<InputHandle>;
};

/** A text field whose label moves above the text when focused or filled. With `multiline`, it grows with its text. */
export const FloatingLabelInput = ({
  label,
  value,
  error,
  errorColor = 'red',
  noBorder,
  inactiveLabelColor = 'gray',
  activeLabelColor = 'blue',
  inactiveLineColor = 'gray',
  activeLineColor: _activeLineColor,
  animationDuration = 300,
  inputStyle,
  labelStyle,
  style,
  inputRef,
  multiline = false,
  placeholder,
  // Browsers would otherwise show it in the colour of typed text.
  placeholderTextColor = inactiveLabelColor,
  pointerEvents,
  onChangeText,
  onFocus,
  onBlur,
  ...field
}: FloatingLabelInputProps) => {
  const input = useRef<TextInput>(null);
  useImperativeHandle(inputRef, () => ({focus: () => input.current?.focus(), input}), []);

  const [text, setText] = useShownText(value);
  useLayoutEffect(() => {
    if (multiline) fitHeight(input.current);
  }, [multiline, text]);

  const [focused, setFocused] = useState(false);
  const raised = focused || text !== '';

  const hasError = error === true || (typeof error === 'string' && error !== '');
  const labelColor = focused ? activeLabelColor : inactiveLabelColor;
  const shape = multiline ? severalLines : oneLine;
  const labelPlace = multiline ? labelPlaces.severalLines : labelPlaces.oneLine;

  // Whether it is only the face of another control, which handles the presses.
  const isFace = pointerEvents === 'none';

  return (
    <View style={[shape.box, style, {pointerEvents}]}>
      <TextInput
        accessibilityLabel={label}
        accessibilityHint={typeof error === 'string' && error ? error : undefined}
        {...(hasError && {'aria-invalid': true})}
        {...(isFace && {tabIndex: -1})}
        allowFontScaling={false}
        scrollEnabled={!multiline}
        {...field}
        ref={input}
        multiline={multiline}
        value={text}
        // Until it is raised, the label is where the placeholder would be.
        placeholder={raised || !label ? placeholder : undefined}
        placeholderTextColor={placeholderTextColor}
        onChangeText={(typed) => {
          setText(typed);
          onChangeText?.(typed);
        }}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[styles.input, shape.input, inputStyle]}
      />
      <TransitionText
        aria-hidden
        allowFontScaling={false}
        numberOfLines={1}
        style={[labelStyle, styles.label, {color: hasError && raised ? errorColor : labelColor}]}
        to={raised ? labelPlace.raised : labelPlace.resting}
        duration={animationDuration}
      >
        {label}
      </TransitionText>
      {noBorder ? null : (
        <>
          <View style={[styles.line, {borderColor: hasError ? errorColor : 'rgba(0,0,0,0.15)'}]} />
          <TransitionView
            style={[styles.line, {borderColor: hasError ? errorColor : inactiveLineColor}]}
            to={{width: raised || hasError ? '100%' : '0%'}}
            duration={animationDuration}
          />
        </>
      )}
    </View>
  );
};

/** The text shown: what the user has typed since `value` last changed, otherwise `value`. */
const useShownText = (value = '') => {
  const [text, setText] = useState(value);
  const [given, setGiven] = useState(value);
  if (value !== given) {
    setGiven(value);
    setText(value);
  }
  return [text, setText] as const;
};

const styles = StyleSheet.create({
  // Label and line already show the focus, so hide the browser's outline.
  input: {outlineStyle: 'solid', outlineWidth: 0},
  // Presses pass through the label to the field behind it.
  label: {position: 'absolute', left: 0, maxWidth: '100%', pointerEvents: 'none'},
  line: {position: 'absolute', right: 0, bottom: 0, width: '100%', height: 2, borderBottomWidth: 1},
});

const labelPlaces = {
  oneLine: {resting: {fontSize: 16, bottom: 4}, raised: {fontSize: 12, bottom: 28}},
  severalLines: {resting: {fontSize: 16, top: 20}, raised: {fontSize: 12, top: 0}},
};

const oneLine = StyleSheet.create({
  box: {height: 48, overflow: 'hidden'},
  input: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, paddingTop: 22, paddingLeft: 0},
});

const severalLines = StyleSheet.create({
  box: {overflow: 'hidden', alignItems: 'stretch'},
  input: {
    // Makes an empty box as high as a single-line one.
    minHeight: 44,
    paddingTop: 20,
    paddingLeft: 0,
    marginBottom: 4,
    textAlignVertical: 'top',
    // In browsers, grow with the text.
    ...({fieldSizing: 'content'} as object),
  },
});
