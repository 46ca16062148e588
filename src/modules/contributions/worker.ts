import {call, put, select} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {fetchAndStore} from '#/core/store/fetchAndStore';
import {listKey} from '#/core/store/listIn';
import {createModuleSaga, on} from '#/core/store/moduleSaga';
import {createPagedList} from '#/core/store/pagedList';
import {settleAll} from '#/core/store/settleAll';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';
import {ContributionsApi} from './api';
import {lists, Selectors} from './slice';

/**
 * Sent as the upper limit if there is none, as the site requires one. The largest known amount would exclude larger
 * contributions that have come in since.
 */
const NO_UPPER_LIMIT = 1e12;

type PageOf = {contactId?: Id; reset?: boolean};

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new ContributionsApi(dependencies.restApi);

  /** For the current year, lists need dates with times (`yearToDate`) and totals need dates only. */
  function* getConditions(contactId: Id | undefined, yearToDate: boolean) {
    const state = yield* select();
    const {filter, isUsed} = Selectors.filterOf(contactId)(state);
    if (!isUsed) return {};
    const {serverTimeZoneUTCOffset: offset} = state.global;
    const {startPrice, endPrice = -1} = filter.priceFilter ?? {};
    const priceFilter = {startPrice, endPrice: endPrice < 0 ? NO_UPPER_LIMIT : endPrice};
    return QuilleryUtils.constructFilterForContributions({...filter, priceFilter}, offset, contactId, yearToDate);
  }

  const list = createPagedList({
    name: 'CONTRIBUTIONS REQUEST',
    list: lists,
    keyOf: ({contactId}: PageOf) => listKey(contactId),
    *fetchRows(range, {contactId}) {
      const where = yield* getConditions(contactId, true);
      const {sortBy} = (yield* select()).contributions;
      return yield* call(() => api.getUserContributions(contactId, range, where, sortBy));
    },
    pageFetched: (data, {contactId, reset = false}) => Actions.fetchDataSuccess({data, contactId, reset}),
    pageFailed: ({contactId}) => Actions.fetchDataFailure({contactId}),
  });

  function* fetchStatistics({contactId}: {contactId?: Id}) {
    const where = yield* getConditions(contactId, false);
    const [statistics] = yield* call(() => api.getContributionsStatistics(contactId, where));
    yield* put(Actions.fetchContributionsStatisticsSuccess({statistics, contactId}));
  }

  const choices = [
    fetchAndStore(() => api.getContributionStatuses(), Actions.fetchContributionStatusesSuccess),
    fetchAndStore(() => api.getFinancialStatuses(), Actions.fetchFinancialStatusesSuccess),
    fetchAndStore(() => api.getPaymentMethods(), Actions.fetchPaymentMethodsSuccess),
  ];

  return createModuleSaga({
    storageKey: 'contributions-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(Actions.fetchContributionsRequest, list.fetchPage),
      on(Actions.refetchContributions, list.refetchRows),
      on(Actions.fetchContributionsStatistics, fetchStatistics),
      on(Actions.fetchContributionsDependencies, () => settleAll(choices)),
    ],
  })(dependencies);
};
