import {useLayoutEffect, useRef, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {focus} from '#/platform/focus';

import {covered} from './covered';
import type {PageStackProps} from './PageStackProps';

/** Stacks items, with the last one visible. Covered ones stay mounted and keep their scroll position. */
export const PageStack = ({ids, children}: PageStackProps) => (
  <View style={styles.fill}>
    {ids.map((id, i) => (
      <Item key={id} isCovered={i < ids.length - 1}>
        {children(id)}
      </Item>
    ))}
  </View>
);

/** When it is uncovered, the focus returns to where it was, such as to the row that opened the page above. */
const Item = ({isCovered, children}: {isCovered: boolean; children: ReactNode}) => {
  const restoreFocus = useRef<() => void>(null);
  // A layout effect, as browsers then take the focus from hidden elements.
  useLayoutEffect(() => {
    if (isCovered) restoreFocus.current = focus.remember();
    else restoreFocus.current?.();
  }, [isCovered]);
  return <View style={isCovered ? covered : styles.fill}>{children}</View>;
};

const styles = StyleSheet.create({fill: {flex: 1}});
