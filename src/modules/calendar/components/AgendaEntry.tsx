import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {catalogue} from '#/core/i18n/catalogue';
import {DateUtils} from '#/core/utils/DateUtils';
import {Icons, type IconName} from '#/icons/Icons';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import type {CalendarItem} from '../types';

const CALLS: Record<string, IconName> = {1: 'CalendarMeeting', 2: 'CalendarCall'};

const iconOf = ({type, activity_type_id: activityType}: CalendarItem): IconName => {
  if (type === 'case') return 'CalendarTask';
  if (type === 'event') return 'CalendarEvent';
  return CALLS[activityType ?? ''] ?? 'CalendarActivity';
};

/** The day is only repeated if the end is on another one, as small phones have no room for both. */
const periodText = (start: string, end?: string) => {
  // Formatted as usual in each language, but with lower-case "am" and "pm" in American English.
  const time = catalogue.locale === 'en' ? 'h:mm a' : 'LT';
  const from = DateUtils.formatDate(start, `L, ${time}`);
  if (!end || end === start) return from;
  const isSameDay = end.slice(0, 10) === start.slice(0, 10);
  return `${from} - ${DateUtils.formatDate(end, isSameDay ? time : `L, ${time}`)}`;
};

const caseTitleOf = ({case_title: caseTitle, title}: CalendarItem) =>
  caseTitle && caseTitle !== title ? `${caseTitle}:` : '';

const LINE = 20;

/** Known before rendering, so that a long agenda can scroll to any day at once. */
export const entryHeight = (item: CalendarItem) => item.height ?? 2 * PADDING + (caseTitleOf(item) ? 3 : 2) * LINE;

type AgendaEntryProps = {item: CalendarItem; onPress: (item: CalendarItem) => void};

/** An activity or event. A busy slot, whose details the user may not see, can't be opened. */
export const AgendaEntry = ({item, onPress}: AgendaEntryProps) => {
  const {id, start, end, title, color = 'blue'} = item;
  const Icon = Icons[iconOf(item)];
  const caseTitle = caseTitleOf(item);
  const isBusySlot = id === undefined;
  const text = [styles.text, isBusySlot && styles.faded];
  const time = start && periodText(start, end);

  return (
    <Touchable
      onPress={isBusySlot ? undefined : () => onPress(item)}
      testID="AgendaItem"
      style={[styles.entry, {height: entryHeight(item), borderLeftColor: color}, isBusySlot && styles.busy]}
    >
      <View style={styles.line}>
        <Icon width={16} height={16} />
        <Text numberOfLines={1} style={styles.time}>
          {time}
        </Text>
      </View>
      {!!caseTitle && (
        <Text numberOfLines={1} style={text}>
          {caseTitle}
        </Text>
      )}
      <Text numberOfLines={1} style={text} testID="AgendaItem.title">
        {title}
      </Text>
    </Touchable>
  );
};

const PADDING = 8;
const {colors} = AppConfig;

const styles = StyleSheet.create({
  entry: {paddingVertical: PADDING, paddingHorizontal: 10, borderLeftWidth: 2, backgroundColor: '#FEFEFE'},
  busy: {backgroundColor: '#FEFEFE60'},
  line: {height: LINE, flexDirection: 'row', alignItems: 'center', gap: 6},
  time: {flex: 1, fontSize: 13, color: colors.listItemDate},
  text: {height: LINE, lineHeight: LINE, color: colors.primaryText},
  faded: {color: '#35405270'},
});
