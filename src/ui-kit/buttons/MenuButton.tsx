/*
 * Turns the general button into a menu row by overriding its alignment, corners and title style. A
 * drawn icon gets the text colour as its stroke unless the caller passes another.
 */
import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {isDrawing} from '#/ui-kit/isDrawing';

import {Button, type ButtonProps} from './Button';

export type MenuButtonProps = Omit<ButtonProps, 'title' | 'titleStyle' | 'iconStyle'> & {
  title: string;
  /**
   * Width and height of the icon's box, 24 by default.
   */
  iconSize?: number;
};

/** A menu entry: an optional icon and a title, aligned to the left. */
export const MenuButton = ({icon, iconSize = 24, style, ...button}: MenuButtonProps) => (
  <Button
    icon={icon}
    stroke={isDrawing(icon) ? colors.primaryText : undefined}
    iconStyle={{width: iconSize, height: iconSize}}
    {...button}
    titleStyle={styles.title}
    style={[styles.button, style]}
  />
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  button: {justifyContent: 'flex-start', borderRadius: 0},
  title: {textAlign: 'left', fontFamily: fonts.family, color: colors.primaryText},
});
