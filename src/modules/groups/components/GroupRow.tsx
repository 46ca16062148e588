import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type GroupRowProps = {
  title: string;
  subtitle?: string;
  date?: string;
  onPress?: () => void;
  /** Whether a change to the group is in progress. */
  isBusy?: boolean;
  /** Shown at the end of the row. */
  children: ReactNode;
};

export const GroupRow = ({title, subtitle, date, onPress, isBusy, children}: GroupRowProps) => (
  <View testID="GroupRow" style={[styles.row, isBusy && styles.busy]}>
    <Touchable onPress={onPress} style={styles.texts}>
      <Text style={styles.title} testID="GroupRow.title">
        {title}
      </Text>
      {!!subtitle && (
        <Text numberOfLines={2} style={styles.detail}>
          {subtitle}
        </Text>
      )}
      {!!date && <Text style={styles.detail}>{date}</Text>}
    </Touchable>
    {children}
  </View>
);

const {colors} = AppConfig;
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  busy: {opacity: 0.5},
  texts: {flex: 1, minHeight: 56, justifyContent: 'center', paddingLeft: 16, paddingRight: 8, paddingVertical: 10},
  title: {fontSize: 15, color: colors.primaryText},
  detail: {marginTop: 3, fontSize: 13, color: colors.secondaryText},
});
