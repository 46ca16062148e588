import {StyleSheet, View} from 'react-native';

import {covered} from './covered';
import type {PileProps} from './PileProps';

/** Items on top of each other, the last one in sight. The covered ones stay and keep their scroll place. */
export const Pile = ({ids, children}: PileProps) => (
  <View style={styles.fill}>
    {ids.map((id, i) => (
      <View key={id} style={i === ids.length - 1 ? styles.fill : covered}>
        {children(id)}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({fill: {flex: 1}});
