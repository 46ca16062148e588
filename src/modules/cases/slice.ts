import {AppConfig} from '#/core/config/AppConfig';
import {listIn} from '#/core/store/listIn';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {withNewer, withoutKey} from '#/core/utils/keyedBy';
import {sameId, type Id} from '#/core/utils/values';
import {Actions as ActivitiesActions} from '#/modules/activities/actions';

import {Actions} from './actions';
import type {Case, CaseFilter, CaseRole, CaseStatistic, CaseStatus, CaseType} from './types';

export type CasesState = {
  /** Ids of the loaded cases: the user's own under `my`, all under `all`. The next five fields have the same keys. */
  casesIds: Record<string, string[]>;
  casesLastPageLoaded: Record<string, boolean>;
  fetchCasesPageInProgress: Record<string, boolean>;
  fetchCasesSnapshotInProgress: Record<string, boolean>;
  /** Whether the latest request for a page has failed. */
  casesPageFailed: Record<string, boolean>;
  /** The filter and order that each list was fetched with. */
  casesReadChoice: Record<string, string>;
  /** The cases of both lists, and others that were opened. */
  casesById: Record<string, Case>;
  /** The number of cases with each status that match the dashboard's filter. */
  statistics: CaseStatistic[];
  caseTypes: CaseType[];
  caseRoles: CaseRole[];
  caseStatuses: CaseStatus[];
  filter: CaseFilter;
  filterForDashboard: CaseFilter;
  /** Whether the filter is applied. */
  useFilter: boolean;
  useFilterForDashboard: boolean;
  /** Order of both lists: one of the configured values. */
  sortBy: string;
  /** Id of the case that was saved last, or null if it is unknown. It changes with the client. */
  updatedCaseId: Id | null;
};

declare module '#/core/store/RootState' {
  interface RootState {
    cases: CasesState;
  }
}

const EMPTY_FILTER: CaseFilter = {types: [], status: [], term: '', dateFilter: {startDate: 0, endDate: 0}};
const EMPTY_DASHBOARD_FILTER: CaseFilter = {...EMPTY_FILTER, display_name: ''};

export const INITIAL_STATE: CasesState = {
  casesIds: {},
  casesLastPageLoaded: {},
  fetchCasesPageInProgress: {},
  fetchCasesSnapshotInProgress: {},
  casesPageFailed: {},
  casesReadChoice: {},
  casesById: {},
  statistics: [],
  caseTypes: [],
  caseRoles: [],
  caseStatuses: [],
  filter: EMPTY_FILTER,
  filterForDashboard: EMPTY_DASHBOARD_FILTER,
  useFilter: false,
  useFilterForDashboard: false,
  sortBy: 'start_date',
  updatedCaseId: null,
};

/** Returns the key of the list of all cases, or of the user's own. */
export const caseListKey = (isDashboard?: boolean) => (isDashboard ? 'all' : 'my');

export const casesList = listIn(
  'cases',
  INITIAL_STATE,
  {
    ids: 'casesIds',
    isLastPage: 'casesLastPageLoaded',
    isFetching: 'fetchCasesPageInProgress',
    isRefetching: 'fetchCasesSnapshotInProgress',
    hasFailed: 'casesPageFailed',
    readChoice: 'casesReadChoice',
  },
  {
    limit: () => AppConfig.cases.apiAllCases.pageLimit,
    choice: ({sortBy, useFilter, filter, useFilterForDashboard, filterForDashboard}, key) => ({
      filter: key === caseListKey(true) ? useFilterForDashboard && filterForDashboard : useFilter && filter,
      order: sortBy,
    }),
  },
);

/** Merges cases into the stored ones, since rows have fewer fields than cases that were opened. */
const withCases = (state: CasesState, cases: Case[]): CasesState => ({
  ...state,
  casesById: withNewer(state.casesById, cases),
});

/** The same for the rows of a list, in which sites leave out an empty subject. */
const withRows = (state: CasesState, rows: Case[]): CasesState =>
  withCases(
    state,
    rows.map((row) => ({subject: '', ...row})),
  );

/** A new filter for the dashboard clears the statistics, which were fetched with the old one. */
const withFilter = (state: CasesState, filter: CaseFilter, isUsed: boolean, forDashboard: boolean): CasesState =>
  forDashboard
    ? {...state, filterForDashboard: filter, useFilterForDashboard: isUsed, statistics: []}
    : {...state, filter, useFilter: isUsed};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))

    // Lists
    .addCase(Actions.fetchCasesPageRequest, (state, {isDashboard}) =>
      casesList.started(state, caseListKey(isDashboard)),
    )
    .addCase(Actions.fetchCasesPageSuccess, (state, {data, reset, isDashboard}) =>
      casesList.pageFetched(withRows(state, data), data, reset, caseListKey(isDashboard)),
    )
    .addCase(Actions.fetchCasesPageError, (state, {isDashboard}) => casesList.failed(state, caseListKey(isDashboard)))
    .addCase(Actions.fetchCasesSnapshotStarted, (state, {isDashboard}) =>
      casesList.refetchStarted(state, caseListKey(isDashboard)),
    )
    .addCase(Actions.fetchCasesSnapshotSuccess, (state, {data, requestedCount, isDashboard}) =>
      casesList.refetched(withRows(state, data), data, requestedCount, caseListKey(isDashboard)),
    )
    .addCase(Actions.fetchCasesSnapshotError, (state, {isDashboard}) =>
      casesList.refetchFailed(state, caseListKey(isDashboard)),
    )
    .addCase(Actions.fetchCasesStatisticsSuccess, (state, {data}) => ({...state, statistics: data}))
    .addCase(Actions.applyFilter, (state, {data, forDashboard}) => withFilter(state, data, true, forDashboard))
    .addCase(Actions.clearFilter, (state, {forDashboard}) =>
      withFilter(state, forDashboard ? EMPTY_DASHBOARD_FILTER : EMPTY_FILTER, false, forDashboard),
    )
    .addCase(Actions.setSortBy, (state, {sortBy}) => ({...state, sortBy}))

    // One case
    .addCase(Actions.fetchOneSuccess, (state, {data}) => withCases(state, [data]))
    // The activity's own page may have fetched newer data than the case's page shows.
    .addCase(ActivitiesActions.fetchOneSuccess, (state, {data}) => {
      const {source_record_type: type, source_record_id: caseId = ''} = data;
      const item = type === 'case' ? state.casesById[caseId] : undefined;
      if (!item?.relatedActivities) return state;
      const relatedActivities = item.relatedActivities.map((activity) =>
        sameId(activity.id, data.id) ? {...activity, ...data} : activity,
      );
      return withCases(state, [{...item, relatedActivities}]);
    })
    .addCase(Actions.updateCaseSuccess, (state, {caseId}) => ({...state, updatedCaseId: caseId}))
    .addCase(Actions.deleteCaseSuccess, (state, {id}) => ({
      ...casesList.without(state, id),
      casesById: withoutKey(state.casesById, id),
    }))

    // Options for forms and filters
    .addCase(Actions.fetchCaseTypesSuccess, (state, {data}) => ({...state, caseTypes: data}))
    .addCase(Actions.fetchCaseRolesSuccess, (state, {data}) => ({...state, caseRoles: data}))
    .addCase(Actions.fetchCasesStatusesSuccess, (state, {data}) => ({...state, caseStatuses: data})),
);

export const Selectors = {
  rehydration: ({cases}: RootState) => casesList.forStorage(cases),
  case:
    (id: Id) =>
    ({cases}: RootState): Case | undefined =>
      cases.casesById[id],
  /** A list's filter, and whether it is applied. */
  filter:
    (isDashboard?: boolean) =>
    ({cases}: RootState): CaseFilter =>
      isDashboard ? cases.filterForDashboard : cases.filter,
  isFiltered:
    (isDashboard?: boolean) =>
    ({cases}: RootState): boolean =>
      isDashboard ? cases.useFilterForDashboard : cases.useFilter,
};
