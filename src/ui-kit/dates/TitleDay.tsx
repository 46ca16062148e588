import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {DateUtils} from '#/core/utils/DateUtils';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {Text} from '#/ui-kit/Text';

import {useServerOffset} from './useServerOffset';

type TitleDayProps = {
  /** A date as the server sends it. */
  date: string;
  /** Whether the date is already in the phone's time zone. */
  formatDateWithoutServerOffset?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Day and month like a leaf of a calendar. */
export const TitleDay = ({date, formatDateWithoutServerOffset = false, style}: TitleDayProps) => {
  const offset = useServerOffset();
  const format = (pattern: string) =>
    formatDateWithoutServerOffset
      ? DateUtils.formatDate(date, pattern)
      : DateUtils.formatDateFromServer(date, pattern, offset);
  return (
    <View style={[styles.leaf, style]}>
      <Text style={styles.day}>{format('DD')}</Text>
      <Text style={styles.month}>{format('MMM')}</Text>
    </View>
  );
};

const {colors, fonts} = AppConfig;

const styles = StyleSheet.create({
  leaf: {marginRight: 16},
  day: {
    fontFamily: DeviceMetrics.isIOS ? fonts.light : fonts.family,
    fontSize: 28,
    lineHeight: 36,
    textAlign: 'center',
    color: colors.dateMonth,
  },
  month: {fontSize: 13, textAlign: 'center', color: colors.dateWeek},
});
