import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {DateUtils} from '#/core/utils/DateUtils';
import {useServerOffset} from '#/ui-kit/dates/useServerOffset';
import {RowArrow} from '#/ui-kit/rows/RowArrow';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import type {Case} from '../types';

type CaseItemProps = {item: Case; onPress: (item: Case) => void};

/** One of the user's cases in a list. */
export const CaseItem = ({item, onPress}: CaseItemProps) => {
  const offset = useServerOffset();
  return (
    <Touchable onPress={() => onPress(item)} style={styles.row} testID={`CaseItem.${item.id}`}>
      <View style={styles.line}>
        <Text numberOfLines={3} style={styles.subject}>
          {item.subject}
        </Text>
        <RowArrow />
      </View>
      <View style={styles.line}>
        <Text style={styles.date}>{DateUtils.formatDateFromServer(item.start_date, 'L', offset)}</Text>
        <Text style={styles.status}>{item['status_id.label']}</Text>
      </View>
    </Touchable>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {gap: 8, paddingVertical: 12, paddingHorizontal: 16},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  subject: {flex: 1, fontSize: fonts.listItemName, color: colors.title},
  date: {fontSize: fonts.listItemDate, color: colors.listItemDate},
  status: {flexShrink: 1, textAlign: 'right', fontSize: fonts.listItemDate, color: colors.listItemDate},
});
