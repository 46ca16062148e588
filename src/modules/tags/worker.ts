import {t} from '#/core/i18n/t';
import {alertFailure} from '#/core/store/alertFailure';
import {call, put} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {fetchAndStore} from '#/core/store/fetchAndStore';
import {createModuleSaga, on, onWrite} from '#/core/store/moduleSaga';

import {Actions} from './actions';
import {TagsApi} from './api';
import {Selectors} from './slice';

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new TagsApi(dependencies.restApi);

  function* updateTag({contactId, tagId, isChecked}: ReturnType<typeof Actions.updateTag>) {
    try {
      yield* call(() => (isChecked ? api.selectTag(contactId, tagId) : api.unselectTag(contactId, tagId)));
    } catch (error) {
      yield* alertFailure(error, t('tags.errors.updateError', {entity: t('tags.errors.errorTag')}));
      throw error;
    }
    yield* put(Actions.updateTagSuccess(contactId, tagId, isChecked));
  }

  const getTagsByContact = fetchAndStore(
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
        fetchAndStore(() => api.getAllTagsList(), Actions.fetchAllTagsRequestSuccess),
      ),
    ],
  })(dependencies);
};
