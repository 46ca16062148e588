/*
 * Builds the general button from a touchable row: an icon, a title and any extra content, each
 * left out if not given. Props that it doesn't use itself go straight to the touchable, so press
 * handlers and accessibility settings need no code here. The icon part decides between a drawn
 * component and an image source, and the same `disabled` value dims the row and reaches a drawn
 * icon.
 */
import type {ReactNode} from 'react';
import {
  Image,
  StyleSheet,
  View,
  type ColorValue,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {isDrawing} from '#/ui-kit/isDrawing';
import {Text} from '#/ui-kit/Text';
import {Touchable, type TouchableProps} from '#/ui-kit/Touchable';
import type {PictureSource} from '#/ui-kit/WebImage';

export type ButtonProps = Omit<TouchableProps, 'children' | 'style'> & {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Shown before the title. A drawn icon gets `stroke` and `disabled` as props. */
  icon?: PictureSource;
  /**
   * Applied to the box around the icon after the default 24 by 24, so it can change the size.
   */
  iconStyle?: StyleProp<ViewStyle>;
  /**
   * Only reaches drawn icons; an image keeps its own colours.
   */
  stroke?: ColorValue;
  /** Shown after the title. */
  additionalTitle?: ReactNode;
  /** Filled, for the main action of a screen. */
  primary?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * In each style list, later entries win: the caller's `style` can override the primary and
 * disabled looks.
 */
export const Button = ({
  title,
  titleStyle,
  icon,
  iconStyle,
  stroke,
  additionalTitle,
  primary,
  disabled,
  style,
  ...touch
}: ButtonProps) => (
  <Touchable
    {...touch}
    disabled={disabled}
    style={[styles.button, primary && styles.primary, disabled && styles.disabled, style]}
  >
    {icon ? <ButtonIcon icon={icon} style={iconStyle} stroke={stroke} disabled={disabled} /> : null}
    {title ? <Text style={[styles.title, primary && styles.primaryTitle, titleStyle]}>{title}</Text> : null}
    {additionalTitle}
  </Touchable>
);

type ButtonIconProps = {
  icon: PictureSource;
  style: StyleProp<ViewStyle>;
  stroke?: ColorValue;
  disabled?: boolean | null;
};

/**
 * The capital in `Icon` lets JSX render it as a component. `stroke` is left out when unset, so
 * that an explicit undefined isn't passed to the drawing, and a null `disabled` becomes false.
 */
const ButtonIcon = ({icon: Icon, style, stroke, disabled}: ButtonIconProps) => (
  <View style={[styles.icon, style]}>
    {isDrawing(Icon) ? (
      <Icon {...(stroke ? {stroke} : null)} disabled={disabled ?? false} />
    ) : (
      <Image source={Icon as ImageSourcePropType} resizeMode="contain" style={styles.image} />
    )}
  </View>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    paddingHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
  },
  primary: {backgroundColor: colors.primaryButtonBackground},
  disabled: {opacity: 0.7},
  title: {flexShrink: 1, textAlign: 'center', fontSize: fonts.regular, color: colors.secondaryButtonColor},
  primaryTitle: {fontFamily: fonts.semiBold, color: colors.primaryButtonColor},
  // Most icons are 28 wide, with an empty margin of 4 on every side.
  icon: {width: 24, height: 24, marginRight: 8, alignItems: 'center', justifyContent: 'center'},
  image: {width: '100%', height: '100%'},
});
