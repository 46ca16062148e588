import dayjs from 'dayjs';
import {Fragment, memo, useEffect, useEffectEvent, useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import type {PageId} from '#/core/navigation/types';
import {useWindowSize} from '#/platform/device';
import {useClock} from '#/ui-kit/dates/useToday';
import {Text} from '#/ui-kit/Text';

import type {EventSession, Speaker, Venue} from '../types';
import {columnWidth, venueColumns, type VenueColumn} from './agendaDays';
import {packSessions} from './packSessions';
import {SessionBlock} from './SessionBlock';
import {venueNow} from './venueClock';

type AgendaDayViewProps = {
  /** Changes with the day and the filter, which starts the view again from the beginning. */
  choice: string;
  /** The sessions of one day. */
  sessions: EventSession[];
  venues: Venue[];
  speakers: Speaker[];
  /** Factor by which the hours are stretched. */
  gridStep: number;
  /** The event's title. */
  title: string;
  componentId: PageId;
};

/** A day as a timetable: hours from top to bottom, a column for each venue. */
export const AgendaDayView = ({
  choice,
  sessions,
  venues,
  speakers,
  gridStep,
  title,
  componentId,
}: AgendaDayViewProps) => {
  const {width} = useWindowSize();
  const room = width - HOURS_WIDTH;
  const hourHeight = AppConfig.events.agendaItemHeight;
  const columns = venueColumns(sessions, venues);
  const venueWidth = columnWidth(columns.length, room, width);
  const names = useRef<ScrollView>(null);
  const {grid, across} = useFirstScroll({choice, columns, venueWidth, room, hourHeight: hourHeight * gridStep});
  const renderedCount = useGradually(sessions.length, choice);

  return (
    <View style={styles.fill}>
      <View style={styles.header}>
        <Text numberOfLines={1} style={styles.corner}>
          {t('events.menu.venues')}
        </Text>
        <ScrollView ref={names} horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false}>
          {columns.map(({key, venue}) => (
            <Text key={key} numberOfLines={1} style={[styles.venue, {width: venueWidth}]}>
              {venue.name}
            </Text>
          ))}
        </ScrollView>
      </View>
      <ScrollView ref={grid} testID="AgendaDayView">
        <View style={{height: HOURS * hourHeight * gridStep + 10}}>
          <HourLines height={hourHeight * gridStep} />
          <NowLine hourHeight={hourHeight * gridStep} />
          <ScrollView
            ref={across}
            horizontal
            style={styles.columns}
            onScroll={({nativeEvent}) => names.current?.scrollTo({x: nativeEvent.contentOffset.x, animated: false})}
            scrollEventThrottle={16}
          >
            {columns.map((column, i) => (
              <View key={column.key} style={{width: venueWidth}}>
                <Blocks
                  column={column}
                  // Renders the columns on the left first.
                  renderedCount={Math.min(Math.max(renderedCount - countBefore(columns, i), 0), column.sessions.length)}
                  {...{speakers, gridStep, title, componentId}}
                />
              </View>
            ))}
          </ScrollView>
        </View>
      </ScrollView>
    </View>
  );
};

type BlocksProps = Pick<AgendaDayViewProps, 'speakers' | 'gridStep' | 'title' | 'componentId'> & {
  column: VenueColumn<EventSession>;
  renderedCount: number;
};

/** Memoised: a column that is complete isn't re-rendered while others follow. */
const Blocks = memo(function Blocks({column: {venue, sessions}, renderedCount, gridStep, ...common}: BlocksProps) {
  return packSessions(
    sessions.map((session) => ({session, start_time: session.start_time, end_time: session.end_time})),
    {firstHour: 0, hourHeight: AppConfig.events.agendaItemHeight},
  )
    .slice(0, renderedCount)
    .map(({session, top, height, overlapCount, place}) => (
      <SessionBlock
        key={session.id}
        session={session}
        top={top * gridStep + 3}
        height={Math.max(height * gridStep - 5, MIN_BLOCK_HEIGHT)}
        overlapCount={overlapCount}
        place={place}
        colour={venue.border_color}
        venueName={venue.name}
        {...common}
      />
    ));
});

const countBefore = (columns: VenueColumn<EventSession>[], position: number) =>
  columns.slice(0, position).reduce((count, {sessions}) => count + sessions.length, 0);

/** Returns how many sessions to render so far. Rendering a hundred of them at once would block every tap. */
const useGradually = (total: number, choice: string) => {
  const [rendered, setRendered] = useState({choice, count: 0});
  if (rendered.choice !== choice) setRendered({choice, count: 0});
  const {count} = rendered;
  useEffect(() => {
    if (count >= total) return;
    const timer = setTimeout(() => setRendered({choice, count: count + AT_ONCE}));
    return () => clearTimeout(timer);
  }, [choice, count, total]);
  return count;
};

const HourLines = ({height}: {height: number}) => {
  const noon = dayjs('2001-01-01T12:00:00');
  return Array.from({length: HOURS}, (_, hour) => (
    <Fragment key={hour}>
      <Text style={[styles.hour, {top: hour * height - 6}]}>{noon.hour(hour).format('LT')}</Text>
      <View style={[styles.line, {top: hour * height}]} />
    </Fragment>
  )).slice(1);
};

const hoursOfDay = () => {
  const [hours, minutes] = venueNow().slice(11).split(':').map(Number);
  return hours + minutes / 60;
};

const NowLine = ({hourHeight}: {hourHeight: number}) => {
  const hours = useClock(hoursOfDay);
  return (
    <View style={[styles.now, {top: hours * hourHeight}]}>
      <View style={styles.bullet} />
    </View>
  );
};

type FirstScrollOptions = {
  choice: string;
  columns: VenueColumn<EventSession>[];
  venueWidth: number;
  /** The visible width of the columns. */
  room: number;
  /** Already stretched. */
  hourHeight: number;
};

/**
 * Scrolls to the current hour when the page opens. If nothing takes place around that time, or after another day or
 * filter was chosen, it scrolls to the first session instead.
 */
const useFirstScroll = ({choice, columns, venueWidth, room, hourHeight}: FirstScrollOptions) => {
  const grid = useRef<ScrollView>(null);
  const across = useRef<ScrollView>(null);
  const [opened] = useState(choice);
  const scroll = useEffectEvent(() => {
    const boxes = columns.flatMap(({sessions}, column) =>
      packSessions(sessions, {firstHour: 0, hourHeight}).map((box) => ({...box, column})),
    );
    const [first] = [...boxes].sort((a, b) => a.top - b.top);
    const now = hoursOfDay() * hourHeight;
    const isInSight = boxes.some(({top, height}) => top + height > now - ABOVE && top < now + BELOW);
    const isNowShown = !first || (choice === opened && isInSight);
    const y = isNowShown ? now - ABOVE : first.top - 30;
    const x = isNowShown ? 0 : (first.column + 1) * venueWidth - room;
    grid.current?.scrollTo({y: Math.max(y, 0), animated: true});
    across.current?.scrollTo({x: Math.max(x, 0), animated: true});
  });
  useEffect(() => {
    // The grid has no height until then.
    const timer = setTimeout(scroll, 1);
    return () => clearTimeout(timer);
  }, [choice, hourHeight]);
  return {grid, across};
};

const HOURS = 24;
const HOURS_WIDTH = 50;
const MIN_BLOCK_HEIGHT = 25;
const AT_ONCE = 3;
/** Pixels that are visible above the current hour. */
const ABOVE = 130;
/** Pixels below the current hour that are visible on any phone. */
const BELOW = 300;

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  fill: {flex: 1},
  header: {height: 25, flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: colors.sectionBorder},
  corner: {
    width: HOURS_WIDTH,
    flexShrink: 0,
    paddingHorizontal: 2,
    textAlign: 'center',
    fontSize: 10,
    lineHeight: 25,
    color: colors.secondaryText,
  },
  venue: {paddingHorizontal: 8, fontFamily: fonts.semiBold, fontSize: 13, lineHeight: 25, color: colors.title},
  columns: {...StyleSheet.absoluteFill, left: HOURS_WIDTH},
  hour: {
    position: 'absolute',
    left: 0,
    width: HOURS_WIDTH,
    textAlign: 'center',
    fontSize: 10,
    lineHeight: 12,
    color: colors.secondaryText,
  },
  line: {
    position: 'absolute',
    left: HOURS_WIDTH,
    right: 0,
    height: 1,
    backgroundColor: colors.sectionBorder,
  },
  now: {
    position: 'absolute',
    left: HOURS_WIDTH,
    right: 0,
    height: 1,
    backgroundColor: colors.link,
  },
  bullet: {
    position: 'absolute',
    top: -2,
    left: -2.5,
    width: 5,
    height: 5,
    borderRadius: 2.5,
    backgroundColor: colors.link,
  },
});
