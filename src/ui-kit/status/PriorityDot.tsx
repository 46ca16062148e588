import type {ColorValue} from 'react-native';

import {Text} from '#/ui-kit/Text';

/** By the priority's name. A site may have other priorities, which have no colour. */
const COLOURS: Record<string, ColorValue | undefined> = {Normal: '#007AFF', Low: '#11B556', Urgent: '#D50000'};

export const hasColour = (priorityName = '') => COLOURS[priorityName] !== undefined;

type PriorityDotProps = {
  name?: string;
  /** The meaning of the colour for screen readers. Not needed if it is also shown as text. */
  label?: string;
  testID?: string;
};

export const PriorityDot = ({name = '', label, testID}: PriorityDotProps) => (
  <Text
    style={{color: COLOURS[name]}}
    {...(label ? {role: 'img', 'aria-label': label} : {'aria-hidden': true})}
    testID={testID}
  >
    ●
  </Text>
);
