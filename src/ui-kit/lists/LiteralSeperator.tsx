import type {PropsWithChildren} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Text} from '#/ui-kit/Text';

/** A word between two rules, such as "or" between two ways to log in. */
export const LiteralSeperator = ({children}: PropsWithChildren) => (
  <View style={styles.row}>
    <View style={styles.rule} />
    <Text style={styles.text}>{children}</Text>
    <View style={styles.rule} />
  </View>
);

const styles = StyleSheet.create({
  row: {minHeight: 48, flexDirection: 'row', alignItems: 'center', opacity: 0.5},
  rule: {flex: 1, height: 1, backgroundColor: AppConfig.colors.primaryText},
  text: {marginHorizontal: 16, fontSize: 15, color: AppConfig.colors.primaryText},
});
