import type {PropsWithChildren} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Icons} from '#/icons/Icons';

/** Date fields side by side, after a calendar icon. */
export const DateFieldRow = ({children}: PropsWithChildren) => (
  <View style={styles.row}>
    <View style={styles.icon}>
      <Icons.CalendarPicker width={24} height={24} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {flexGrow: 1, flexDirection: 'row', alignItems: 'flex-end', gap: 15, marginVertical: 8},
  icon: {width: 24, height: 24, marginBottom: 4},
});

/** The `inputStyle` of these fields. */
export const {dateText} = StyleSheet.create({
  dateText: {fontFamily: AppConfig.fonts.family, fontSize: 16, color: AppConfig.colors.primaryText},
});
