import type {OptionValue} from '#/core/api/choicesOf';
import {AppConfig} from '#/core/config/AppConfig';
import {choiceText} from '#/core/store/choice';
import {listIn, listKey} from '#/core/store/listIn';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';
import type {ContactFilter, Contribution, ContributionListFilter, ContributionStatistics, FinancialType} from './types';

export type ContributionsState = {
  /** Each contact's contributions and, under `all`, everybody's: the ids in the site's order, then the rows by id. */
  contributionIdsByContactIds: Record<string, string[]>;
  contributionDataByContactIds: Record<string, Record<string, Contribution>>;
  contributionsLastPageLoaded: Record<string, boolean>;
  contributionsFailed: Record<string, boolean>;
  /** The filter and order with which each list was fetched. */
  contributionsReadChoice: Record<string, string>;
  requestsInProgress: Record<string, boolean>;
  statisticsByContactId: Record<string, ContributionStatistics>;
  /** For everybody's contributions. */
  filter: ContributionListFilter;
  useFilter: boolean;
  /** For all contacts' own lists. */
  filterForContact: ContactFilter;
  useFilterForContact: boolean;
  sortBy: string;
  /** The largest amount of all contributions; 0 until it has been fetched. */
  maxTotalAmount: number;
  contributionStatuses: OptionValue[];
  financialStatuses: FinancialType[];
  paymentMethods: OptionValue[];
};

declare module '#/core/store/RootState' {
  interface RootState {
    contributions: ContributionsState;
  }
}

export const INITIAL_FILTER_FOR_CONTACT: ContactFilter = {
  dateFilter: {dateType: false, startDate: 0, endDate: 0},
  financial_type_id: [],
  contribution_status_id: [],
  payment_instrument_id: [],
};

export const INITIAL_FILTER: ContributionListFilter = {
  ...INITIAL_FILTER_FOR_CONTACT,
  contact_display_name: '',
  contact_type: '',
  contact_groups: [],
  contact_tags: [],
  priceFilter: {startPrice: 0, endPrice: -1},
};

export const INITIAL_STATE: ContributionsState = {
  contributionIdsByContactIds: {},
  contributionDataByContactIds: {},
  contributionsLastPageLoaded: {},
  contributionsFailed: {},
  contributionsReadChoice: {},
  requestsInProgress: {},
  statisticsByContactId: {},
  filter: INITIAL_FILTER,
  useFilter: false,
  filterForContact: INITIAL_FILTER_FOR_CONTACT,
  useFilterForContact: false,
  sortBy: 'receive_date',
  maxTotalAmount: 0,
  contributionStatuses: [],
  financialStatuses: [],
  paymentMethods: [],
};

const filterIn = (state: ContributionsState, isOfContact: boolean) =>
  isOfContact
    ? {filter: state.filterForContact, isUsed: state.useFilterForContact}
    : {filter: state.filter, isUsed: state.useFilter};

const choiceIn = (state: ContributionsState, key: string) => {
  const {filter, isUsed} = filterIn(state, key !== listKey());
  return {filter: isUsed && filter, order: state.sortBy};
};

export const lists = listIn(
  'contributions',
  INITIAL_STATE,
  {
    ids: 'contributionIdsByContactIds',
    records: 'contributionDataByContactIds',
    isLastPage: 'contributionsLastPageLoaded',
    isFetching: 'requestsInProgress',
    hasFailed: 'contributionsFailed',
    readChoice: 'contributionsReadChoice',
  },
  {limit: () => AppConfig.contributions.userContributions.pageLimit, choice: choiceIn},
);

/** Only an unfiltered list of everybody's contributions can lower the largest amount, as others may be incomplete. */
const largestAmount = (state: ContributionsState, reported: Id | undefined, contactId?: Id) => {
  const amount = Number(reported) || 0;
  if (contactId) return state.maxTotalAmount;
  return state.useFilter ? Math.max(state.maxTotalAmount, amount) : amount;
};

/** Removes the totals that belong to the former filter, as the request for new ones may fail. */
const withFilter = (state: ContributionsState, changes: Partial<ContributionsState>): ContributionsState => {
  const next = {...state, ...changes};
  const isRight = ([key]: [string, unknown]) => choiceText(choiceIn(state, key)) === choiceText(choiceIn(next, key));
  const kept = Object.entries(state.statisticsByContactId).filter(isRight);
  return {...next, statisticsByContactId: Object.fromEntries(kept)};
};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))

    // Lists, and the totals above them
    .addCase(Actions.fetchContributionsRequest, (state, {contactId}) => lists.started(state, listKey(contactId)))
    .addCase(Actions.fetchDataSuccess, (state, {payload: {data, contactId, reset}}) => ({
      ...lists.pageFetched(state, Object.values(data.values ?? {}), reset, listKey(contactId)),
      maxTotalAmount: largestAmount(state, data.max_total_amount, contactId),
    }))
    .addCase(Actions.fetchDataFailure, (state, {payload}) => lists.failed(state, listKey(payload.contactId)))
    .addCase(Actions.fetchContributionsStatisticsSuccess, (state, {payload: {statistics = {}, contactId}}) => ({
      ...state,
      statisticsByContactId: {...state.statisticsByContactId, [listKey(contactId)]: statistics},
    }))
    .addCase(Actions.applyFilter, (state, {data, contactId}) =>
      withFilter(
        state,
        contactId
          ? {filterForContact: data, useFilterForContact: true}
          : {filter: data as ContributionListFilter, useFilter: true},
      ),
    )
    .addCase(Actions.clearFilter, (state, {contactId}) =>
      withFilter(
        state,
        contactId
          ? {filterForContact: INITIAL_FILTER_FOR_CONTACT, useFilterForContact: false}
          : {filter: INITIAL_FILTER, useFilter: false},
      ),
    )
    .addCase(Actions.setSortBy, (state, {sortBy}) => ({...state, sortBy}))

    // The filter's options
    .addCase(Actions.fetchContributionStatusesSuccess, (state, {data}) => ({...state, contributionStatuses: data}))
    .addCase(Actions.fetchFinancialStatusesSuccess, (state, {data}) => ({...state, financialStatuses: data}))
    .addCase(Actions.fetchPaymentMethodsSuccess, (state, {data}) => ({...state, paymentMethods: data})),
);

export const Selectors = {
  rehydration: ({contributions}: RootState) => lists.forStorage(contributions),
  /** The filter for contacts' own lists or, without a contact, for everybody's, and whether it is applied. */
  filterOf:
    (contactId?: Id) =>
    ({contributions}: RootState): {filter: ContactFilter & Partial<ContributionListFilter>; isUsed: boolean} =>
      filterIn(contributions, Boolean(contactId)),
  contribution:
    (id: Id, contactId?: Id) =>
    ({contributions}: RootState): Contribution | undefined =>
      contributions.contributionDataByContactIds[listKey(contactId)]?.[id],
};
