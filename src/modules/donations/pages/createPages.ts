import {call} from '#/core/store/effects';

import type {ListOptions, RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import {createModuleActions} from '#/core/store/moduleActions';
import {createModuleSaga, on} from '#/core/store/moduleSaga';
import {createPagedList, idsOf, type PageRange} from '#/core/store/pagedList';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {DateUtils} from '#/core/utils/DateUtils';

import type {ContributionPage} from '../types';

export type PagesState = {
  /** Pages on which people can give, as far as they were read, in the site's order. */
  donations: ContributionPage[];
  donationRequestInProgress: boolean;
  donationsLastPageLoaded: boolean;
  /** The last read failed. */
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
  /** Between `QUIL/` and the action's name. */
  prefix: string;
  storageKey: string;
  /** The road to the site: users and visitors have one each. */
  request: (api: RestApi, entity: string, options: ListOptions) => Promise<ContributionPage[]>;
};

/** Slice and worker of the pages for donations. Users and visitors have them alike, but each their own. */
export const createPages = ({key, prefix, storageKey, request}: PagesOptions) => {
  const limit = () => AppConfig[key].userDonations.pageLimit;

  const {Actions} = createModuleActions(prefix, {
    /** Reads the first pages, or the next ones. */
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
        const held = reset ? [] : state.donations;
        const known = new Set(idsOf(held));
        return {
          ...state,
          donations: [...held, ...data.filter(({id}) => !known.has(String(id)))],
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
    // What ran or failed is over at the next start.
    rehydration: (state) => ({
      ...state[key],
      donationRequestInProgress: false,
      donationsLastPageLoaded: false,
      donationsFailed: false,
    }),
    watch: ({restApi}) => {
      const {readPage} = createPagedList({
        name: 'DONATIONS REQUEST',
        list: {limit, shown},
        *read(range, _: {reset: boolean}) {
          return yield* call(getUserDonations, restApi, range);
        },
        pageRead: (pages, {reset}) => Actions.fetchDataSuccess(pages, reset),
        pageFailed: () => Actions.fetchDataFailure(),
      });
      return [on(Actions.fetchDonationsRequest, readPage)];
    },
  });

  return {Actions, reducer, createSaga};
};
