import {useLayoutEffect, useRef, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {focus} from '#/platform/focus';

import {covered} from './covered';
import type {PileProps} from './PileProps';

/** Items on top of each other, the last one in sight. The covered ones stay and keep their scroll place. */
export const Pile = ({ids, children}: PileProps) => (
  <View style={styles.fill}>
    {ids.map((id, i) => (
      <Item key={id} isCovered={i < ids.length - 1}>
        {children(id)}
      </Item>
    ))}
  </View>
);

/** Whoever comes back to it goes on where they were: at the row that led away. */
const Item = ({isCovered, children}: {isCovered: boolean; children: ReactNode}) => {
  const giveFocusBack = useRef<() => void>(null);
  // Before the browser takes the focus from what can't be seen.
  useLayoutEffect(() => {
    if (isCovered) giveFocusBack.current = focus.remember();
    else giveFocusBack.current?.();
  }, [isCovered]);
  return <View style={isCovered ? covered : styles.fill}>{children}</View>;
};

const styles = StyleSheet.create({fill: {flex: 1}});
