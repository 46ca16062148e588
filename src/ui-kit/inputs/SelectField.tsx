import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';

import {PickerField, type PickerFieldProps} from './PickerField';

type SelectFieldProps = Omit<PickerFieldProps, 'inputStyle' | 'inputWrapStyle'> & {
  /** On Android: align the picker with the label above it. */
  fieldLabelVisible?: boolean;
  selectInputWrap?: StyleProp<ViewStyle>;
};

/** A form field to choose one value. */
export const SelectField = ({fieldLabelVisible, selectInputWrap, ...field}: SelectFieldProps) => (
  <View style={DeviceMetrics.isAndroid && fieldLabelVisible && styles.lined}>
    <PickerField {...field} inputStyle={styles.input} inputWrapStyle={selectInputWrap} />
  </View>
);

const styles = StyleSheet.create({
  lined: {marginHorizontal: -8},
  input: {fontFamily: AppConfig.fonts.family, fontSize: 15, color: AppConfig.colors.primaryText},
});
