import {AppConfig} from '#/core/config/AppConfig';
import {listIn, listKey} from '#/core/store/listIn';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';
import type {Membership, MembershipFilter, MembershipStatistics, MembershipStatus, MembershipType} from './types';

export type MembershipsState = {
  /** Each contact's memberships and, under `all`, everybody's: the ids in the site's order, then the rows by id. */
  membershipsIdsByContactIds: Record<string, string[]>;
  membershipsDataByContactIds: Record<string, Record<string, Membership>>;
  membershipsLastPageLoaded: Record<string, boolean>;
  membershipsFailed: Record<string, boolean>;
  /** Filter and order with which each list was read. */
  membershipsReadChoice: Record<string, string>;
  requestsInProgress: Record<string, boolean>;
  /** Memberships that were read one by one, with what a card shows. Ids of contacts are others, so they stand apart. */
  membershipsById: Record<string, Membership>;
  statistics: MembershipStatistics;
  /** Narrows the list of all. */
  filter: MembershipFilter;
  useFilter: boolean;
  sortBy: string;
  membershipsTypes: MembershipType[];
  membershipsStatuses: MembershipStatus[];
  /** Address of the site's page on which a membership is renewed. */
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
    // Contacts' own lists follow the order, but aren't narrowed.
    choice: ({sortBy, useFilter, filter}, key) => ({
      filter: key === listKey() && useFilter && filter,
      order: sortBy,
    }),
  },
);

/**
 * A row of a list is newer than what was read alone before, so its fields count. It leaves out what is empty, such as the
 * end of a membership that has become one for life.
 */
const refreshed = (held: Record<string, Membership>, rows: Membership[]): Record<string, Membership> => {
  const known = rows.filter(({id}) => Object.hasOwn(held, id));
  if (!known.length) return held;
  const asked = new Set(AppConfig.memberships.userMemberships.apiFields);
  const next = {...held};
  for (const row of known) {
    const others = Object.entries(held[row.id]).filter(([field]) => !asked.has(field));
    next[row.id] = {...Object.fromEntries(others), ...row};
  }
  return next;
};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))

    // Lists, and what stands above that of all
    .addCase(Actions.fetchUserMemberships, (state, {contactId}) => lists.started(state, listKey(contactId)))
    .addCase(Actions.fetchDataSuccess, (state, {payload: {data, contactId, shouldReset}}) => ({
      ...lists.pageRead(state, data, shouldReset, contactId),
      membershipsById: refreshed(state.membershipsById, data),
    }))
    .addCase(Actions.fetchDataFailure, (state, {payload}) => lists.failed(state, payload.contactId))
    .addCase(Actions.fetchMembershipsStatisticsSuccess, (state, {payload: {statistics = {}}}) => ({
      ...state,
      statistics,
    }))
    // Numbers belong to a filter: if new ones don't come, nobody must take the old ones for them.
    .addCase(Actions.applyFilter, (state, {data}) => ({...state, filter: data, useFilter: true, statistics: {}}))
    .addCase(Actions.clearFilter, (state) => ({...state, filter: INITIAL_FILTER, useFilter: false, statistics: {}}))
    .addCase(Actions.setSortBy, (state, {sortBy}) => ({...state, sortBy}))

    // A picture stays as long as its code is the card's: a former one opens no door.
    .addCase(Actions.fetchOneSuccess, (state, {payload: {data}}) => {
      const held = state.membershipsById[data.id];
      const qrCodePicture = held?.qrCode === data.qrCode ? held?.qrCodePicture : undefined;
      return {...state, membershipsById: {...state.membershipsById, [data.id]: {...data, qrCodePicture}}};
    })
    .addCase(Actions.fetchPictureSuccess, (state, {payload: {id, address, picture}}) => {
      const held = state.membershipsById[id];
      if (held?.qrCode !== address) return state;
      return {...state, membershipsById: {...state.membershipsById, [id]: {...held, qrCodePicture: picture}}};
    })

    // What the filter chooses from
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
  rehydration: ({memberships}: RootState) => lists.atRest(memberships),
  /** The latest that is known of a membership in a list. */
  membership:
    (id: Id, key = listKey()) =>
    ({memberships}: RootState): Membership | undefined =>
      memberships.membershipsById[id] ?? memberships.membershipsDataByContactIds[key]?.[id],
};
