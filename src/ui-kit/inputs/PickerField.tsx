import {useState} from 'react';
import {StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {expectSecondTap} from '#/platform/secondTap';
import {Button} from '#/ui-kit/buttons/Button';
import {Sheet} from '#/ui-kit/sheets/Sheet';

import {FieldFace} from './FieldFace';
import {OptionPicker, type PickerOption} from './OptionPicker';
import {sheetPickerLook} from './pickerLook';

export type PickerFieldProps = {
  fieldLabel?: string;
  /** The text of the current value. Android's picker shows its own. */
  fieldValue?: string;
  selectedValue?: any;
  /** Called at each change, even while the wheel is still turning. */
  onValueChange?: (value: any, position: number) => void;
  renderOptions: PickerOption[];
  error?: unknown;
  placeholder?: string;
  placeholderTextColor?: string;
  disabled?: boolean;
  inputStyle?: StyleProp<TextStyle>;
  inputWrapStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Lets the user choose one value: in place on Android, with a wheel in a sheet on iOS. */
export const PickerField = (props: PickerFieldProps) => {
  const {fieldLabel, fieldValue, selectedValue, onValueChange, renderOptions, disabled = false, testID} = props;
  const [isOpen, setIsOpen] = useState(false);
  const picker = {options: renderOptions, selectedValue, onValueChange, disabled, label: fieldLabel};

  if (DeviceMetrics.isAndroid) {
    const choose: typeof onValueChange = (...choice) => {
      expectSecondTap();
      onValueChange?.(...choice);
    };
    // The wrapper draws the red line, as the phone's own picker may have none.
    return (
      <View style={[styles.picker, !!props.error && styles.invalid]}>
        <OptionPicker
          {...picker}
          onValueChange={choose}
          style={props.error ? styles.unlined : undefined}
          testID={testID}
        />
      </View>
    );
  }

  const close = () => setIsOpen(false);
  return (
    <>
      <FieldFace
        label={fieldLabel}
        value={fieldValue}
        error={props.error}
        placeholder={props.placeholder}
        placeholderTextColor={props.placeholderTextColor}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        inputStyle={props.inputStyle}
        inputWrapStyle={props.inputWrapStyle}
        style={styles.face}
        testID={testID}
      />
      <Sheet
        isVisible={isOpen && !disabled}
        onClose={close}
        label={props.fieldLabel}
        style={styles.sheet}
        testID={testID && `${testID}.modal`}
      >
        <View style={styles.header}>
          <Button title={t('common.done')} onPress={close} testID={testID && `${testID}.doneButton`} />
        </View>
        <OptionPicker {...picker} style={sheetPickerLook} />
      </Sheet>
    </>
  );
};

const styles = StyleSheet.create({
  picker: {width: '100%', marginBottom: 8},
  unlined: {borderBottomWidth: 0},
  invalid: {borderBottomWidth: 1, borderBottomColor: AppConfig.colors.error},
  face: {marginBottom: 8},
  sheet: {paddingBottom: 8},
  header: {
    alignItems: 'flex-end',
    borderBottomWidth: 1,
    borderBottomColor: AppConfig.colors.sectionBorder,
  },
});
