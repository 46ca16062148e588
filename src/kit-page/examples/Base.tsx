/*
 * Lists examples of the basic building blocks: text, a touchable area, containers and a separator.
 * Those that react to a press keep their own state and print or apply it, so that the effect can
 * be seen on the page.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {Button} from '#/ui-kit/buttons/Button';
import {Container} from '#/ui-kit/Container';
import {LiteralSeperator} from '#/ui-kit/lists/LiteralSeperator';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';
import {withOnPressWithId} from '#/ui-kit/withOnPressWithId';

import type {Example} from '../Example';
import {samples} from '../samples';

/**
 * Wrapped once, outside any render, since a new component type on each render would make React
 * remount the button.
 */
const ButtonWithId = withOnPressWithId(Button);

export const examples: Example[] = [
  {name: 'Text', Component: () => <Text>{samples.longText}</Text>},
  {name: 'Text, one line', Component: () => <Text numberOfLines={1}>{samples.longText}</Text>},
  {
    name: 'Touchable counts at most two presses a second',
    // The number shows the presses that got through, not the taps made.
    Component: () => {
      const [presses, setPresses] = useState(0);
      return (
        <Touchable testID="kit.touchable" onPress={() => setPresses(presses + 1)} style={{padding: 16}}>
          <Text>{`${presses}`}</Text>
        </Touchable>
      );
    },
  },
  {
    name: 'withOnPressWithId',
    Component: () => {
      // Undefined until the first press, which leaves the title at "id: ". The setter is the press
      // handler itself, so the title then shows the value it was handed.
      const [pressed, setPressed] = useState<number>();
      return <ButtonWithId id={7} title={`id: ${pressed ?? ''}`} onPress={setPressed} />;
    },
  },
  {
    name: 'Container, centred',
    height: 120,
    Component: () => (
      <Container centerVertical>
        <Text>{samples.ukrainian}</Text>
      </Container>
    ),
  },
  {
    name: 'Container, clear of the notch',
    height: 120,
    Component: () => (
      <Container safeArea upperPart={0.05}>
        <Text>{samples.ukrainian}</Text>
      </Container>
    ),
  },
  {
    name: 'Container that keeps its height',
    Component: () => {
      // A press halves the outer view from 120 to 60, as an opening keyboard would take room from
      // a screen. Nothing sets it back, so only a fresh mount repeats the change.
      const [room, setRoom] = useState(120);
      return (
        <View style={{height: room}}>
          <Container preventHeightChange testID="kit.container">
            <Button title="Open the keyboard" onPress={() => setRoom(60)} />
          </Container>
        </View>
      );
    },
  },
  {name: 'LiteralSeperator', Component: () => <LiteralSeperator>{samples.ukrainian}</LiteralSeperator>},
];
