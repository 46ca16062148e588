import type {TextStyle} from 'react-native';

/** On phones, the picker has its native style. */
export const pickerLook: TextStyle = {};

/** The wheel fills its sheet. */
export const sheetPickerLook: TextStyle = {};
