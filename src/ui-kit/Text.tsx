import type {Ref} from 'react';
import {StyleSheet, Text as PlatformText, type TextProps} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';

import {textLook} from './textLook';

export type {TextProps} from 'react-native';

/** Text in the app's font. Its size doesn't depend on the phone's text size setting. */
export const Text = ({style, ...props}: TextProps & {ref?: Ref<PlatformText>}) => (
  <PlatformText allowFontScaling={false} {...props} style={[styles.text, style]} />
);

const styles = StyleSheet.create({text: {fontFamily: AppConfig.fonts.family, ...textLook}});
