import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t, tList} from '#/core/i18n/t';
import {Covered} from '#/core/navigation/Covered';
import {DateUtils} from '#/core/utils/DateUtils';
import {Icons} from '#/icons/Icons';
import {TransitionView} from '#/ui-kit/animation/Transition';
import {ImageButton} from '#/ui-kit/buttons/ImageButton';
import {useToday} from '#/ui-kit/dates/useToday';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {FILTER_KEYS} from '../calendarDays';
import {monthWeeks, shiftDay} from '../monthWeeks';
import type {CalendarDays, CalendarItem} from '../types';
import {useSwipe} from './useSwipe';

type MonthCalendarProps = {
  /** `YYYY-MM-DD`, like all days here. */
  selected: string;
  entries: CalendarDays;
  onSelect: (day: string) => void;
  /** Whether the whole month is shown, or only the selected day's week. */
  isOpen: boolean;
  onToggle: () => void;
  /** The days that can be selected. */
  first: string;
  last: string;
};

/** The month, or one week when folded, with dots in the colours of the entries. Swipes and arrows change it. */
export const MonthCalendar = (props: MonthCalendarProps) => {
  const {selected, entries, onSelect, isOpen, onToggle, first, last} = props;
  const firstDayOfWeek = DateUtils.getFirstDayOfWeek();
  const weeks = monthWeeks(selected, firstDayOfWeek);
  const week = weeks.findIndex((days) => days.includes(selected));
  const today = useToday();
  const month = selected.slice(0, 7);

  const neighbour = (direction: 1 | -1) =>
    isOpen ? shiftDay(selected, direction, 'month') : shiftDay(selected, 7 * direction, 'day');
  const select = (day: string) => {
    if (day >= first && day <= last) onSelect(day);
  };
  const browse = (direction: 1 | -1) => select(neighbour(direction));
  const nameOfNeighbour = (direction: 1 | -1) =>
    isOpen ? monthName(neighbour(direction)) : DateUtils.formatDate(neighbour(direction), 'LL');
  const swipe = useSwipe((direction) => browse(direction === 'left' ? 1 : -1));

  return (
    <View style={styles.calendar} testID="calendar.month">
      <View style={styles.header}>
        <Arrow isBack aim={nameOfNeighbour(-1)} onPress={() => browse(-1)} />
        <Text style={styles.title} accessibilityRole="header" testID="calendar.monthTitle">
          {monthName(selected)}
        </Text>
        <Arrow aim={nameOfNeighbour(1)} onPress={() => browse(1)} />
      </View>
      <View style={styles.week} aria-hidden>
        {tList('calendar.languageConfiguration.dayNamesShort').map((_, i, names) => (
          <Text key={i} numberOfLines={1} style={styles.weekday}>
            {names[(i + firstDayOfWeek) % 7].trim()}
          </Text>
        ))}
      </View>
      <TransitionView
        to={{height: (isOpen ? weeks.length : 1) * CELL_HEIGHT}}
        duration={200}
        style={styles.weeks}
        role="radiogroup"
        {...swipe}
      >
        <TransitionView to={{marginTop: isOpen ? 0 : -week * CELL_HEIGHT}} duration={200}>
          {weeks.map((days, i) => (
            // Hides the folded weeks from keyboards and screen readers.
            <Covered key={days[0]} isCovered={!isOpen && i !== week} style={styles.week}>
              {days.map((day) => (
                <Day
                  key={day}
                  day={day}
                  isSelected={day === selected}
                  isToday={day === today}
                  isOther={!day.startsWith(month)}
                  onSelect={select}
                  entries={entries[day]}
                />
              ))}
            </Covered>
          ))}
        </TransitionView>
      </TransitionView>
      <Touchable
        onPress={onToggle}
        accessibilityLabel={t('calendar.title')}
        aria-expanded={isOpen}
        testID="calendar.knob"
        style={styles.knobArea}
      >
        <View style={styles.knob} />
      </Touchable>
    </View>
  );
};

/** "June 2026" */
const monthName = (day: string) =>
  `${tList('calendar.languageConfiguration.monthNames')[Number(day.slice(5, 7)) - 1]} ${day.slice(0, 4)}`;

/** `aim` is the month or day that it leads to. */
const Arrow = ({isBack = false, aim, onPress}: {isBack?: boolean; aim: string; onPress: () => void}) => (
  <ImageButton
    source={Icons.ArrowRight}
    onPress={onPress}
    // Allows quick taps, to reach months far away.
    nextPressDelay={0}
    hitSlop={0}
    accessibilityLabel={`${t(isBack ? 'common.back' : 'petitions.petition.next')}: ${aim}`}
    testID={isBack ? 'calendar.previous' : 'calendar.next'}
    style={[styles.arrow, isBack && styles.backwards]}
  />
);

type DayProps = {
  day: string;
  isSelected: boolean;
  isToday: boolean;
  isOther: boolean;
  entries?: CalendarItem[];
  onSelect: (day: string) => void;
};

/** The day and the kinds of its entries, for screen readers, such as "Friday, January 1, 2027, Events". */
const describeDay = (day: string, entries: CalendarItem[]) => {
  const kinds = new Set(entries.map(({type}) => t(`calendar.filter.${FILTER_KEYS[type]}`)));
  return [DateUtils.formatDate(day, 'dddd, LL'), ...kinds].join(', ');
};

const Day = ({day, isSelected, isToday, isOther, entries = [], onSelect}: DayProps) => (
  <Touchable
    onPress={() => onSelect(day)}
    nextPressDelay={0}
    accessibilityRole="radio"
    accessibilityLabel={describeDay(day, entries)}
    aria-checked={isSelected}
    testID={`calendar.day.${day}`}
    style={styles.day}
  >
    <View style={[styles.number, isSelected && styles.selected]}>
      <Text style={[styles.digits, isOther && styles.other, isToday && styles.today, isSelected && styles.onSelected]}>
        {Number(day.slice(8))}
      </Text>
    </View>
    <View style={styles.dots}>
      {[...new Set(entries.map(({color = 'blue'}) => color))].map((color) => (
        <View key={color} style={[styles.dot, {backgroundColor: color}]} />
      ))}
    </View>
  </Touchable>
);

const CELL_HEIGHT = 44;
const {colors, fonts} = AppConfig;

const styles = StyleSheet.create({
  calendar: {backgroundColor: colors.background, borderBottomWidth: 1, borderBottomColor: colors.listItemSeparator},
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {fontSize: fonts.regular, color: colors.title},
  arrow: {width: 48, height: 44, alignItems: 'center', justifyContent: 'center'},
  backwards: {transform: [{rotate: '180deg'}]},
  week: {flexDirection: 'row', paddingHorizontal: 8},
  weekday: {flex: 1, textAlign: 'center', fontSize: 12, color: colors.dateWeek},
  weeks: {
    overflow: 'hidden',
    // Otherwise browsers handle horizontal swipes themselves.
    ...({touchAction: 'pan-y'} as object),
  },
  day: {flex: 1, height: CELL_HEIGHT, alignItems: 'center', paddingTop: 3},
  number: {width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center'},
  selected: {backgroundColor: colors.main},
  digits: {fontSize: 16, color: colors.primaryText},
  other: {color: colors.disabledText},
  today: {fontFamily: fonts.semiBold, color: colors.link},
  onSelected: {color: colors.whiteText},
  dots: {flexDirection: 'row', height: 5, gap: 2, marginTop: 4},
  dot: {width: 5, height: 5, borderRadius: 2.5},
  knobArea: {height: 44, alignItems: 'center', justifyContent: 'center'},
  knob: {width: 40, height: 6, borderRadius: 3, backgroundColor: colors.topTabLine},
});
