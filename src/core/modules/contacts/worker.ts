import {call, put, select} from 'typed-redux-saga/macro';

import {Selectors as AuthSelectors} from '#/core/modules/auth/slice';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {GlobalActionTypes, type GlobalActions} from '#/core/store/globalActions';
import {createModuleSaga} from '#/core/store/moduleSaga';

import {Actions, ActionTypes} from './actions';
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

  return createModuleSaga({
    storageKey: STORAGE_KEY,
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    onReset: writing.forgetForms,
    watch: () => ({
      [ActionTypes.FETCH_USER_DATA]: fetching.fetchUserData,
      [ActionTypes.FETCH_ORGANIZATION_DATA]: fetching.fetchOrganizationData,
      [ActionTypes.CHECK_DOWNLOAD_CONTACTS]: checkDownloadContacts,
      [ActionTypes.FETCH_CONTACTS_LIST_REQUEST]: fetching.fetchContactsList,
      [ActionTypes.FETCH_CONTACTS_LIST_SNAPSHOT_REQUEST]: fetching.refreshContactsList,
      [ActionTypes.FETCH_CONTACT_DEPENDENCIES]: fetching.fetchContactDependencies,
      [ActionTypes.FETCH_INDIVIDUAL_PREFIX]: fetching.fetchIndividualPrefix,
      [ActionTypes.FETCH_INDIVIDUAL_SUFFIX]: fetching.fetchIndividualSuffix,
      [ActionTypes.FETCH_CONTACT_TYPES_FOR_FILTERS]: fetching.fetchContactTypesForFilters,
      [ActionTypes.FETCH_ORGANIZATION_RELATIONSHIPS]: fetching.fetchOrganizationRelationships,
      *[GlobalActionTypes.ON_APP_FG]({appLaunch}: GlobalActions['ON_APP_FG']) {
        // At a launch what is held shows first: thousands of rows read again would hold up the first screen.
        if (appLaunch) yield* call(() => NavigationService.firstScreen);
        if (yield* select(AuthSelectors.isLoggedIn)) yield* put(Actions.fetchContactsListSnapshotRequest());
      },
      [ActionTypes.REQUEST_UPDATE_EMAIL]: writing.requestUpdateEmail,
      [ActionTypes.REQUEST_UPDATE_PHONE]: writing.requestUpdatePhone,
      [ActionTypes.REQUEST_UPDATE_WEBSITE]: writing.requestUpdateWebsite,
      [ActionTypes.REQUEST_UPDATE_ADDRESS]: writing.requestUpdateAddress,
      [ActionTypes.REQUEST_UPDATE_CONTACT]: writing.requestUpdateContact,
      [ActionTypes.REQUEST_DELETE_ITEM_BY_ENTITY]: writing.requestDeleteItemByEntity,
      [ActionTypes.REQUEST_MAKE_PRIMARY]: writing.requestMakePrimary,
      [ActionTypes.CANCEL_UPDATE_TASK]: writing.cancelUpdateTask,
      [ActionTypes.REMOVE_CONTACT_IMAGE]: writing.removeContactImage,
    }),
  })(dependencies);
};
