import {useRef} from 'react';
import {View} from 'react-native';

import {PressArea} from '#/ui-kit/PressArea';
import {byPress, type PressAreaProps} from '#/ui-kit/pressAreaProps';

export type TouchableProps = Omit<PressAreaProps, 'onPress'> & {
  /**
   * Without it there is nothing to press: screen readers find what it shows, or its name where it has one. What can't be
   * pressed now but remains a button, a checkbox or the like is `disabled` instead.
   */
  onPress?: (() => void) | null;
  /** Shortest time in milliseconds between two accepted presses; 0 or null accepts every press. */
  nextPressDelay?: number | null;
};

/** A pressable area that ignores a press coming right after the last one: hurried fingers tap twice. */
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

  const press = () => {
    // The time since the start, which a change of the phone's clock doesn't move.
    const now = performance.now();
    if (now - lastPress.current < (nextPressDelay ?? 0)) return;
    lastPress.current = now;
    onPress();
  };

  return <PressArea {...props} onPress={press} />;
};
