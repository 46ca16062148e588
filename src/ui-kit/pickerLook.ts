import type {TextStyle} from 'react-native';

/** A phone's picker has its own look. */
export const pickerLook: TextStyle = {};

/** The wheel fills its sheet. */
export const sheetPickerLook: TextStyle = {};
