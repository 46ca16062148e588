import {put} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga, on, onWrite} from '#/core/store/moduleSaga';
import {onReturn} from '#/core/store/onReturn';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';
import {refreshPhoneEntry, syncWithPhone} from './addressBook/sync';
import {ContactsApi} from './api';
import {Selectors} from './slice';
import {createFetching, STORAGE_KEY, type Fetching} from './workers/fetching';
import {createWriting} from './workers/writing';

/** Sagas for the workers of other modules. Filled when the store is created. */
export const SharedSagas = {} as Pick<Fetching, 'downloadContacts' | 'checkDownloadContacts' | 'mergeContactsData'>;

type ContactWrite = {payload: {contactId?: Id}; options?: {formId?: string}; requestKey: string};

/** Writes to one contact run one after the other, whatever they change. Creating a contact waits for none. */
const ofContact = ({payload: {contactId}, options, requestKey}: ContactWrite) =>
  contactId ?? options?.formId ?? requestKey;

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new ContactsApi(dependencies.restApi);
  const fetching = createFetching(api, dependencies);
  const writing = createWriting(api);
  const {downloadContacts, checkDownloadContacts, mergeContactsData} = fetching;
  Object.assign(SharedSagas, {downloadContacts, checkDownloadContacts, mergeContactsData});

  return createModuleSaga({
    storageKey: STORAGE_KEY,
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(Actions.fetchUserData, fetching.fetchUserData),
      on(Actions.fetchOrganizationData, fetching.fetchOrganizationData),
      on(Actions.checkDownloadContacts, checkDownloadContacts),
      on(Actions.fetchContactsListRequest, fetching.fetchContactsList),
      on(Actions.fetchContactsListSnapshotRequest, fetching.refreshContactsList),
      on(Actions.fetchContactDependencies, fetching.fetchContactDependencies),
      on(Actions.fetchIndividualPrefix, fetching.fetchIndividualPrefix),
      on(Actions.fetchIndividualSuffix, fetching.fetchIndividualSuffix),
      on(Actions.fetchContactTypesForFilters, fetching.fetchContactTypesForFilters),
      on(Actions.fetchOrganizationRelationships, fetching.fetchMembers),
      on(Actions.refetchOrganizationRelationships, fetching.refetchMembers),
      onReturn(function* () {
        yield* put(Actions.fetchContactsListSnapshotRequest());
      }),
      onWrite(Actions.requestUpdateEmail, writing.requestUpdateEmail, ofContact),
      onWrite(Actions.requestUpdatePhone, writing.requestUpdatePhone, ofContact),
      onWrite(Actions.requestUpdateWebsite, writing.requestUpdateWebsite, ofContact),
      onWrite(Actions.requestUpdateAddress, writing.requestUpdateAddress, ofContact),
      onWrite(Actions.requestUpdateContact, writing.requestUpdateContact, ofContact),
      onWrite(Actions.requestDeleteItemByEntity, writing.requestDeleteItemByEntity, ofContact),
      onWrite(Actions.requestMakePrimary, writing.requestMakePrimary, ofContact),
      onWrite(Actions.removeContactImage, writing.removeContactImage, ({contactId}) => contactId),
      // One after the other, as each depends on the entry that the previous one has left.
      onWrite(Actions.syncWithPhone, syncWithPhone, ({contactId}) => `phone-${contactId}`),
      onWrite(Actions.refreshPhoneEntry, refreshPhoneEntry, ({contact}) => `phone-${contact.contact_id}`),
    ],
  })(dependencies);
};
