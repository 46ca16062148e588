import {Pressable} from 'react-native';

import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {isSecondTap} from '#/platform/secondTap';

import {byPress, type PressAreaProps} from './pressAreaProps';

/** The base of everything that can be pressed: a button for screen readers, with the phone's usual feedback. */
export const PressArea = ({
  borderless = false,
  rippleColor,
  feedback = true,
  onPress,
  style,
  children,
  ...props
}: PressAreaProps) => (
  <Pressable
    accessibilityRole="button"
    android_ripple={feedback ? {borderless, color: rippleColor} : undefined}
    {...props}
    onPress={(event) => isSecondTap(event) || onPress?.(event)}
    style={({pressed}) => [byPress(style, pressed), feedback && pressed && DeviceMetrics.isIOS && {opacity: 0.4}]}
  >
    {({pressed}) => byPress(children, pressed)}
  </Pressable>
);
