import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';

import {FloatingLabelInput, type FloatingLabelInputProps} from './FloatingLabelInput';

export type {InputHandle} from './FloatingLabelInput';
export type TextInputProps = FloatingLabelInputProps;

/** The labelled field of every form, in the app's colours and font. `multiline` makes it grow with its text. */
export const TextInput = (props: TextInputProps) => (
  <FloatingLabelInput
    activeLabelColor={colors.main}
    inactiveLabelColor={colors.textFieldLabel}
    inactiveLineColor={colors.textFieldLine}
    inputStyle={fieldTextStyle}
    labelStyle={styles.label}
    {...props}
  />
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  input: {fontFamily: fonts.family, fontSize: 15, color: colors.primaryText, paddingBottom: 2, borderWidth: 0},
  label: {fontFamily: fonts.family},
});

/** The default `inputStyle`. A field's own one replaces it: to change only a part, combine both. */
export const fieldTextStyle = styles.input;
