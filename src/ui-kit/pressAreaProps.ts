import type {ReactNode, Ref} from 'react';
import type {ColorValue, Insets, PressableProps, StyleProp, View, ViewStyle} from 'react-native';

type ByPress<T> = T | ((pressed: boolean) => T);

/** `accessibilityState` has no effect in browsers, while `aria-checked` and the like also work on phones. */
type Replaced = 'style' | 'children' | 'hitSlop' | 'android_ripple' | 'accessibilityState';

export type PressAreaProps = Omit<PressableProps, Replaced> & {
  ref?: Ref<View>;
  /** How far the touch area extends beyond the visible one. Small elements need it to be 44 points high and wide. */
  hitSlop?: number | Insets;
  /** On Android: whether the ripple may extend beyond the area. */
  borderless?: boolean;
  /** On Android: the ripple's colour, instead of the phone's own. */
  rippleColor?: ColorValue;
  /** Show the phone's usual ripple or dimming when pressed. Off for elements that change their own style. */
  feedback?: boolean;
  style?: ByPress<StyleProp<ViewStyle>>;
  children?: ByPress<ReactNode>;
};

export const byPress = <T>(value: ByPress<T>, pressed: boolean) =>
  typeof value === 'function' ? (value as (pressed: boolean) => T)(pressed) : value;
