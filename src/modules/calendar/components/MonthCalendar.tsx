import dayjs from 'dayjs';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t, tList} from '#/core/i18n/t';
import {DateUtils} from '#/core/utils/DateUtils';
import {Icons} from '#/icons/Icons';
import {GlidingView} from '#/ui-kit/Gliding';
import {ImageButton} from '#/ui-kit/ImageButton';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {monthWeeks, shiftDay} from '../monthWeeks';
import {useSwipe} from './useSwipe';

type MonthCalendarProps = {
  /** `YYYY-MM-DD`, as all days here. */
  selected: string;
  /** The colours of a day's dots. */
  dots: Record<string, string[]>;
  onSelect: (day: string) => void;
  /** The whole month, or only the selected day's week. */
  isOpen: boolean;
  onToggle: () => void;
  /** Days beyond these can't be reached. */
  first: string;
  last: string;
};

/** The month with a dot for each kind of entry; folded up it is one week. Swiping and the arrows lead on. */
export const MonthCalendar = ({selected, dots, onSelect, isOpen, onToggle, first, last}: MonthCalendarProps) => {
  const firstDayOfWeek = DateUtils.getFirstDayOfWeek();
  const weeks = monthWeeks(selected, firstDayOfWeek);
  const week = weeks.findIndex((days) => days.includes(selected));
  const today = dayjs().format('YYYY-MM-DD');
  const month = selected.slice(0, 7);
  const title = `${tList('calendar.languageConfiguration.monthNames')[Number(month.slice(5)) - 1]} ${month.slice(0, 4)}`;

  const leaf = (direction: 1 | -1) => {
    const next = isOpen ? shiftDay(selected, direction, 'month') : shiftDay(selected, 7 * direction, 'day');
    if (next >= first && next <= last) onSelect(next);
  };
  const swipe = useSwipe((direction) => leaf(direction === 'left' ? 1 : -1));

  return (
    <View style={styles.calendar} testID="calendar.month">
      <View style={styles.header}>
        <Arrow isBack onPress={() => leaf(-1)} />
        <Text style={styles.title} accessibilityRole="header" testID="calendar.monthTitle">
          {title}
        </Text>
        <Arrow onPress={() => leaf(1)} />
      </View>
      <View style={styles.week} accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
        {tList('calendar.languageConfiguration.dayNamesShort').map((_, i, names) => (
          <Text key={i} numberOfLines={1} style={styles.weekday}>
            {names[(i + firstDayOfWeek) % 7].trim()}
          </Text>
        ))}
      </View>
      <GlidingView
        to={{height: (isOpen ? weeks.length : 1) * CELL_HEIGHT}}
        duration={200}
        style={styles.weeks}
        {...swipe}
      >
        <GlidingView to={{marginTop: isOpen ? 0 : -week * CELL_HEIGHT}} duration={200}>
          {weeks.map((days, i) => (
            <View key={days[0]} style={styles.week}>
              {days.map((day) => (
                <Day
                  key={day}
                  day={day}
                  isSelected={day === selected}
                  isToday={day === today}
                  isOther={!day.startsWith(month)}
                  // What is folded away is no aim for a keyboard or a screen reader.
                  onPress={isOpen || i === week ? () => onSelect(day) : undefined}
                  dots={dots[day]}
                />
              ))}
            </View>
          ))}
        </GlidingView>
      </GlidingView>
      <Touchable
        onPress={onToggle}
        accessibilityLabel={t('calendar.title')}
        accessibilityState={{expanded: isOpen}}
        testID="calendar.knob"
        style={styles.knobArea}
      >
        <View style={styles.knob} />
      </Touchable>
    </View>
  );
};

const Arrow = ({isBack = false, onPress}: {isBack?: boolean; onPress: () => void}) => (
  <ImageButton
    source={Icons.ArrowRight}
    onPress={onPress}
    // Whoever looks for a month far away taps quickly.
    nextPressDelay={0}
    hitSlop={0}
    accessibilityLabel={t(isBack ? 'common.back' : 'petitions.petition.next')}
    testID={isBack ? 'calendar.previous' : 'calendar.next'}
    style={[styles.arrow, isBack && styles.backwards]}
  />
);

type DayProps = {
  day: string;
  isSelected: boolean;
  isToday: boolean;
  isOther: boolean;
  dots?: string[];
  onPress?: () => void;
};

const Day = ({day, isSelected, isToday, isOther, dots, onPress}: DayProps) => (
  <Touchable
    onPress={onPress}
    nextPressDelay={0}
    accessibilityLabel={DateUtils.formatDate(day, 'LL')}
    accessibilityState={{selected: isSelected}}
    testID={`calendar.day.${day}`}
    style={styles.day}
  >
    <View style={[styles.number, isSelected && styles.selected]}>
      <Text style={[styles.digits, isOther && styles.other, isToday && styles.today, isSelected && styles.onSelected]}>
        {Number(day.slice(8))}
      </Text>
    </View>
    <View style={styles.dots}>
      {dots?.map((color) => (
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
    // A browser would else take a swipe for itself.
    ...({touchAction: 'pan-y'} as object),
  },
  day: {flex: 1, height: CELL_HEIGHT, alignItems: 'center', paddingTop: 4},
  number: {width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center'},
  selected: {backgroundColor: colors.main},
  digits: {fontSize: 16, color: colors.primaryText},
  other: {color: colors.disabledText},
  today: {fontFamily: fonts.semiBold, color: colors.link},
  onSelected: {color: colors.whiteText},
  dots: {flexDirection: 'row', height: 5, gap: 2, marginTop: 1},
  dot: {width: 5, height: 5, borderRadius: 2.5},
  knobArea: {height: 24, alignItems: 'center', justifyContent: 'center'},
  knob: {width: 40, height: 6, borderRadius: 3, backgroundColor: colors.topTabLine},
});
