import {useRef} from 'react';

import {PressArea} from '#/ui-kit/PressArea';
import type {PressAreaProps} from '#/ui-kit/pressAreaProps';

export type TouchableProps = Omit<PressAreaProps, 'onPress'> & {
  onPress?: (() => void) | null;
  /** Shortest time in milliseconds between two accepted presses; 0 or null accepts every press. */
  nextPressDelay?: number | null;
};

/** A pressable area that ignores a press coming right after the last one: hurried fingers tap twice. */
export const Touchable = ({onPress, nextPressDelay = 500, ...props}: TouchableProps) => {
  const lastPress = useRef(-Infinity);

  const press = () => {
    // The time since the start, which a change of the phone's clock doesn't move.
    const now = performance.now();
    if (!onPress || now - lastPress.current < (nextPressDelay ?? 0)) return;
    lastPress.current = now;
    onPress();
  };

  return <PressArea {...(onPress ? null : passive)} {...props} onPress={press} />;
};

/** Nothing to press: no button for screen readers and no stop for the Tab key. */
const passive = {accessibilityRole: undefined, tabIndex: -1} as const;
