import {call, put} from 'typed-redux-saga/macro';

import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga, guarded} from '#/core/store/moduleSaga';

import {Actions, ActionTypes} from './actions';
import {TagsApi} from './api';
import {Selectors} from './slice';

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new TagsApi(dependencies.restApi);

  function* fetchAllTags() {
    yield* put(Actions.fetchAllTagsRequestInProgress());
    const fetch = function* () {
      const data = yield* call(() => api.getAllTagsList());
      yield* put(Actions.fetchAllTagsRequestSuccess({data, reset: true}));
    };
    yield* guarded('FETCH ALL TAGS ERROR', fetch, Actions.fetchAllTagsRequestFailure);
  }

  return createModuleSaga({
    storageKey: 'tags',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => ({[ActionTypes.FETCH_ALL_TAGS_REQUEST]: fetchAllTags}),
  })(dependencies);
};
