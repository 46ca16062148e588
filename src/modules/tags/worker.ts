import {call, put, select} from 'typed-redux-saga/macro';

import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga, on} from '#/core/store/moduleSaga';
import {reading} from '#/core/store/reading';
import type {TrackedAction} from '#/core/store/requestActions';

import {Actions, requestKeys} from './actions';
import {TagsApi} from './api';
import {Selectors} from './slice';

/** Each contact and each tag stands for itself: a newer request ends an older one only where both ask for the same. */
const byRequestKey = ({requestKey}: TrackedAction) => requestKey;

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
      on(Actions.getTagsByContact, getTagsByContact, byRequestKey),
      on(Actions.updateTag, updateTag, byRequestKey),
      on(
        Actions.fetchAllTagsRequest,
        reading(() => api.getAllTagsList(), Actions.fetchAllTagsRequestSuccess, Actions.fetchAllTagsRequestFailure),
      ),
    ],
  })(dependencies);
};
