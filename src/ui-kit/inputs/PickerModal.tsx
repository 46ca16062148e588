import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';

import {PickerField, type PickerFieldProps} from './PickerField';

export type PickerModalProps = Pick<
  PickerFieldProps,
  'fieldLabel' | 'fieldValue' | 'selectedValue' | 'onValueChange' | 'renderOptions' | 'error' | 'placeholder' | 'testID'
>;

/** A field to choose one value, which can't be disabled. */
export const PickerModal = (props: PickerModalProps) => <PickerField {...props} inputStyle={styles.input} />;

const styles = StyleSheet.create({
  input: {fontFamily: AppConfig.fonts.family, fontSize: 16, color: AppConfig.colors.primaryText},
});
