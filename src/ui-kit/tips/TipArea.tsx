import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

import {PressArea} from '#/ui-kit/PressArea';

type TipAreaProps = {onPress: () => void; style?: StyleProp<ViewStyle>; children: ReactNode};

/** The area around a tip, where a tap opens the next one. Screen readers skip it and use the tip's own buttons. */
export const TipArea = (props: TipAreaProps) => (
  <PressArea feedback={false} accessible={false} accessibilityRole={undefined} tabIndex={-1} {...props} />
);
