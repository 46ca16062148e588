import type {TextStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';

const {colors, fonts} = AppConfig;

const arrow = `<svg xmlns="http://www.w3.org/2000/svg" width="16" height="16" fill="none" stroke="${colors.textFieldLabel}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"><path d="M3 5.5l5 5 5-5"/></svg>`;

/** The browser's drop-down, dressed as a field of the kit: its text stands as far above the line, and begins with it. */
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

/** In a sheet, which has no edges of its own. */
export const sheetPickerLook: TextStyle = {width: 'auto', marginHorizontal: 16};
