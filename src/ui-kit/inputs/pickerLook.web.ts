import type {TextStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';

const {colors, fonts} = AppConfig;

const arrow = `<svg xmlns="http://www.w3.org/2000/svg" width="16" height="16" fill="none" stroke="${colors.textFieldLabel}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"><path d="M3 5.5l5 5 5-5"/></svg>`;

/** Styles the browser's drop-down like the kit's text fields, with the text at the same position above the line. */
export const pickerLook = {
  height: 48,
  paddingTop: 20,
  paddingRight: 24,
  paddingBottom: 0,
  paddingLeft: 0,
  appearance: 'none',
  backgroundImage: `url("data:image/svg+xml,${encodeURIComponent(arrow)}")`,
  backgroundPosition: 'right 0 bottom 5px',
  backgroundRepeat: 'no-repeat',
  borderTopWidth: 0,
  borderRightWidth: 0,
  borderLeftWidth: 0,
  borderBottomWidth: 1,
  borderBottomColor: 'rgba(0,0,0,0.15)',
  borderRadius: 0,
  backgroundColor: 'transparent',
  fontFamily: fonts.family,
  fontSize: 16,
  color: colors.primaryText,
} as TextStyle;

/** Adds margins at the sides, as sheets have none. */
export const sheetPickerLook: TextStyle = {width: 'auto', marginHorizontal: 16};
