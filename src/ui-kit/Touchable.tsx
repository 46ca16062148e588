import {useRef} from 'react';
import {View, type GestureResponderEvent} from 'react-native';

import {PressArea} from './PressArea';
import {byPress, type PressAreaProps} from './pressAreaProps';

export type TouchableProps = Omit<PressAreaProps, 'onPress'> & {
  /**
   * Without it, this is a plain view: screen readers read its content, or its label if it has one. For a button or
   * checkbox that is only unavailable at the moment, use `disabled` instead.
   */
  onPress?: (() => void) | null;
  /** Shortest time in milliseconds between two accepted presses; 0 or null accepts every press. */
  nextPressDelay?: number | null;
};

/** A pressable area that ignores a second press right after the first one, as users in a hurry tap twice. */
export const Touchable = ({onPress, nextPressDelay = 500, ...props}: TouchableProps) => {
  const lastPress = useRef(-Infinity);
  if (!onPress) {
    const {accessibilityLabel: name, testID, style, children} = props;
    return (
      <View
        {...(name && {accessible: true, role: 'group', 'aria-label': name})}
        testID={testID}
        style={byPress(style, false)}
      >
        {byPress(children, false)}
      </View>
    );
  }

  const press = (event?: GestureResponderEvent) => {
    // Browsers give presses by keyboard `detail: 0`, and count the clicks of a mouse. Phones have neither field.
    const {pointerType, detail = 1} = (event?.nativeEvent ?? {}) as {pointerType?: string; detail?: number};
    const mayBeSecondTap = detail > (pointerType === 'mouse' ? 1 : 0);
    // Unlike `Date.now()`, this doesn't change with the phone's clock.
    const now = performance.now();
    if (mayBeSecondTap && now - lastPress.current < (nextPressDelay ?? 0)) return;
    lastPress.current = now;
    onPress();
  };

  return <PressArea {...props} onPress={press} />;
};
