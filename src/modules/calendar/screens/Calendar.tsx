import dayjs from 'dayjs';
import {useDeferredValue, useEffect, useEffectEvent, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps, TopBarButton} from '#/core/navigation/types';
import {useAfterWrites} from '#/core/navigation/useAfterWrites';
import {useFeatureBar} from '#/core/navigation/useFeatureBar';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils} from '#/core/utils/DateUtils';
import {sameId, type Id} from '#/core/utils/values';
import {useWindowSize} from '#/platform/device';
import {Container} from '#/ui-kit/Container';
import {useClock, useToday} from '#/ui-kit/dates/useToday';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {RetryRow} from '#/ui-kit/rows/RetryRow';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {filterButton, iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {calendarDays, dayKey} from '../calendarDays';
import {Agenda} from '../components/Agenda';
import {MonthCalendar} from '../components/MonthCalendar';
import {shiftDay} from '../monthWeeks';
import {Selectors} from '../slice';
import type {CalendarItem} from '../types';

type CalendarProps = ScreenProps & {
  /** Whose calendar it is; by default the user's own. */
  contactId?: Id;
  contactDisplayName?: string;
  showBackButton?: boolean;
};

/** How many months the user can go back or forward. */
const REACH = 24;
/** The window height from which the agenda has room below a whole month. */
const ROOM_FOR_MONTH = 700;

/** The Calendar tab, or a contact's calendar: a month and, below it, an agenda of activities and events. */
export default function Calendar(props: CalendarProps) {
  const {componentId, contactDisplayName} = props;
  const dispatch = useDispatch();
  const userId = useAppSelector(({auth}) => auth.userId);
  const contactId = props.contactId ?? userId;
  const isOwn = sameId(contactId, userId);
  const months = useAppSelector(Selectors.dataByMonth(contactId));
  const range = useAppSelector(Selectors.requestedTimestamps(contactId));
  const filter = useAppSelector(Selectors.filter);
  const useFilter = useAppSelector(({calendar}) => calendar.useFilter);
  const isFetching = useAppSelector(Selectors.isFetching(contactId));
  const hasFailed = useAppSelector(Selectors.hasFailed(contactId));
  const rightButtons = useButtons(contactId);

  const today = useToday();
  const [selected, setSelected] = useState(today);
  const [chosen, setChosen] = useState({day: selected});
  const choose = (day: string) => {
    setSelected(day);
    setChosen({day});
  };
  // The app may stay open for weeks. If today is selected, the selection moves on at midnight.
  const [lastToday, setLastToday] = useState(today);
  if (today !== lastToday) {
    setLastToday(today);
    if (selected === lastToday) choose(today);
  }
  const hasRoom = useWindowSize().height >= ROOM_FOR_MONTH;
  /** The user's choice, which only applies while the window has as much room as when it was made. */
  const [wanted, setWanted] = useState({hasRoom, isOpen: hasRoom});
  const isOpen = wanted.hasRoom === hasRoom ? wanted.isOpen : hasRoom;
  const setIsOpen = (value: boolean) => setWanted({hasRoom, isOpen: value});

  useFeatureBar(props, {
    title: contactDisplayName ?? t('calendar.calendarScreen.screenTitle'),
    isNamed: props.isPushed || props.isModal,
    rightButtons,
    name: 'calendar',
  });

  const month = dayjs(selected).startOf('month').valueOf();
  const endOfReach = useClock(() => DateUtils.timestampForCalendarPast(-REACH - 1));
  const {min = Infinity, max = -Infinity} = range;
  // The following month is needed as well, since the agenda continues into it.
  const isKnown = min <= month && max >= Math.min(DateUtils.deltaMonthsTimestamp(month, 2), endOfReach);
  const requestedMonth = useRef(0);
  const readMonth = () => {
    requestedMonth.current = month;
    dispatch(Actions.fetchMonthDataRequest({contactId, month}));
  };
  const readIfUnknown = useEffectEvent(() => {
    if (!isKnown && requestedMonth.current !== month) readMonth();
  });
  const days = calendarDays(months, range, useFilter && countCriteria(filter) ? filter : undefined);
  const isLoaded = selected in days;
  // Shows the month first. The agenda follows in a deferred render, which doesn't block the app.
  const isAgendaDue = useDeferredValue(true, false);
  const refetch = () => {
    if (isLoaded) dispatch(Actions.fetchSnapshot(contactId));
    if (!isKnown) readMonth();
  };

  /** Fetches all known months. The workers keep those of the user's own calendar up to date. */
  const refetchOther = () => {
    if (!isOwn) refetch();
  };
  const [hasAppeared, setHasAppeared] = useState(false);
  useFirstAppear(() => {
    setHasAppeared(true);
    refetchOther();
  });
  useEffect(() => {
    if (hasAppeared) readIfUnknown();
  }, [hasAppeared, month]);
  useAfterWrites(refetchOther);

  const first = useClock(() => dayKey(DateUtils.timestampForCalendarPast(REACH)));
  const last = shiftDay(dayKey(endOfReach), -1, 'day');
  const weekBefore = shiftDay(selected, -7, 'day');

  const open = ({type, id}: CalendarItem) => {
    if (id === undefined) return;
    if (type === 'event') {
      void NavigationService.pushScreen(componentId, 'events.EventDetails', {passProps: {eventId: id}});
    } else {
      void NavigationService.pushScreen(componentId, 'activities.ActivityDetails', {passProps: {activityId: id}});
    }
  };

  // A day that couldn't be fetched must not look like one without entries.
  const retry = hasAppeared && !isFetching && (hasFailed || !isLoaded) && (
    <RetryRow onPress={refetch} testID="calendar.retryButton" />
  );

  return (
    <Container safeArea testID="calendar.Calendar.Container">
      <NetworkActivityBar active={isFetching} absolutePosition="progress" onConnectionAvailable={refetch} />
      <MonthCalendar
        selected={selected}
        entries={days}
        onSelect={choose}
        isOpen={isOpen}
        onToggle={() => setIsOpen(!isOpen)}
        first={first}
        last={last}
      />
      {isLoaded ? (
        isAgendaDue && (
          <Agenda
            days={days}
            chosen={chosen}
            selected={selected}
            onScrollTo={setSelected}
            onScrollBegin={() => setIsOpen(false)}
            onPress={open}
            onPullDown={weekBefore >= first ? () => choose(weekBefore) : undefined}
          />
        )
      ) : (
        <View style={styles.unread}>{isFetching ? <ActivityIndicator /> : retry}</View>
      )}
      {/* Below the agenda, the button moves no entry under the user's finger. */}
      {isLoaded && retry}
    </Container>
  );
}

const useButtons = (contactId: Id): TopBarButton[] => {
  const filter = useAppSelector(Selectors.filter);
  const mayCreate = usePermission('activity.create.all');
  const add = iconButton(
    'AddItemNavBarButton',
    'calendar.nav-add-button',
    () => void NavigationService.showModal('activities.CreateActivity', {passProps: {fromCalendar: true, contactId}}),
  );
  const toFilter = filterButton(
    'calendar.nav-filter-button',
    () => void NavigationService.showModal('calendar.Filters'),
    Math.min(1, countCriteria(filter)),
  );
  return [...(mayCreate ? [add] : []), toFilter, ...(AppConfig.calendar.rightButtons ?? [])];
};

const styles = StyleSheet.create({unread: {flex: 1, alignItems: 'center', justifyContent: 'center'}});
