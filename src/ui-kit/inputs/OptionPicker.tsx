import {Picker} from '@react-native-picker/picker';
import {useState} from 'react';
import type {StyleProp, TextStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {useScreenVisible} from '#/core/navigation/hooks';

import {pickerLook} from './pickerLook';

export type PickerOption = {label: string; value: any; key?: string | number; color?: string};

type OptionPickerProps = {
  options: PickerOption[];
  selectedValue?: any;
  onValueChange?: (value: any, position: number) => void;
  disabled?: boolean;
  label?: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
};

/** Values are compared as text, as the site sends ids as text or number. */
const asText = (value: unknown) => String(value ?? '');

/** The platform's own picker: a wheel on iOS, a drop-down on Android and in browsers. */
export const OptionPicker = (props: OptionPickerProps) => {
  const {options, selectedValue, onValueChange, disabled = false, label, style, testID} = props;
  const isPageVisible = useScreenVisible();
  const [isOpen, setIsOpen] = useState(false);
  const selected = asText(selectedValue);
  // A closed drop-down doesn't adopt the colour of the selected option.
  const {color} = options.find(({value}) => asText(value) === selected) ?? {};

  // Android's picker also calls this when `selectedValue` is set.
  const change = (text: string, position: number) => {
    if (position >= 0 && text !== selected) onValueChange?.(options[position].value, position);
  };

  return (
    <Picker
      // Android's drop-down is a window of its own, which would stay above the PIN. Replacing the picker closes it.
      key={String(isOpen && !isPageVisible)}
      onFocus={() => setIsOpen(true)}
      onBlur={() => setIsOpen(false)}
      selectedValue={selected}
      onValueChange={change}
      enabled={!disabled}
      accessibilityLabel={label}
      testID={testID}
      style={[{width: '100%'}, pickerLook, color ? {color} : null, style, disabled && {opacity: 0.5}]}
    >
      {options.map(({key, label: title, value, color}, position) => (
        <Picker.Item
          key={key ?? position}
          label={title}
          value={asText(value)}
          color={color ?? AppConfig.colors.primaryText}
        />
      ))}
    </Picker>
  );
};
