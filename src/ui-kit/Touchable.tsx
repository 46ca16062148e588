import {useRef} from 'react';
import {View} from 'react-native';

import {PressArea} from '#/ui-kit/PressArea';
import {byPress, type PressAreaProps} from '#/ui-kit/pressAreaProps';

export type TouchableProps = Omit<PressAreaProps, 'onPress'> & {
  /** Without it there is nothing to press: fingers, keyboards and screen readers find just what it shows. */
  onPress?: (() => void) | null;
  /** Shortest time in milliseconds between two accepted presses; 0 or null accepts every press. */
  nextPressDelay?: number | null;
};

/** A pressable area that ignores a press coming right after the last one: hurried fingers tap twice. */
export const Touchable = ({onPress, nextPressDelay = 500, ...props}: TouchableProps) => {
  const lastPress = useRef(-Infinity);
  if (!onPress) {
    return (
      <View testID={props.testID} style={byPress(props.style, false)}>
        {byPress(props.children, false)}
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
