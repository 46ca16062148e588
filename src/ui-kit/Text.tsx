import type {Ref} from 'react';
import {StyleSheet, Text as PlatformText, type TextProps} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';

export type {TextProps} from 'react-native';

/** The app's text: in its own font, and of the same size whatever the phone's text-size setting says. */
export const Text = ({style, ...props}: TextProps & {ref?: Ref<PlatformText>}) => (
  <PlatformText allowFontScaling={false} {...props} style={[styles.text, style]} />
);

const styles = StyleSheet.create({text: {fontFamily: AppConfig.fonts.family}});
