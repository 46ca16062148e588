import {all, call, put, select} from '#/core/store/effects';
import {createPagedList, type PageRange} from '#/core/store/pagedList';
import type {RootState} from '#/core/store/RootState';
import {DateUtils} from '#/core/utils/DateUtils';
import {given, type AnyRecord, type Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {Actions} from '../actions';
import {registrationsAt} from '../publicRegistrations';
import {eventLists, INITIAL_FILTER, Selectors} from '../slice';
import {partsOf} from '../slice/state';
import {OWN_LISTS, type Event, type EventListKey} from '../types';
import type {Choices} from './choices';
import type {OwnRegistrations} from './ownRegistrations';
import type {Site} from './site';

type ListRequest = {
  /** Key of a list, or of a part of one. */
  key: string;
  reset?: boolean;
  /** Re-fetches the loaded rows, with fewer fields. */
  isSnapshot?: boolean;
};

const now = () => DateUtils.serverDateFromTimestamp(Date.now());

/** The filter as conditions for the site. */
const filterConditions = ({events, global}: RootState): AnyRecord => {
  const {term, types, dateType, startDate, endDate} = events.useFilter ? events.filter : INITIAL_FILTER;
  const server = (time: number) => DateUtils.formatDateToServer(time, global.serverTimeZoneUTCOffset);
  return {
    ...(term && {title: {LIKE: `%${term.replace(/\s/g, '%')}%`}}),
    ...(types.length && {event_type_id: {IN: types}}),
    ...(dateType && {end_date: {'>=': now()}, start_date: {'>=': now()}}),
    ...(!dateType && startDate && {start_date: {'>=': server(startDate)}}),
    ...(!dateType && endDate && {end_date: {'<=': server(endDate)}}),
  };
};

/** Returns the part of a visitor's own lists that an event belongs to. */
const partFor = ({event_end_date, end_date}: Event & {event_end_date?: string}, time: string) => {
  const end = event_end_date || end_date;
  if (!end) return 'myActual without end';
  return end < time ? 'myPast' : 'myActual';
};

export const createLists = (site: Site, {fetchMissingTypes}: Choices, ownRegistrations: OwnRegistrations) => {
  function* readRows({limit, offset}: PageRange, {key, isSnapshot}: ListRequest) {
    if (key === 'all') {
      const conditions = yield* select(filterConditions);
      const reader = yield* site.reader();
      return yield* call(() =>
        isSnapshot ? reader.getEventsSnapshot(limit, conditions) : reader.getAllEvents({limit, offset}, conditions),
      );
    }
    const contactId: Id = /^contact-(\S+)/.exec(key)?.[1] ?? (yield* select(AuthSelectors.userId));
    const isOver = key === 'myPast';
    const end_date = key.endsWith('without end') ? {'IS NULL': 1} : {[isOver ? '<' : '>']: now()};
    return yield* call(() =>
      isSnapshot
        ? site.users.getParticipantsSnapshot(contactId, limit, {end_date})
        : site.users.getParticipants(contactId, {limit, offset}, {end_date}),
    );
  }

  const {fetchPage, refetchRows} = createPagedList({
    name: 'EVENTS',
    list: eventLists,
    keyOf: ({key}: ListRequest) => key,
    fetchRows: readRows,
    pageFetched: (data: Event[], {key, reset = false}) => Actions.fetchEventsPageSuccess({data, reset, key}),
    pageFailed: ({key}) => Actions.fetchEventsPageError({key}),
    refetching: {
      started: ({key}) => Actions.fetchEventsSnapshotStarted({key}),
      fetched: (data: Event[], requestedCount, {key}) =>
        Actions.fetchEventsSnapshotSuccess({data, requestedCount, key}),
      failed: ({key}) => Actions.fetchEventsSnapshotError({key}),
    },
  });

  function* readPart(key: string, reset: boolean) {
    if (!reset && eventLists.shown(key)(yield* select()).isLastPage) return;
    yield* put(Actions.fetchEventsPageStarted({key}));
    yield* fetchPage({key, reset});
  }

  /**
   * Fetches an event that a visitor has registered for. If the site no longer shows it to visitors, it stays in their
   * list while there is a ticket for it, as only this list leads there. Without a ticket, the event is gone.
   */
  function* readOwnEvent(id: Id): Generator<any, Event | undefined, any> {
    const event = yield* call(() => site.visitors.getEvent(id));
    if (event.id) return event as Event;
    const [ticket] = (yield* ownRegistrations.readTickets(id)) ?? [];
    if (!ticket) return undefined;
    // The place and the description are only known if the event is still stored, which it isn't after a login.
    const stored = yield* select(Selectors.event(id));
    const {event_name: title, event_start_date: start_date, event_end_date: end_date} = ticket;
    return {...stored, id, ...given({title, start_date, end_date})};
  }

  let latestRun = 0;

  /**
   * Fetches a visitor's lists, with one request for each event that was registered for on this phone. All lists are
   * replaced at once, so if several runs overlap, only the latest counts: it knows of every registration.
   */
  function* readVisitorsLists() {
    const run = ++latestRun;
    const parts = OWN_LISTS.flatMap(partsOf);
    for (const key of parts) yield* put(Actions.fetchEventsPageStarted({key}));
    try {
      const domain = yield* select(AuthSelectors.domain);
      yield* ownRegistrations.settlePayments(domain);
      const ids = registrationsAt(domain, yield* call(ownRegistrations.read)).map(([id]) => id);
      const found = yield* all(ids.map((id) => call(readOwnEvent, id)));
      if (run !== latestRun) return;
      const events = found.filter((event) => event !== undefined);
      const time = now();
      for (const key of parts) {
        const data = events.filter((event) => partFor(event, time) === key);
        yield* put(Actions.fetchEventsPageSuccess({data, reset: true, key, isLastPage: true}));
      }
    } catch (error) {
      if (run !== latestRun) return;
      for (const key of parts) yield* put(Actions.fetchEventsPageError({key}));
      throw error;
    }
  }

  function* isVisitorsOwn(keys: EventListKey[]) {
    return !keys.includes('all') && !(yield* select(AuthSelectors.isLoggedIn));
  }

  return {
    *fetchPage({keys, reset}: {keys: EventListKey[]; reset: boolean}) {
      if (yield* isVisitorsOwn(keys)) yield* readVisitorsLists();
      else yield* all(keys.flatMap(partsOf).map((key) => call(readPart, key, reset)));
      yield* fetchMissingTypes();
    },

    *refetch({keys}: {keys: EventListKey[]}) {
      if (yield* isVisitorsOwn(keys)) yield* readVisitorsLists();
      else yield* all(keys.flatMap(partsOf).map((key) => call(refetchRows, {key, isSnapshot: true})));
      yield* fetchMissingTypes();
    },
  };
};
