import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {DateUtils} from '#/core/utils/DateUtils';
import {ClockText} from '#/ui-kit/dates/ClockText';
import {useServerOffset} from '#/ui-kit/dates/useServerOffset';
import {Text} from '#/ui-kit/Text';

import type {Membership} from '../types';

/** Returns a function that formats a day of the site: short, or with the month's name (`LL`). */
export const useDay = () => {
  const offset = useServerOffset();
  return (day?: string, pattern = 'L') => DateUtils.formatDateFromServer(day, pattern, offset);
};

/** Without an end it is a lifetime membership, unless the start is missing, too: then the first payment is pending. */
export const endOf = ({start_date: start}: Membership, end: string | undefined) =>
  end || (start ? t('memberships.membershipsScreen.endDateLifetime') : '');

export const usePeriod = (membership: Membership) => {
  const day = useDay();
  const {start_date: start, end_date: end} = membership;
  return start ? `${day(start)} - ${endOf(membership, day(end))}` : '';
};

/** A membership's period or join date, with a clock icon, and its status. */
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
  // Leaves room for the period, which has no width of its own.
  status: {
    maxWidth: '50%',
    textAlign: 'right',
    fontFamily: fonts.semiBold,
    fontSize: fonts.listItemDate,
    color: colors.subtitle,
  },
});
