import {call, put} from 'typed-redux-saga/macro';

import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga, guarded} from '#/core/store/moduleSaga';

import {Actions, ActionTypes} from './actions';
import {GroupsApi} from './api';
import {Selectors} from './slice';

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new GroupsApi(dependencies.restApi);

  function* fetchAllGroups() {
    yield* put(Actions.fetchAllGroupsRequestInProgress());
    const fetch = function* () {
      const data = yield* call(() => api.getAllGroupsList());
      yield* put(Actions.fetchAllGroupsRequestSuccess({data, reset: true}));
    };
    yield* guarded('FETCH ALL GROUPS ERROR', fetch, Actions.fetchAllGroupsRequestFailure);
  }

  return createModuleSaga({
    storageKey: 'groups-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => ({[ActionTypes.FETCH_ALL_GROUPS_REQUEST]: fetchAllGroups}),
  })(dependencies);
};
