import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {DateUtils} from '#/core/utils/DateUtils';
import {Icons} from '#/icons/Icons';
import {Text} from '#/ui-kit/Text';

import {useServerOffset} from './useServerOffset';

export type TimeRowProps = {
  /** Dates as the server sends them. They are shown in the phone's time zone. */
  startDate?: string;
  endDate?: string;
  /** A display pattern, or one of the CRM's date codes. */
  dateFormat?: string;
  /** The CRM's time code: "1" adds the time in 12-hour format, "2" in 24-hour format. */
  timeFormat?: string;
  /** In minutes. Only used without an end date, or if that is the start date. */
  duration?: number | string | null;
  showPadding?: boolean;
  /** Show the dates in the colour of errors. */
  isExpiredDate?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The date or period of something, and its duration. */
export const TimeRow = (props: TimeRowProps) => {
  const {startDate, endDate = '', dateFormat = 'L, LT', timeFormat = '', showPadding, isExpiredDate} = props;
  const offset = useServerOffset();
  if (!startDate) return null;

  const isRange = Boolean(endDate) && endDate !== startDate;
  const minutes = Number(props.duration) || 0;
  const format = (date: string) => DateUtils.formatDate(date, dateFormat, timeFormat, offset);
  const lasts = () =>
    isRange
      ? DateUtils.formatBiggestDurationComponent(startDate, endDate)
      : DateUtils.formatDurationFromMinutes(minutes);
  const error = isExpiredDate && {color: AppConfig.colors.error};

  return (
    <View style={[styles.row, showPadding && styles.padding, props.containerStyle]}>
      <Icons.Clock stroke={isExpiredDate ? AppConfig.colors.error : '#919DB5'} />
      <Text style={[styles.text, styles.dates, error]}>
        {isRange ? `${format(startDate)} - ${format(endDate)}` : format(startDate)}
      </Text>
      {(isRange || minutes !== 0) && (
        <View style={styles.duration}>
          <Icons.Duration width={16} height={16} />
          <Text style={styles.text}>{lasts()}</Text>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  padding: {paddingTop: 16},
  text: {fontSize: AppConfig.fonts.listItemDate, color: AppConfig.colors.listItemDate},
  dates: {flex: 1},
  duration: {flexDirection: 'row', alignItems: 'center', gap: 4},
});
