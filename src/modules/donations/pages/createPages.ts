import type {ListOptions} from '#/core/api/requests';
import type {RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import {call} from '#/core/store/effects';
import {createModuleActions} from '#/core/store/moduleActions';
import {createModuleSaga, on} from '#/core/store/moduleSaga';
import {createPagedList, idsOf, type PageRange} from '#/core/store/pagedList';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {DateUtils} from '#/core/utils/DateUtils';

import type {ContributionPage} from '../types';

export type PagesState = {
  /** The donation pages fetched so far, in the site's order. */
  donations: ContributionPage[];
  donationRequestInProgress: boolean;
  donationsLastPageLoaded: boolean;
  /** Whether the last request has failed. */
  donationsFailed: boolean;
};

const INITIAL_STATE: PagesState = {
  donations: [],
  donationRequestInProgress: false,
  donationsLastPageLoaded: false,
  donationsFailed: false,
};

type PagesOptions = {
  key: 'donations' | 'publicDonations';
  /** The part of each action type between `QUIL/` and the action's name. */
  prefix: string;
  storageKey: string;
  /** Sends the request, which differs for users and visitors. */
  request: (api: RestApi, entity: string, options: ListOptions) => Promise<ContributionPage[]>;
};

/** Creates slice and worker for a list of donation pages. There is one for users and one for visitors. */
export const createPages = ({key, prefix, storageKey, request}: PagesOptions) => {
  const limit = () => AppConfig[key].userDonations.pageLimit;

  const {Actions} = createModuleActions(prefix, {
    /** Fetches the beginning of the list (`reset`) or the next part. */
    fetchDonationsRequest: (reset: boolean) => ({reset}),
    loadSuccess: (data: Partial<PagesState>) => ({data}),
    fetchDataSuccess: (data: ContributionPage[], reset: boolean) => ({data, reset}),
    fetchDataFailure: () => ({}),
  });

  const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
    builder
      .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
      .addCase(Actions.fetchDonationsRequest, (state) => ({
        ...state,
        donationRequestInProgress: true,
        donationsFailed: false,
      }))
      .addCase(Actions.fetchDataSuccess, (state, {data, reset}) => {
        const stored = reset ? [] : state.donations;
        const known = new Set(idsOf(stored));
        return {
          ...state,
          donations: [...stored, ...data.filter(({id}) => !known.has(String(id)))],
          donationRequestInProgress: false,
          donationsLastPageLoaded: data.length < limit(),
        };
      })
      .addCase(Actions.fetchDataFailure, (state) => ({
        ...state,
        donationRequestInProgress: false,
        donationsFailed: true,
      })),
  );

  const shown = () => (state: RootState) => ({
    ids: idsOf(state[key].donations),
    isLastPage: state[key].donationsLastPageLoaded,
    hasFailed: state[key].donationsFailed,
  });

  const getUserDonations = (api: RestApi, range: PageRange) => {
    const {apiFields: fields, filters, sort: sortBy, sortAsc} = AppConfig[key].userDonations;
    const start_date = {'<': DateUtils.serverDateFromTimestamp(Date.now())};
    return request(api, 'ContributionPage', {fields, filters: {...filters, start_date}, sortBy, sortAsc, ...range});
  };

  const createSaga = createModuleSaga({
    storageKey,
    loadSuccess: Actions.loadSuccess,
    // No request outlives the app, so these aren't saved.
    rehydration: (state) => ({
      ...state[key],
      donationRequestInProgress: false,
      donationsLastPageLoaded: false,
      donationsFailed: false,
    }),
    watch: ({restApi}) => {
      const {fetchPage} = createPagedList({
        name: 'DONATIONS REQUEST',
        list: {limit, shown},
        *fetchRows(range, _: {reset: boolean}) {
          return yield* call(getUserDonations, restApi, range);
        },
        pageFetched: (pages, {reset}) => Actions.fetchDataSuccess(pages, reset),
        pageFailed: () => Actions.fetchDataFailure(),
      });
      return [on(Actions.fetchDonationsRequest, fetchPage)];
    },
  });

  return {Actions, reducer, createSaga};
};
