import {call, put} from 'typed-redux-saga';

import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga} from '#/core/store/moduleSaga';
import {describeError} from '#/core/utils/describeError';

import {Actions, ActionTypes} from './actions';
import {TagsApi} from './api';
import {Selectors} from './slice';

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new TagsApi(dependencies.restApi);

  function* fetchAllTags() {
    yield* put(Actions.fetchAllTagsRequestInProgress());
    try {
      const data = yield* call(() => api.getAllTagsList());
      yield* put(Actions.fetchAllTagsRequestSuccess({data, reset: true}));
    } catch (error) {
      console.warn(`FETCH ALL TAGS ERROR: ${describeError(error)}`);
      yield* put(Actions.fetchAllTagsRequestFailure());
    }
  }

  return createModuleSaga({
    storageKey: 'tags',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => ({[ActionTypes.FETCH_ALL_TAGS_REQUEST]: fetchAllTags}),
  })(dependencies);
};
