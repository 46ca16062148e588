import {downloadPicture} from '#/core/api/downloadPicture';
import {call, put, select} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {fetchAndStore} from '#/core/store/fetchAndStore';
import {listKey} from '#/core/store/listIn';
import {createModuleSaga, on} from '#/core/store/moduleSaga';
import {createPagedList} from '#/core/store/pagedList';
import {readRecord} from '#/core/store/readRecord';
import {settleAll} from '#/core/store/settleAll';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';
import {MembershipsApi} from './api';
import {lists, Selectors} from './slice';

export const SharedSagas = {
  /** Stores the URL of the renewal page, which the site reports with its system info. */
  *fetchRenewalContributionPageUrl(url?: string) {
    if (url) yield* put(Actions.fetchRenewalContributionPageUrl(url));
    else console.warn('fetchRenewalContributionPageUrl ERROR');
  },
};

type PageOf = {contactId?: Id; reset?: boolean};

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new MembershipsApi(dependencies.restApi);

  /** Returns the filter for everybody's memberships. Contacts' own lists aren't filtered. */
  function* getConditions() {
    const {memberships, global} = yield* select();
    const {filter, useFilter} = memberships;
    return useFilter ? QuilleryUtils.constructFilterForMemberships(filter, global.serverTimeZoneUTCOffset) : {};
  }

  const list = createPagedList({
    name: 'MEMBERSHIPS',
    list: lists,
    keyOf: ({contactId}: PageOf) => listKey(contactId),
    *fetchRows(range, {contactId}) {
      const conditions = contactId ? {} : yield* getConditions();
      const {sortBy} = (yield* select()).memberships;
      return yield* call(() => api.getUserMemberships(contactId, range, conditions, sortBy));
    },
    pageFetched: (data, {contactId, reset = false}) =>
      Actions.fetchDataSuccess({data, contactId: listKey(contactId), shouldReset: reset}),
    pageFailed: ({contactId}) => Actions.fetchDataFailure({contactId: listKey(contactId)}),
  });

  function* fetchStatistics() {
    const conditions = yield* getConditions();
    const [statistics] = yield* call(() => api.getMembershipStatistics(conditions));
    yield* put(Actions.fetchMembershipsStatisticsSuccess({statistics}));
  }

  function* fetchOne({id, withPicture}: {id: Id; withPicture: boolean}) {
    const data = yield* readRecord({
      read: () => api.getSingleMembership(id),
      isGone: (error) => api.isMembershipGone(error, id),
      gone: () => Actions.deleteMembershipSuccess(id),
    });
    // A card that was shown on this phone before may be needed offline again.
    const wasShown = Boolean((yield* select()).memberships.membershipsById[id]?.qrCodePicture);
    yield* put(Actions.fetchOneSuccess({data}));
    if ((withPicture || wasShown) && data.qrCode) yield* put(Actions.fetchPicture(id, data.qrCode));
  }

  const choices = [
    fetchAndStore(() => api.getMembershipsStatuses(), Actions.fetchMembershipsStatusesSuccess),
    fetchAndStore(() => api.getMembershipsTypes(), Actions.fetchMembershipsTypesSuccess),
  ];

  return createModuleSaga({
    storageKey: 'memberships-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(Actions.fetchUserMemberships, list.fetchPage),
      on(Actions.refetchUserMemberships, list.refetchRows),
      on(Actions.fetchMembershipsStatistics, fetchStatistics),
      on(Actions.fetchMembershipsDependencies, () => settleAll(choices)),
      on(Actions.fetchOne, fetchOne),
      on(
        Actions.fetchPicture,
        fetchAndStore(
          ({address}: {id: Id; address: string}) => downloadPicture(address),
          (picture, {id, address}) => Actions.fetchPictureSuccess({id, address, picture}),
        ),
        ({id}) => `picture ${id}`,
      ),
    ],
  })(dependencies);
};
