import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

import {PressArea} from '#/ui-kit/PressArea';

type TipAreaProps = {onPress: () => void; style?: StyleProp<ViewStyle>; children: ReactNode};

/** What stands around a tip: a tap beside the controls goes on. Screen readers have the tip's own buttons for that. */
export const TipArea = (props: TipAreaProps) => (
  <PressArea feedback={false} accessible={false} accessibilityRole={undefined} tabIndex={-1} {...props} />
);
