import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils} from '#/core/utils/DateUtils';
import {Icons} from '#/icons/Icons';
import {TitleDay} from '#/ui-kit/dates/TitleDay';
import {useServerOffset} from '#/ui-kit/dates/useServerOffset';
import {useClock} from '#/ui-kit/dates/useToday';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {Selectors} from '../slice';
import type {Event} from '../types';

/** An event in a list. A press opens its page. */
export const EventItem = ({id, componentId}: {id: string; componentId: PageId}) => {
  const event: Partial<Event> = useAppSelector(Selectors.event(id)) ?? {};
  const {title, start_date = '', end_date, event_type_id = ''} = event;
  const type = useAppSelector(({events}) => events.eventTypes[event_type_id]?.label);
  const offset = useServerOffset();
  const isOver = useClock(() => DateUtils.isDateInPast(end_date));
  const time = DateUtils.formatDateFromServer(start_date, 'L, LT', offset);

  return (
    <Touchable
      onPress={() => void NavigationService.pushScreen(componentId, 'events.EventDetails', {passProps: {eventId: id}})}
      accessibilityLabel={[title, type, time].filter(Boolean).join(', ')}
      testID={`EventItem.${id}`}
      style={[styles.row, isOver && styles.over]}
    >
      <TitleDay date={start_date} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.type}>
            {type}
          </Text>
          <Icons.Clock />
          <Text style={styles.time}>{time}</Text>
        </View>
      </View>
    </Touchable>
  );
};

const {colors, fonts} = AppConfig;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 76, paddingHorizontal: 16, paddingVertical: 10},
  over: {opacity: 0.5},
  texts: {flex: 1, gap: 6},
  title: {fontSize: fonts.listItemName, color: colors.title},
  line: {flexDirection: 'row', alignItems: 'center', gap: 6},
  type: {flex: 1, fontSize: fonts.listItemType, color: colors.subtitle},
  time: {fontSize: fonts.listItemDate, color: colors.listItemDate},
});
