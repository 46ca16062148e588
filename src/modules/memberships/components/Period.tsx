import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {DateUtils} from '#/core/utils/DateUtils';
import {ClockText} from '#/ui-kit/ClockText';
import {Text} from '#/ui-kit/Text';
import {useServerOffset} from '#/ui-kit/useServerOffset';

import type {Membership} from '../types';

/** Writes a day of the site: short, or with its month's name (`LL`). */
export const useDay = () => {
  const offset = useServerOffset();
  return (day?: string, pattern = 'L') => DateUtils.formatDateFromServer(day, pattern, offset);
};

/** Without a beginning, as while the first payment is awaited, an open end doesn't mean that it is one for life. */
export const endOf = ({start_date: start}: Membership, end: string | undefined) =>
  end || (start ? t('memberships.membershipsScreen.endDateLifetime') : '');

export const usePeriod = (membership: Membership) => {
  const day = useDay();
  const {start_date: start, end_date: end} = membership;
  return start ? `${day(start)} - ${endOf(membership, day(end))}` : '';
};

/** Beside a clock: how long a membership runs, or since when somebody has been a member; and how it stands. */
export const Period = ({text, status}: {text: string; status?: string}) => (
  <View style={styles.line}>
    <View style={styles.text}>{!!text && <ClockText text={text} />}</View>
    {!!status && <Text style={styles.status}>{status}</Text>}
  </View>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  text: {flex: 1},
  status: {fontFamily: fonts.semiBold, fontSize: fonts.listItemDate, color: colors.subtitle},
});
