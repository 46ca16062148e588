import {call, put, select} from 'typed-redux-saga/macro';

import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga, on, onWrite} from '#/core/store/moduleSaga';
import {reading} from '#/core/store/reading';

import {Actions, requestKeys} from './actions';
import {TagsApi} from './api';
import {Selectors} from './slice';

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new TagsApi(dependencies.restApi);

  function* updateTag({contactId, tagId, isChecked}: ReturnType<typeof Actions.updateTag>) {
    yield* call(() => (isChecked ? api.selectTag(contactId, tagId) : api.unselectTag(contactId, tagId)));
    yield* put(Actions.updateTagSuccess(contactId, tagId, isChecked));
    // What is being read may be from before the change.
    const status = yield* select(({global}) => global.requestStatus[requestKeys.getTags(contactId)]);
    if (status === 'inprogress') yield* put(Actions.getTagsByContact(contactId));
  }

  const getTagsByContact = reading(
    ({contactId}: ReturnType<typeof Actions.getTagsByContact>) => api.getTagsByContact(contactId),
    (tags, {contactId}) => Actions.fetchTagsByContactSuccess(contactId, tags),
  );

  return createModuleSaga({
    storageKey: 'tags',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(Actions.getTagsByContact, getTagsByContact),
      onWrite(Actions.updateTag, updateTag),
      on(
        Actions.fetchAllTagsRequest,
        reading(() => api.getAllTagsList(), Actions.fetchAllTagsRequestSuccess),
      ),
    ],
  })(dependencies);
};
