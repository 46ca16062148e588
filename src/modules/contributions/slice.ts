import {AppConfig} from '#/core/config/AppConfig';
import {choiceText} from '#/core/store/choice';
import {listIn, listKey} from '#/core/store/listIn';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';
import type {
  ContactFilter,
  Contribution,
  ContributionListFilter,
  ContributionStatistics,
  FinancialType,
  OptionValue,
} from './types';

export type ContributionsState = {
  /** Each contact's contributions and, under `all`, everybody's: the ids in the site's order, then the rows by id. */
  contributionIdsByContactIds: Record<string, string[]>;
  contributionDataByContactIds: Record<string, Record<string, Contribution>>;
  contributionsLastPageLoaded: Record<string, boolean>;
  contributionsFailed: Record<string, boolean>;
  /** Filter and order with which each list was read. */
  contributionsReadChoice: Record<string, string>;
  requestsInProgress: Record<string, boolean>;
  statisticsByContactId: Record<string, ContributionStatistics>;
  /** Narrows the list of all … */
  filter: ContributionListFilter;
  useFilter: boolean;
  /** … and this one each contact's own. */
  filterForContact: ContactFilter;
  useFilterForContact: boolean;
  sortBy: string;
  /** Largest amount that the site has told of everybody's contributions; 0 while it hasn't. */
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

/** What a contact's own list or a narrowed one holds may be less than there is: it never takes the range's end down. */
const largestAmount = (state: ContributionsState, told: Id | undefined, contactId?: Id) => {
  const amount = Number(told) || 0;
  if (contactId) return state.maxTotalAmount;
  return state.useFilter ? Math.max(state.maxTotalAmount, amount) : amount;
};

/** Totals belong to a filter: if new ones don't come, nobody must take the old ones for them. */
const withFilter = (state: ContributionsState, changes: Partial<ContributionsState>): ContributionsState => {
  const next = {...state, ...changes};
  const isRight = ([key]: [string, unknown]) => choiceText(choiceIn(state, key)) === choiceText(choiceIn(next, key));
  const kept = Object.entries(state.statisticsByContactId).filter(isRight);
  return {...next, statisticsByContactId: Object.fromEntries(kept)};
};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))

    // Lists, and what stands above them
    .addCase(Actions.fetchContributionsRequest, (state, {contactId}) => lists.started(state, listKey(contactId)))
    .addCase(Actions.fetchDataSuccess, (state, {payload: {data, contactId, reset}}) => ({
      ...lists.pageRead(state, Object.values(data.values ?? {}), reset, listKey(contactId)),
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

    // What the filter chooses from
    .addCase(Actions.fetchContributionStatusesSuccess, (state, {data}) => ({...state, contributionStatuses: data}))
    .addCase(Actions.fetchFinancialStatusesSuccess, (state, {data}) => ({...state, financialStatuses: data}))
    .addCase(Actions.fetchPaymentMethodsSuccess, (state, {data}) => ({...state, paymentMethods: data})),
);

export const Selectors = {
  rehydration: ({contributions}: RootState) => lists.atRest(contributions),
  /** The filter of a contact's own list, or that of everybody's, and whether it is in force. */
  filterOf:
    (contactId?: Id) =>
    ({contributions}: RootState): {filter: ContactFilter & Partial<ContributionListFilter>; isUsed: boolean} =>
      filterIn(contributions, Boolean(contactId)),
  contribution:
    (id: Id, contactId?: Id) =>
    ({contributions}: RootState): Contribution | undefined =>
      contributions.contributionDataByContactIds[listKey(contactId)]?.[id],
};
