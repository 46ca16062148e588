import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {DateUtils} from '#/core/utils/DateUtils';
import {useServerOffset} from '#/ui-kit/dates/useServerOffset';
import {RowArrow} from '#/ui-kit/rows/RowArrow';
import {hasColour, PriorityDot} from '#/ui-kit/status/PriorityDot';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import type {Activity} from '../types';

type ActivityItemProps = {item: Activity; onPress: (item: Activity) => void};

/** An activity in a list. */
export const ActivityItem = ({item, onPress}: ActivityItemProps) => {
  const offset = useServerOffset();
  const priority = item['priority_id.name'];
  const date = DateUtils.formatDateFromServer(item.activity_date_time, 'L, LT', offset);
  const status = item.status || item['status_id.label'];

  return (
    <Touchable onPress={() => onPress(item)} style={styles.row} testID={`ActivityItem.${item.id}`}>
      <View style={styles.line}>
        {hasColour(priority) && (
          <PriorityDot
            name={priority}
            label={`${t('cases.details.priority')}: ${item['priority_id.label'] ?? priority}`}
            testID="ActivityItem.priorityDot"
          />
        )}
        <Text numberOfLines={1} style={[styles.small, styles.type]} testID="ActivityItem.type">
          {item['activity_type_id.label']}
        </Text>
        {!!date && (
          <Text style={styles.date} testID="ActivityItem.date_time">
            {date}
          </Text>
        )}
        <RowArrow />
      </View>
      <Text numberOfLines={3} style={styles.subject} testID="ActivityItem.name">
        {item.subject}
      </Text>
      <Text style={[styles.small, styles.status]} testID="ActivityItem.status">
        {status}
      </Text>
    </Touchable>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {padding: 16},
  line: {flexDirection: 'row', alignItems: 'center', gap: 6},
  small: {fontSize: fonts.listItemType, color: colors.listItemType},
  type: {flex: 1},
  date: {fontSize: fonts.listItemDate, color: colors.listItemDate},
  subject: {marginVertical: 4, fontSize: fonts.listItemName, color: colors.title},
  status: {textAlign: 'right'},
});
