import type {ColorValue} from 'react-native';

import {Text} from '#/ui-kit/Text';

/** By the priority's name. Sites may have others, which have no colour. */
const COLOURS: Record<string, ColorValue | undefined> = {Normal: '#007AFF', Low: '#11B556', Urgent: '#D50000'};

export const hasColour = (priorityName = '') => COLOURS[priorityName] !== undefined;

export const PriorityDot = ({name = '', testID}: {name?: string; testID?: string}) => (
  // Its colour says nothing to a screen reader.
  <Text style={{color: COLOURS[name]}} aria-hidden testID={testID}>
    ●
  </Text>
);
