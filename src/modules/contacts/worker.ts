import {put} from 'typed-redux-saga/macro';

import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {byKey, createModuleSaga, on} from '#/core/store/moduleSaga';
import {onReturn} from '#/core/store/onReturn';

import {Actions} from './actions';
import {ContactsApi} from './api';
import {Selectors} from './slice';
import {createFetching, STORAGE_KEY, type Fetching} from './workers/fetching';
import {createWriting} from './workers/writing';

/** What the workers of other modules may run. Filled when the store is made. */
export const SharedSagas = {} as Pick<Fetching, 'checkDownloadContacts' | 'mergeContactsData'>;

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new ContactsApi(dependencies.restApi);
  const fetching = createFetching(api, dependencies);
  const writing = createWriting(api, fetching);
  const {checkDownloadContacts, mergeContactsData} = fetching;
  Object.assign(SharedSagas, {checkDownloadContacts, mergeContactsData});

  /** One at a time: a new one ends the one that runs. */
  const write = () => 'write';

  return createModuleSaga({
    storageKey: STORAGE_KEY,
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    onReset: writing.forgetForms,
    watch: () => [
      on(Actions.fetchUserData, fetching.fetchUserData, byKey),
      on(Actions.fetchOrganizationData, fetching.fetchOrganizationData, byKey),
      on(Actions.checkDownloadContacts, checkDownloadContacts),
      on(Actions.fetchContactsListRequest, fetching.fetchContactsList),
      on(Actions.fetchContactsListSnapshotRequest, fetching.refreshContactsList),
      on(Actions.fetchContactDependencies, fetching.fetchContactDependencies),
      on(Actions.fetchIndividualPrefix, fetching.fetchIndividualPrefix),
      on(Actions.fetchIndividualSuffix, fetching.fetchIndividualSuffix),
      on(Actions.fetchContactTypesForFilters, fetching.fetchContactTypesForFilters),
      on(
        Actions.fetchOrganizationRelationships,
        fetching.fetchOrganizationRelationships,
        ({contactId}) => `members ${contactId}`,
      ),
      onReturn(function* () {
        yield* put(Actions.fetchContactsListSnapshotRequest());
      }),
      on(Actions.requestUpdateEmail, writing.requestUpdateEmail),
      on(Actions.requestUpdatePhone, writing.requestUpdatePhone),
      on(Actions.requestUpdateWebsite, writing.requestUpdateWebsite, write),
      on(Actions.requestUpdateAddress, writing.requestUpdateAddress, write),
      on(Actions.requestUpdateContact, writing.requestUpdateContact, write),
      on(Actions.requestDeleteItemByEntity, writing.requestDeleteItemByEntity, write),
      on(Actions.requestMakePrimary, writing.requestMakePrimary, write),
      on(Actions.cancelUpdateTask, writing.cancelUpdateTask, ({key}) => (key ? 'cancel' : 'write')),
      on(Actions.removeContactImage, writing.removeContactImage),
    ],
  })(dependencies);
};
