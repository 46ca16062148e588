import dayjs from 'dayjs';
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import type {PageId} from '#/core/navigation/types';
import {isSet} from '#/core/utils/values';
import {useWindowSize} from '#/platform/device';
import {useClock} from '#/ui-kit/dates/useToday';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import type {EventSession, Speaker, Venue} from '../types';
import {agendaDays, firstShownDay, gridStep, sessionDay} from './agendaDays';
import {AgendaDayView} from './AgendaDayView';
import {venueNow} from './venueClock';

type EventCalendarProps = {
  sessions: EventSession[];
  venues: Venue[];
  speakers: Speaker[];
  onlyFeatured: boolean;
  title: string;
  componentId: PageId;
};

/** The days of an event, and the timetable of the chosen one. */
export const EventCalendar = ({sessions, onlyFeatured, ...common}: EventCalendarProps) => {
  const days = agendaDays(sessions);
  const today = useClock(() => sessionDay({start_time: venueNow()}));
  const [own, choose] = useState<string>();
  const chosen = own ?? firstShownDay(days, today);
  const shown = sessions.filter(
    (session) => sessionDay(session) === chosen && (!onlyFeatured || isSet(session.is_favourite)),
  );
  return (
    <>
      <DayStrip days={days} chosen={chosen} onChoose={choose} />
      <AgendaDayView choice={`${chosen} ${onlyFeatured}`} sessions={shown} gridStep={gridStep(shown)} {...common} />
    </>
  );
};

type DayStripProps = {days: string[]; chosen: string; onChoose: (day: string) => void};

const DayStrip = ({days, chosen, onChoose}: DayStripProps) => {
  const strip = useRef<ScrollView>(null);
  const width = useWindowSize().width / 3;
  /** `before`: how many pixels of the previous day stay visible. */
  const show = (day: string, before: number) =>
    strip.current?.scrollTo({x: days.indexOf(day) * width - before, animated: true});
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() => show(chosen, 130)}
      style={styles.strip}
      role="tablist"
    >
      {days.map((day) => {
        const isChosen = day === chosen;
        return (
          <Touchable
            key={day}
            nextPressDelay={0}
            accessibilityRole="tab"
            aria-selected={isChosen}
            onPress={() => {
              onChoose(day);
              show(day, 125);
            }}
            style={[styles.tab, {width}, isChosen && styles.chosenTab]}
          >
            <Text style={[styles.day, isChosen && styles.chosenDay]}>{nameOf(day)}</Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
};

/** "Mon, 04.05" */
const nameOf = (day: string) => dayjs(day).format('ddd, DD.MM');

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  strip: {flexGrow: 0, flexShrink: 0, borderBottomWidth: 1, borderBottomColor: colors.sectionBorder},
  tab: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  chosenTab: {borderBottomColor: colors.link},
  day: {fontFamily: fonts.semiBold, fontSize: 16, textTransform: 'capitalize', color: colors.disabledText},
  chosenDay: {color: colors.link},
});
