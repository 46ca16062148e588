import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {DateUtils} from '#/core/utils/DateUtils';
import {toPlainText} from '#/core/utils/htmlText';
import type {Id} from '#/core/utils/values';
import {TimeRow} from '#/ui-kit/dates/TimeRow';
import {useClock} from '#/ui-kit/dates/useToday';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {RowArrow} from '#/ui-kit/rows/RowArrow';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import type {CaseActivity} from '../types';

type TimelineProps = {activities: CaseActivity[]; onPress: (activityId: Id) => void};

/** The past and planned activities of a case, along a vertical line. */
export const Timeline = ({activities, onPress}: TimelineProps) =>
  activities.map((activity) => (
    <View key={activity.id} style={styles.event}>
      <View style={styles.line} />
      <View style={styles.circle}>
        <View style={styles.dot} />
      </View>
      <ActivityOnLine activity={activity} onPress={() => onPress(activity.id)} />
    </View>
  ));

const ActivityOnLine = ({activity, onPress}: {activity: CaseActivity; onPress: () => void}) => {
  const {activity_date_time: date, details, short_description: description, 'status_id.label': status} = activity;
  const isOverdue = useClock(() => status === 'Scheduled' && DateUtils.isDateInPast(date));
  return (
    <View style={styles.activity}>
      <Touchable onPress={onPress} style={styles.texts} testID={`Timeline.${activity.id}`}>
        <View style={styles.row}>
          <TimeRow startDate={date} isExpiredDate={isOverdue} containerStyle={styles.time} />
          <RowArrow />
        </View>
        <Text style={styles.subject}>{activity.subject || 'Activity title'}</Text>
        {!!details && !!description && (
          <Text numberOfLines={3} style={styles.description}>
            {toPlainText(description)}
          </Text>
        )}
        <View style={styles.row}>
          <Text style={[styles.small, styles.type]}>{activity['activity_type_id.label']}</Text>
          <Text style={[styles.small, styles.status, isOverdue && styles.overdue]}>{status}</Text>
        </View>
      </Touchable>
      <ListItemSeparator kind="long" />
    </View>
  );
};

const CIRCLE = 26;
const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  event: {flexDirection: 'row', paddingLeft: 16},
  line: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 16 + CIRCLE / 2 - 1,
    width: 2,
    backgroundColor: colors.listItemSeparator,
  },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    marginTop: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: '#ffffff',
  },
  dot: {width: CIRCLE / 2, height: CIRCLE / 2, borderRadius: CIRCLE / 4, backgroundColor: colors.main},
  activity: {flex: 1},
  texts: {gap: 4, paddingVertical: 12, paddingLeft: 8, paddingRight: 16},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  time: {flex: 1},
  subject: {fontSize: fonts.listItemName, color: colors.title},
  description: {fontSize: fonts.listItemSubTitle, color: colors.subtitle},
  small: {fontSize: fonts.listItemType, color: colors.listItemType},
  type: {flex: 1},
  // Leaves room for the type, which has no width of its own.
  status: {maxWidth: '50%', textAlign: 'right'},
  overdue: {color: colors.error},
});
