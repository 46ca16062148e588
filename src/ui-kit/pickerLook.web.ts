import type {TextStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';

const {colors, fonts} = AppConfig;

/** The browser's drop-down, dressed as a field of the kit. */
export const pickerLook: TextStyle = {
  height: 48,
  paddingHorizontal: 0,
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
};
