// Loaded for its effect: from the first pressable element on, it ignores the second tap of a double tap.
import '#/platform/secondTap.web';

import type {KeyboardEvent} from 'react';
import {Pressable, StyleSheet, View, type Insets} from 'react-native';

import {byPress, type PressAreaProps} from './pressAreaProps';

/** Browsers have no ripples and no `hitSlop`: the area is dimmed when pressed, and a child element enlarges it. */
export const PressArea = ({
  borderless: _borderless,
  rippleColor: _rippleColor,
  feedback = true,
  hitSlop,
  style,
  children,
  ...props
}: PressAreaProps) => (
  <Pressable
    accessibilityRole="button"
    {...keys}
    {...props}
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

/** Handles the keys that `Pressable` ignores in browsers: Enter on links, and the space bar on choices. */
const pressByKey = (event: KeyboardEvent<HTMLElement>) => {
  const {key, target, currentTarget, repeat} = event;
  const role = currentTarget.getAttribute('role') ?? '';
  if (target !== currentTarget || !(key === 'Enter' ? role === 'link' : key === ' ' && CHOICES.includes(role))) return;
  event.preventDefault(); // Otherwise, the space bar scrolls the page.
  if (!repeat) currentTarget.click();
};

/** `onKeyDown` is missing in React Native's types. */
const keys: object = {onKeyDown: pressByKey};

/** Lets tests distinguish this element from visible ones. */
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
