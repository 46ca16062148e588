import {AppConfig} from '#/core/config/AppConfig';
import {listIn, listKey} from '#/core/store/listIn';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {withoutKey} from '#/core/utils/keyedBy';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';
import type {Membership, MembershipFilter, MembershipStatistics, MembershipStatus, MembershipType} from './types';

export type MembershipsState = {
  /** Each contact's memberships and, under `all`, everybody's: the ids in the site's order, then the rows by id. */
  membershipsIdsByContactIds: Record<string, string[]>;
  membershipsDataByContactIds: Record<string, Record<string, Membership>>;
  membershipsLastPageLoaded: Record<string, boolean>;
  membershipsFailed: Record<string, boolean>;
  /** The filter and order with which each list was fetched. */
  membershipsReadChoice: Record<string, string>;
  requestsInProgress: Record<string, boolean>;
  /** Memberships that were fetched one by one, with the fields of a card. Keyed by membership id, not by contact id. */
  membershipsById: Record<string, Membership>;
  statistics: MembershipStatistics;
  /** Only applies to everybody's memberships. */
  filter: MembershipFilter;
  useFilter: boolean;
  sortBy: string;
  membershipsTypes: MembershipType[];
  membershipsStatuses: MembershipStatus[];
  /** URL of the site's page on which a membership is renewed. */
  renewalContributionPageUrl: string;
};

declare module '#/core/store/RootState' {
  interface RootState {
    memberships: MembershipsState;
  }
}

export const INITIAL_FILTER: MembershipFilter = {
  contact_display_name: '',
  dateFilter: {startDate: 0, endDate: 0},
  memberSince: 0,
  contact_type: '',
  memberships_types: [],
  memberships_statuses: [],
  contact_groups: [],
  contact_tags: [],
};

export const INITIAL_STATE: MembershipsState = {
  membershipsIdsByContactIds: {},
  membershipsDataByContactIds: {},
  membershipsLastPageLoaded: {},
  membershipsFailed: {},
  membershipsReadChoice: {},
  requestsInProgress: {},
  membershipsById: {},
  statistics: {},
  filter: INITIAL_FILTER,
  useFilter: false,
  sortBy: 'start_date',
  membershipsTypes: [],
  membershipsStatuses: [],
  renewalContributionPageUrl: '',
};

export const lists = listIn(
  'memberships',
  INITIAL_STATE,
  {
    ids: 'membershipsIdsByContactIds',
    records: 'membershipsDataByContactIds',
    isLastPage: 'membershipsLastPageLoaded',
    isFetching: 'requestsInProgress',
    hasFailed: 'membershipsFailed',
    readChoice: 'membershipsReadChoice',
  },
  {
    limit: () => AppConfig.memberships.userMemberships.pageLimit,
    // The order applies to all lists, the filter only to everybody's memberships.
    choice: ({sortBy, useFilter, filter}, key) => ({
      filter: key === listKey() && useFilter && filter,
      order: sortBy,
    }),
  },
);

/**
 * Updates the memberships that were fetched one by one with newer rows from a list. Rows leave out empty fields, such
 * as the end of a lifetime membership, so all fields that lists request are removed first.
 */
const refreshed = (stored: Record<string, Membership>, rows: Membership[]): Record<string, Membership> => {
  const known = rows.filter(({id}) => Object.hasOwn(stored, id));
  if (!known.length) return stored;
  const requestedFields = new Set(AppConfig.memberships.userMemberships.apiFields);
  const next = {...stored};
  for (const row of known) {
    const others = Object.entries(stored[row.id]).filter(([field]) => !requestedFields.has(field));
    next[row.id] = {...Object.fromEntries(others), ...row};
  }
  return next;
};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))

    // Lists, and the statistics above everybody's memberships
    .addCase(Actions.fetchUserMemberships, (state, {contactId}) => lists.started(state, listKey(contactId)))
    .addCase(Actions.fetchDataSuccess, (state, {payload: {data, contactId, shouldReset}}) => ({
      ...lists.pageFetched(state, data, shouldReset, contactId),
      membershipsById: refreshed(state.membershipsById, data),
    }))
    .addCase(Actions.fetchDataFailure, (state, {payload}) => lists.failed(state, payload.contactId))
    .addCase(Actions.fetchMembershipsStatisticsSuccess, (state, {payload: {statistics = {}}}) => ({
      ...state,
      statistics,
    }))
    // The statistics are cleared, as they belong to the former filter and the request for new ones may fail.
    .addCase(Actions.applyFilter, (state, {data}) => ({...state, filter: data, useFilter: true, statistics: {}}))
    .addCase(Actions.clearFilter, (state) => ({...state, filter: INITIAL_FILTER, useFilter: false, statistics: {}}))
    .addCase(Actions.setSortBy, (state, {sortBy}) => ({...state, sortBy}))

    // The picture is only kept as long as the card has the same QR code.
    .addCase(Actions.fetchOneSuccess, (state, {payload: {data}}) => {
      const stored = state.membershipsById[data.id];
      const qrCodePicture = stored?.qrCode === data.qrCode ? stored?.qrCodePicture : undefined;
      return {...state, membershipsById: {...state.membershipsById, [data.id]: {...data, qrCodePicture}}};
    })
    .addCase(Actions.fetchPictureSuccess, (state, {payload: {id, address, picture}}) => {
      const stored = state.membershipsById[id];
      if (stored?.qrCode !== address) return state;
      return {...state, membershipsById: {...state.membershipsById, [id]: {...stored, qrCodePicture: picture}}};
    })
    .addCase(Actions.deleteMembershipSuccess, (state, {id}) => ({
      ...lists.without(state, id),
      membershipsDataByContactIds: Object.fromEntries(
        Object.entries(state.membershipsDataByContactIds).map(([key, rows]) => [key, withoutKey(rows, id)]),
      ),
      membershipsById: withoutKey(state.membershipsById, id),
    }))

    // The filter's options
    .addCase(Actions.fetchMembershipsStatusesSuccess, (state, {data}) => ({
      ...state,
      membershipsStatuses: [...data, ...AppConfig.memberships.additionalMembershipStatus],
    }))
    .addCase(Actions.fetchMembershipsTypesSuccess, (state, {data}) => ({...state, membershipsTypes: data}))

    .addCase(Actions.fetchRenewalContributionPageUrl, (state, {data}) => ({
      ...state,
      renewalContributionPageUrl: data,
    })),
);

export const Selectors = {
  rehydration: ({memberships}: RootState) => lists.forStorage(memberships),
  /** The latest known state of a membership. `key` is the list that contains it. */
  membership:
    (id: Id, key = listKey()) =>
    ({memberships}: RootState): Membership | undefined =>
      memberships.membershipsById[id] ?? memberships.membershipsDataByContactIds[key]?.[id],
};
