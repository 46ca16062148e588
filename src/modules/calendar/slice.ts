import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';
import {withWindow, type CalendarMonths} from './calendarDays';
import type {CalendarFilter, CalendarRange} from './types';

export type CalendarState = {
  dataByContactIdByMonth: Record<string, CalendarMonths>;
  requestedTimestampsByContactId: Record<string, CalendarRange>;
  filter: CalendarFilter;
  /** The user has applied the filter. */
  useFilter: boolean;
  /** The number of running requests, by contact. */
  requestsInProgress: Record<string, number>;
  /** Whether the latest request has failed, by contact. */
  failed: Record<string, boolean>;
};

declare module '#/core/store/RootState' {
  interface RootState {
    calendar: CalendarState;
  }
}

const NO_FILTER: CalendarFilter = {events: false, activities: false, cases: false};

export const INITIAL_STATE: CalendarState = {
  dataByContactIdByMonth: {},
  requestedTimestampsByContactId: {},
  filter: NO_FILTER,
  useFilter: false,
  requestsInProgress: {},
  failed: {},
};

const counted = (state: CalendarState, contactId: Id, change: 1 | -1): CalendarState => ({
  ...state,
  requestsInProgress: {
    ...state.requestsInProgress,
    [contactId]: Math.max(0, (state.requestsInProgress[contactId] ?? 0) + change),
  },
});

const ended = (state: CalendarState, contactId: Id, hasFailed: boolean): CalendarState => ({
  ...counted(state, contactId, -1),
  failed: {...state.failed, [contactId]: hasFailed},
});

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(Actions.fetchDataInProgress, (state, {payload}) => counted(state, payload.contactId, 1))
    .addCase(Actions.fetchDataFailure, (state, {payload}) => ended(state, payload.contactId, true))
    .addCase(Actions.fetchDataSuccess, (state, {payload}) => {
      const {contactId, start, end} = payload;
      const {min = start, max = end} = state.requestedTimestampsByContactId[contactId] ?? {};
      return {
        ...ended(state, contactId, false),
        dataByContactIdByMonth: {
          ...state.dataByContactIdByMonth,
          [contactId]: withWindow(state.dataByContactIdByMonth[contactId] ?? {}, payload),
        },
        requestedTimestampsByContactId: {
          ...state.requestedTimestampsByContactId,
          [contactId]: {min: Math.min(min, start), max: Math.max(max, end)},
        },
      };
    })
    .addCase(Actions.applyFilter, (state, {data}) => ({...state, filter: data, useFilter: true}))
    .addCase(Actions.clearFilter, (state) => ({...state, filter: NO_FILTER, useFilter: false})),
);

const NOTHING = {};

export const Selectors = {
  rehydration: ({calendar}: RootState): CalendarState => ({
    ...calendar,
    requestsInProgress: INITIAL_STATE.requestsInProgress,
    failed: INITIAL_STATE.failed,
  }),
  dataByMonth:
    (contactId: Id) =>
    ({calendar}: RootState): CalendarMonths =>
      calendar.dataByContactIdByMonth[contactId] ?? NOTHING,
  requestedTimestamps:
    (contactId: Id) =>
    ({calendar}: RootState): CalendarRange =>
      calendar.requestedTimestampsByContactId[contactId] ?? NOTHING,
  isFetching:
    (contactId: Id) =>
    ({calendar}: RootState): boolean =>
      Boolean(calendar.requestsInProgress[contactId]),
  hasFailed:
    (contactId: Id) =>
    ({calendar}: RootState): boolean =>
      Boolean(calendar.failed[contactId]),
  filter: ({calendar}: RootState) => calendar.filter,
};
