import {call, put, select} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga, createSave, guarded, on, onWrite} from '#/core/store/moduleSaga';
import type {Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {Actions} from './actions';
import {CommentsApi} from './api';
import {Selectors, threadKey} from './slice';
import type {NewComment, Thread} from './types';

const STORAGE_KEY = 'comments-data';

type FetchComments = (forEntityType: Thread['forEntityType'], forEntityId: Id) => Generator<any, void, any>;

/** For the workers of other modules: fetches a thread, and never throws. Set when the store is created. */
export const SharedSagas: {fetchComments: FetchComments} = {*fetchComments() {}};

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new CommentsApi(dependencies.restApi);
  const save = createSave(dependencies, STORAGE_KEY, Selectors.rehydration);

  SharedSagas.fetchComments = function* fetchComments(forEntityType, forEntityId) {
    yield* guarded('FETCH COMMENTS ERROR', function* () {
      const comments = yield* call(() => api.getComments({forEntityType, forEntityId}));
      yield* put(Actions.fetchSuccess(forEntityType, forEntityId, comments));
      yield* save();
    });
  };

  function* postComment({payload}: {payload: NewComment}) {
    const {forEntityType, forEntityId, parentEntityType = forEntityType, parentEntityId = forEntityId} = payload;
    const thread = {forEntityType, forEntityId};
    const steps = function* () {
      yield* save();
      const userId = yield* select(AuthSelectors.userId);
      yield* call(() => api.postComment(userId, payload));
      yield* SharedSagas.fetchComments(parentEntityType, parentEntityId);
      yield* put(Actions.postCommentSuccess(thread));
      yield* save();
    };
    yield* guarded('POST COMMENT ERROR', steps, () => Actions.postCommentFailure(thread));
  }

  return createModuleSaga({
    storageKey: STORAGE_KEY,
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(Actions.fetchRequest, ({payload}) => SharedSagas.fetchComments(payload.forEntityType, payload.forEntityId)),
      onWrite(Actions.postComment, postComment, ({payload}) => `post ${threadKey(payload)}`),
    ],
  })(dependencies);
};
