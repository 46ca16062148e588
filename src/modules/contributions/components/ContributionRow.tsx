import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils} from '#/core/utils/DateUtils';
import type {Id} from '#/core/utils/values';
import {ClockText} from '#/ui-kit/dates/ClockText';
import {useServerOffset} from '#/ui-kit/dates/useServerOffset';
import {Text} from '#/ui-kit/Text';

import {Selectors} from '../slice';

export const useReceivedAt = (date?: string) => DateUtils.formatDateFromServer(date, 'L, LT', useServerOffset());

/** A row in the list of one contact's contributions. */
export const ContributionRow = ({id, contactId}: {id: Id; contactId: Id}) => {
  const contribution = useAppSelector(Selectors.contribution(id, contactId));
  const receivedAt = useReceivedAt(contribution?.receive_date);
  return (
    <View style={styles.row} testID={`ContributionRow.${id}`}>
      <View style={styles.line}>
        <Text style={styles.type}>{contribution?.financial_type_name}</Text>
        <ClockText text={receivedAt} />
      </View>
      <View style={styles.line}>
        <Text style={styles.amount}>{contribution?.format_total_amount}</Text>
        <Text style={styles.status}>{contribution?.contribution_status}</Text>
      </View>
    </View>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {gap: 8, paddingVertical: 12, paddingHorizontal: 16},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
  type: {flexShrink: 1, fontSize: fonts.listItemName, color: colors.subtitle},
  amount: {fontSize: 17, color: colors.primaryText},
  status: {flexShrink: 1, fontFamily: fonts.semiBold, fontSize: 13, color: colors.subtitle},
});
