import type {KeyboardEvent} from 'react';
import {Pressable, StyleSheet, View, type Insets} from 'react-native';

import {isSecondTap} from '#/platform/secondTap';
import {byPress, type PressAreaProps} from '#/ui-kit/pressAreaProps';

/** As on phones, but browsers know neither ripples nor areas larger than the element: it dims, and a child reaches out. */
export const PressArea = ({
  borderless: _borderless,
  rippleColor: _rippleColor,
  feedback = true,
  hitSlop,
  onPress,
  style,
  children,
  ...props
}: PressAreaProps) => (
  <Pressable
    accessibilityRole="button"
    {...keys}
    {...props}
    onPress={(event) => isSecondTap(event) || onPress?.(event)}
    style={({pressed}) => [byPress(style, pressed), feedback && pressed && styles.pressed]}
  >
    {({pressed}) => (
      <>
        {hitSlop ? <View {...reachMark} style={[styles.reach, outside(hitSlop)]} /> : null}
        {byPress(children, pressed)}
      </>
    )}
  </Pressable>
);

const CHOICES = ['checkbox', 'radio', 'switch', 'tab'];

/** Browsers press buttons by the keyboard; of what has another role, Enter leaves out links and the space bar choices. */
const pressByKey = (event: KeyboardEvent<HTMLElement>) => {
  const {key, target, currentTarget, repeat} = event;
  const role = currentTarget.getAttribute('role') ?? '';
  if (target !== currentTarget || !(key === 'Enter' ? role === 'link' : key === ' ' && CHOICES.includes(role))) return;
  event.preventDefault(); // Else the space bar scrolls the page.
  if (!repeat) currentTarget.click();
};

/** React Native's types leave it out. */
const keys: object = {onKeyDown: pressByKey};

/** So that tests can tell it from what is drawn. */
const reachMark = {dataSet: {reach: true}};

const outside = (slop: number | Insets) => {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? {top: slop, right: slop, bottom: slop, left: slop} : slop;
  return {top: -top, right: -right, bottom: -bottom, left: -left};
};

const styles = StyleSheet.create({
  pressed: {opacity: 0.4},
  reach: {position: 'absolute'},
});
