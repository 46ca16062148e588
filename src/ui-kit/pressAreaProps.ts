import type {ReactNode, Ref} from 'react';
import type {ColorValue, Insets, PressableProps, StyleProp, View, ViewStyle} from 'react-native';

type ByPress<T> = T | ((pressed: boolean) => T);

/** Browsers don't hear of `accessibilityState`; `aria-checked` and its like reach phones, too. */
type Replaced = 'style' | 'children' | 'hitSlop' | 'android_ripple' | 'accessibilityState';

export type PressAreaProps = Omit<PressableProps, Replaced> & {
  ref?: Ref<View>;
  /** How far the area reaches beyond what is drawn. Small things need it to be 44 points high and wide. */
  hitSlop?: number | Insets;
  /** Android: the ripple may spread beyond the bounds. */
  borderless?: boolean;
  /** Android: in place of the phone's own colour. */
  rippleColor?: ColorValue;
  /** Answer a press with the phone's own ripple or dimming. Off for those that change their look themselves. */
  feedback?: boolean;
  style?: ByPress<StyleProp<ViewStyle>>;
  children?: ByPress<ReactNode>;
};

export const byPress = <T>(value: ByPress<T>, pressed: boolean) =>
  typeof value === 'function' ? (value as (pressed: boolean) => T)(pressed) : value;
