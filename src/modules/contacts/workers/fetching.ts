import {upToDate} from '#/core/api/siteWrites';
import {call, put, select, spawn} from '#/core/store/effects';
import type {WorkerDependencies} from '#/core/store/FeatureModule';
import {fetchAndStore} from '#/core/store/fetchAndStore';
import {createSave, guarded, untilReset, type Steps} from '#/core/store/moduleSaga';
import {createPagedList, type PageRequest} from '#/core/store/pagedList';
import {readRecord} from '#/core/store/readRecord';
import {settleAll} from '#/core/store/settleAll';
import type {Id} from '#/core/utils/values';
import {SharedSagas as GlobalSagas} from '#/modules/global';

import {Actions} from '../actions';
import type {ContactsApi} from '../api';
import {lists, Selectors} from '../slice';
import type {Contact} from '../types';

export const STORAGE_KEY = 'contacts-data';
const ROWS_AT_ONCE = 500;

export const createFetching = (api: ContactsApi, dependencies: WorkerDependencies) => {
  // Profiles

  function* fetchGenders() {
    yield* put(Actions.fetchContactGenderSuccess(yield* call(() => api.getContactGenders())));
  }

  function* fetchContactTypes() {
    yield* put(Actions.fetchContactTypesSuccess(yield* call(() => api.getContactTypes())));
  }

  /** Fetches lists that a profile refers to, in the background. If one is refused, the others are still fetched. */
  function* fetchInBackground(...lists: Steps[]) {
    yield* spawn(untilReset, () => guarded('FETCH LISTS OF CONTACT ERROR', () => settleAll(lists)));
  }

  const readProfile = (read: () => Promise<Contact>, contactId: Id = '') =>
    readRecord({
      // In one `upToDate`, so that a write in between repeats both requests.
      read: () =>
        upToDate(async () => {
          const [profile, websites] = await Promise.all([read(), api.getWebsiteLinks(contactId)]);
          return {profile, websites};
        }),
      isGone: (error) => api.isContactGone(error, contactId),
      gone: () => Actions.deleteContactSuccess(contactId),
    });

  const save = createSave(dependencies, STORAGE_KEY, Selectors.rehydration);

  function* fetchUserData({contactId}: {contactId?: Id}) {
    const {profile, websites} = yield* readProfile(() => api.getUserData(contactId), contactId);
    yield* put(Actions.fetchUserSuccess(profile, websites));
    const genders = yield* select(Selectors.contactGenderNames);
    // Genders are fetched if there are none yet, or if the contact's is missing.
    const isGenderKnown = genders.length > 0 && (!profile.gender || genders.includes(profile.gender));
    yield* fetchInBackground(
      () => GlobalSagas.fetchAddressTypesRequest(profile['api.Address.get']?.values),
      () => GlobalSagas.checkFetchPhoneTypes(profile['api.Phone.get']?.values),
      () => GlobalSagas.checkFetchWebsiteTypes(websites),
      ...(isGenderKnown ? [] : [fetchGenders]),
    );
    yield* save();
  }

  function* fetchOrganizationData({contactId}: {contactId: Id}) {
    const {profile, websites} = yield* readProfile(() => api.getOrganizationData(contactId), contactId);
    yield* put(Actions.fetchOrganizationSuccess(profile, websites));
    const {contact_sub_type: subTypes} = profile;
    const known = yield* select(Selectors.contactTypeNames);
    const areTypesKnown = !Array.isArray(subTypes) || subTypes.every((name) => known.includes(name));
    yield* fetchInBackground(
      () => GlobalSagas.fetchAddressTypesRequest(profile['api.Address.get']?.values),
      ...(areTypesKnown ? [] : [fetchContactTypes]),
    );
    yield* save();
  }

  // Contacts that records of other modules refer to

  /** Fetches those of the contacts that aren't stored yet. */
  function* downloadContacts(ids?: readonly Id[] | null) {
    const stored = yield* select(Selectors.dataById);
    const missing = [...new Set(ids?.map(String))].filter((id) => id && !Object.hasOwn(stored, id));
    // An e-mail to all members refers to thousands: in one response, they could take too long.
    for (let i = 0; i < missing.length; i += ROWS_AT_ONCE) {
      const batch = missing.slice(i, i + ROWS_AT_ONCE);
      yield* put(Actions.fetchContactsSuccess(yield* call(() => api.getContacts(batch))));
    }
  }

  /** Like `downloadContacts`, but only logs a failure, for records that are also shown without their contacts. */
  function* checkDownloadContacts({ids}: {ids?: readonly Id[] | null}) {
    yield* guarded('FETCH CONTACTS ERROR', () => downloadContacts(ids));
  }

  function* mergeContactsData({data}: {data?: Contact[] | Record<string, Contact> | null}) {
    if (data && Object.keys(data).length) yield* put(Actions.mergeContactsData(data));
  }

  // Lists

  const contactsList = createPagedList({
    name: 'CONTACTS LIST',
    list: lists.contactsList,
    *fetchRows(range) {
      const state = yield* select();
      return yield* call(() => api.getContactsList(range, Selectors.filter(state), Selectors.sortBy(state)));
    },
    pageFetched: (rows, {reset}: PageRequest) => Actions.fetchContactsListSuccess(rows, Boolean(reset)),
    pageFailed: Actions.fetchContactsListError,
    refetching: {
      started: Actions.fetchContactsListSnapshotStarted,
      fetched: Actions.fetchContactsListSnapshotSuccess,
      failed: Actions.fetchContactsListSnapshotError,
    },
  });

  const members = createPagedList({
    name: 'RELATIONSHIPS',
    list: lists.members,
    keyOf: ({contactId}: {contactId: Id; reset?: boolean}) => String(contactId),
    *fetchRows(range, {contactId}) {
      return yield* call(() => api.getActiveRelationships(contactId, range));
    },
    pageFetched: (data, {contactId, reset}) =>
      Actions.fetchRelationshipsSuccess({data, contactId, shouldReset: Boolean(reset)}),
    pageFailed: ({contactId}) => Actions.fetchRelationshipsFailure(contactId),
  });

  return {
    fetchUserData,
    fetchOrganizationData,
    downloadContacts,
    checkDownloadContacts,
    mergeContactsData,
    fetchContactsList: contactsList.fetchPage,
    refreshContactsList: contactsList.refetchRows,
    fetchMembers: members.fetchPage,
    refetchMembers: members.refetchRows,

    fetchContactDependencies: () => settleAll([fetchGenders, fetchContactTypes]),
    fetchIndividualPrefix: fetchAndStore(() => api.getIndividualPrefix(), Actions.fetchIndividualPrefixSuccess),
    fetchIndividualSuffix: fetchAndStore(() => api.getIndividualSuffix(), Actions.fetchIndividualSuffixSuccess),
    fetchContactTypesForFilters: fetchAndStore(
      () => api.fetchContactTypesForFilters(),
      Actions.fetchContactTypesForFiltersSuccess,
    ),
  };
};

export type Fetching = ReturnType<typeof createFetching>;
