import {AppConfig} from '#/core/config/AppConfig';
import {listIn} from '#/core/store/listIn';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {withOpened} from '#/core/store/withOpened';
import {keyedBy, withNewer, withoutKey} from '#/core/utils/keyedBy';
import {sameId, type Id} from '#/core/utils/values';

import {Actions} from './actions';
import type {Activity, ActivityDuration, ActivityFilter, ActivityPriority, ActivityStatus, ActivityType} from './types';

export type ActivitiesState = {
  /** `createOnly` holds the types that the user may create. */
  activityTypesByKey: {all?: ActivityType[]; createOnly?: ActivityType[]};
  /** Keyed by value, which records refer to. */
  activityStatuses: Record<string, ActivityStatus>;
  activityPriorities: Record<string, ActivityPriority>;
  activityDuration: ActivityDuration;
  /** Ids of the user's activities in the order of the list, as far as they are loaded. */
  activityIds: string[];
  activitiesLastPageLoaded: boolean;
  fetchActivitiesPageInProgress: boolean;
  fetchActivitiesSnapshotInProgress: boolean;
  /** Whether the latest request for a page has failed. */
  activitiesPageFailed: boolean;
  /** The filter that the list was fetched with. */
  activitiesReadChoice: string;
  /** The activities of the list, and others that were opened. */
  activitiesById: Record<string, Activity>;
  /** Ids of recently opened activities, latest first. They may not be in the list. */
  openedActivityIds: string[];
  filter: ActivityFilter;
  /** Whether the filter is applied. */
  useFilter: boolean;
  /** The newest activities of the contact with the id `contactOfActivities`. */
  fetchActivitiesForContact: Activity[];
  contactOfActivities: Id | null;
  fetchActivitiesForContactInProgress: boolean;
  activitiesForContactFailed: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    activities: ActivitiesState;
  }
}

export const EMPTY_FILTER: ActivityFilter = {
  types: [],
  statuses: [],
  roles: {assignee: false, target: false, source: false},
  term: '',
  startDate: 0,
  endDate: 0,
  statusActive: true,
};

export const INITIAL_STATE: ActivitiesState = {
  activityTypesByKey: {},
  activityStatuses: {},
  activityPriorities: {},
  activityDuration: {},
  activityIds: [],
  activitiesLastPageLoaded: false,
  fetchActivitiesPageInProgress: false,
  fetchActivitiesSnapshotInProgress: false,
  activitiesPageFailed: false,
  activitiesReadChoice: '',
  activitiesById: {},
  openedActivityIds: [],
  filter: EMPTY_FILTER,
  useFilter: false,
  fetchActivitiesForContact: [],
  contactOfActivities: null,
  fetchActivitiesForContactInProgress: false,
  activitiesForContactFailed: false,
};

/** Whether an activity was fetched by itself, with all fields, and not only as a row of a list. */
export const hasAllFields = (activity?: Activity): boolean => activity?.relatedEvent !== undefined;

/** The user's activities. */
export const activitiesList = listIn(
  'activities',
  INITIAL_STATE,
  {
    ids: 'activityIds',
    isLastPage: 'activitiesLastPageLoaded',
    isFetching: 'fetchActivitiesPageInProgress',
    isRefetching: 'fetchActivitiesSnapshotInProgress',
    hasFailed: 'activitiesPageFailed',
    readChoice: 'activitiesReadChoice',
  },
  {
    limit: () => AppConfig.activities.apiActivities.pageLimit,
    choice: ({useFilter, filter}) => ({filter: useFilter && filter}),
  },
);

/** Values of the statuses "completed" and "cancelled", which the list hides by default. */
export const CLOSED_STATUSES = ['2', '3'];

export const hidesClosed = ({useFilter, filter}: Pick<ActivitiesState, 'useFilter' | 'filter'>) =>
  !useFilter || filter.statusActive;

/** Adds the names of status and priority, which choose the icons. Re-fetched rows lack them; old ones would stay. */
const withNames = (row: Activity, {activityStatuses, activityPriorities}: ActivitiesState): Activity => {
  const status = activityStatuses[row.status_id ?? ''];
  const priority = Object.values(activityPriorities).find(({label}) => label === row['priority_id.label']);
  return {
    ...(status && {status: status.label, 'status_id.name': status.name}),
    ...(priority && {'priority_id.name': priority.name}),
    ...row,
  };
};

/** Merges rows into the stored activities, since rows lack an opened activity's event and files. */
const withRows = (state: ActivitiesState, rows: Activity[]) =>
  // Sites leave out an empty subject.
  withNewer(
    state.activitiesById,
    rows.map((row) => ({subject: '', ...row})),
  );

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => {
      const state = {...INITIAL_STATE, ...data};
      const kept = new Set([...state.activityIds, ...state.openedActivityIds]);
      const activities = Object.entries(state.activitiesById).filter(([id]) => kept.has(id));
      return {...state, activitiesById: Object.fromEntries(activities)};
    })

    // Option lists
    .addCase(Actions.fetchActivityTypesSuccess, (state, {allTypes, typesForCreation = []}) => ({
      ...state,
      activityTypesByKey: {all: allTypes, createOnly: typesForCreation},
    }))
    .addCase(Actions.fetchActivityStatusesSuccess, (state, {data}) => ({
      ...state,
      activityStatuses: keyedBy(data, 'value'),
    }))
    .addCase(Actions.fetchActivityPrioritiesSuccess, (state, {data}) => ({
      ...state,
      activityPriorities: keyedBy(data, 'value'),
    }))
    .addCase(Actions.fetchActivityDurationSuccess, (state, {data}) => ({...state, activityDuration: data}))

    // The list
    .addCase(Actions.fetchActivitiesPageRequest, (state) => activitiesList.started(state))
    .addCase(Actions.fetchActivitiesPageSuccess, (state, {data, reset}) => ({
      ...activitiesList.pageFetched(state, data, reset),
      activitiesById: withRows(state, data),
    }))
    .addCase(Actions.fetchActivitiesPageError, (state) => activitiesList.failed(state))
    .addCase(Actions.fetchActivitiesSnapshotStarted, (state) => activitiesList.refetchStarted(state))
    .addCase(Actions.fetchActivitiesSnapshotSuccess, (state, {data, requestedCount}) => ({
      ...activitiesList.refetched(state, data, requestedCount),
      activitiesById: withRows(
        state,
        data.map((row) => withNames(row, state)),
      ),
    }))
    .addCase(Actions.fetchActivitiesSnapshotError, (state) => activitiesList.refetchFailed(state))
    .addCase(Actions.applyFilter, (state, {data}) => ({...state, filter: data, useFilter: true}))
    .addCase(Actions.clearFilter, (state) => ({...state, filter: EMPTY_FILTER, useFilter: false}))

    // One activity. Opening it doesn't add it to the list: the length of the list is the offset of the next page.
    .addCase(Actions.fetchOneSuccess, (state, {data, relatedEvent}) => {
      const {status = AppConfig.activities.activityEntityFromDetail(data).status} = data;
      const isClosed = CLOSED_STATUSES.includes(String(data.status_id));
      return {
        ...(isClosed && hidesClosed(state) ? activitiesList.without(state, data.id) : state),
        activitiesById: {...state.activitiesById, [data.id]: {...data, status, relatedEvent}},
        openedActivityIds: withOpened(state.openedActivityIds, data.id),
      };
    })
    .addCase(Actions.deleteActivitySuccess, (state, {id}) => ({
      ...activitiesList.without(state, id),
      activitiesById: withoutKey(state.activitiesById, id),
      fetchActivitiesForContact: state.fetchActivitiesForContact.filter((activity) => !sameId(activity.id, id)),
    }))

    // Activities of a contact
    .addCase(Actions.fetchActivitiesForContactStarted, (state, {id}) => ({
      ...state,
      // Drops the activities of another contact.
      fetchActivitiesForContact: sameId(state.contactOfActivities, id) ? state.fetchActivitiesForContact : [],
      contactOfActivities: id,
      fetchActivitiesForContactInProgress: true,
      activitiesForContactFailed: false,
    }))
    .addCase(Actions.fetchActivitiesForContactSuccess, (state, {data}) => ({
      ...state,
      fetchActivitiesForContact: data,
      fetchActivitiesForContactInProgress: false,
    }))
    .addCase(Actions.fetchActivitiesForContactError, (state) => ({
      ...state,
      fetchActivitiesForContactInProgress: false,
      activitiesForContactFailed: true,
    })),
);

export const Selectors = {
  /** The state to save. No request survives a restart. */
  rehydration: ({activities}: RootState): ActivitiesState => ({
    ...activitiesList.forStorage(activities),
    fetchActivitiesForContactInProgress: false,
    activitiesForContactFailed: false,
  }),
  /** The activity as far as it is known: rows of a contact's list have fewer fields. */
  activity:
    (id: Id) =>
    ({activities: {activitiesById, fetchActivitiesForContact}}: RootState): Activity | undefined =>
      activitiesById[id] ?? fetchActivitiesForContact.find((activity) => sameId(activity.id, id)),
  activityTypes: ({activities}: RootState) => activities.activityTypesByKey,
  activityStatuses: ({activities}: RootState) => activities.activityStatuses,
  activityPriorities: ({activities}: RootState) => activities.activityPriorities,
  activityDuration: ({activities}: RootState) => activities.activityDuration,
  filter: ({activities}: RootState) => activities.filter,
};
