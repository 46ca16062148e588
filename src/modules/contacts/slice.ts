import type {OptionValue} from '#/core/api/choicesOf';
import {AppConfig} from '#/core/config/AppConfig';
import {listIn} from '#/core/store/listIn';
import {idsOf, withIds} from '#/core/store/pagedList';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {keyedBy, withoutKey} from '#/core/utils/keyedBy';
import {sameId, type Id} from '#/core/utils/values';

import {Actions} from './actions';
import type {Contact, ContactsFilter, ContactTypeRow, ContactWebsite, Member, Profile, RowEntity} from './types';

export type ContactsState = {
  /** All contacts in `dataById`, in order of arrival. */
  contactIds: string[];
  /** The contacts list, as far as it was loaded. */
  contactListIds: string[];
  /** Members of organisations and households: the relationships' ids, then the relationships, by the contact's id. */
  relationshipsIdsByContactId: Record<string, string[]>;
  relationshipsDataById: Record<string, Record<string, Member>>;
  /** By contact id, as two profiles may be open at once. */
  relationshipsListLastPageLoaded: Record<string, boolean>;
  relationshipsTotalCount: Record<string, number>;
  /** Every contact that was fetched, by whichever module. */
  dataById: Record<string, Contact>;
  /** Ids of the contacts' entries in the phone's address book, by contact id. */
  storedIdsForSync: Record<string, string>;
  showSyncAlerts: boolean;
  contactTypesByName: Record<string, ContactTypeRow>;
  /** Top-level types only. */
  contactTypesForFilters: ContactTypeRow[];
  contactGenderByName: Record<string, OptionValue>;
  fetchRelationshipsInProgress: Record<string, boolean>;
  /** Whether the last request for members has failed. */
  relationshipsFailed: Record<string, boolean>;
  fetchContactsListInProgress: boolean;
  fetchContactsListSnapshotInProgress: boolean;
  contactsListLastPageLoaded: boolean;
  /** Whether the last request for the list has failed. */
  contactsListFailed: boolean;
  /** Filter and order with which the list was fetched. */
  contactsListReadChoice: string;
  filter: ContactsFilter;
  /** Whether the user has applied a filter. */
  useFilter: boolean;
  /** A sort option's value, such as "last_name desc"; empty for the first default one. */
  sortBy: string;
  prefix: OptionValue[];
  suffix: OptionValue[];
};

declare module '#/core/store/RootState' {
  interface RootState {
    contacts: ContactsState;
  }
}

export const EMPTY_FILTER: ContactsFilter = {display_name: '', contact_type: '', tag: [], group: []};

export const INITIAL_STATE: ContactsState = {
  contactIds: [],
  contactListIds: [],
  relationshipsIdsByContactId: {},
  relationshipsDataById: {},
  relationshipsListLastPageLoaded: {},
  relationshipsTotalCount: {},
  dataById: {},
  storedIdsForSync: {},
  showSyncAlerts: true,
  contactTypesByName: {},
  contactTypesForFilters: [],
  contactGenderByName: {},
  fetchRelationshipsInProgress: {},
  relationshipsFailed: {},
  fetchContactsListInProgress: false,
  fetchContactsListSnapshotInProgress: false,
  contactsListLastPageLoaded: false,
  contactsListFailed: false,
  contactsListReadChoice: '',
  filter: EMPTY_FILTER,
  useFilter: false,
  sortBy: '',
  prefix: [],
  suffix: [],
};

const contactsList = listIn(
  'contacts',
  INITIAL_STATE,
  {
    ids: 'contactListIds',
    isLastPage: 'contactsListLastPageLoaded',
    isFetching: 'fetchContactsListInProgress',
    isRefetching: 'fetchContactsListSnapshotInProgress',
    hasFailed: 'contactsListFailed',
    readChoice: 'contactsListReadChoice',
  },
  {
    idField: 'contact_id',
    limit: () => AppConfig.contacts.shareable.pageLimit,
    choice: ({filter, sortBy}) => ({filter, order: sortBy}),
  },
);

/** Members of organisations and households, by the contact's id. */
const members = listIn(
  'contacts',
  INITIAL_STATE,
  {
    ids: 'relationshipsIdsByContactId',
    records: 'relationshipsDataById',
    isLastPage: 'relationshipsListLastPageLoaded',
    isFetching: 'fetchRelationshipsInProgress',
    hasFailed: 'relationshipsFailed',
  },
  {limit: () => AppConfig.contacts.organization.relationships.options.limit},
);

export const lists = {contactsList, members};

/** Whether a contact has all fields of a profile, not only those of a list's row. */
export const isProfile = (contact?: Contact): contact is Profile => Boolean(contact?.websites);

/** Rows of lists have fewer fields than profiles, so their empty fields and lists don't count, except for a picture. */
const canReplace = (field: string, value: unknown) =>
  typeof value !== 'object' && value !== undefined && (value !== '' || field === 'image_URL');

/**
 * Returns `stored` with the changes in a list's row, as somebody else may have renamed the contact or removed their
 * picture. Returns `stored` itself if nothing is new.
 */
const withRow = (stored: Contact, row: Contact): Contact => {
  const news = Object.entries(row).filter(
    ([field, value]) =>
      !Object.hasOwn(stored, field) || (canReplace(field, value) && String(value) !== String(stored[field])),
  );
  return news.length ? {...stored, ...Object.fromEntries(news)} : stored;
};

const withRows = (state: ContactsState, rows: readonly Contact[]): ContactsState => {
  const changed: Record<string, Contact> = {};
  const newIds: string[] = [];
  for (const row of rows) {
    const [id] = idsOf([row], 'contact_id');
    if (id === undefined) continue;
    const stored = changed[id] ?? state.dataById[id];
    const next = stored ? withRow(stored, row) : row;
    if (!stored) newIds.push(id);
    if (next !== stored) changed[id] = next;
  }
  if (!Object.keys(changed).length) return state;
  return {
    ...state,
    dataById: {...state.dataById, ...changed},
    contactIds: newIds.length ? [...state.contactIds, ...newIds] : state.contactIds,
  };
};

/** A contact's e-mails, phones, websites or addresses, as far as they are in the store. */
export const contactRows = (contact: Contact | undefined, entity: RowEntity): readonly {id: Id}[] =>
  (entity === 'Website' ? contact?.websites : contact?.[`api.${entity}.get`]?.values) ?? [];

/** The contact's field that holds these rows. */
export const fieldWithRows = (entity: RowEntity, rows: readonly {id: Id}[]) =>
  (entity === 'Website' ? {websites: rows} : {[`api.${entity}.get`]: {values: rows}}) as Partial<Contact>;

const withRowOf = (contact: Contact, entity: RowEntity, row: {id: Id}): Contact => {
  const stored = contactRows(contact, entity);
  const isStored = stored.some(({id}) => sameId(id, row.id));
  const rows = isStored ? stored.map((one) => (sameId(one.id, row.id) ? {...one, ...row} : one)) : [...stored, row];
  return {...contact, ...fieldWithRows(entity, rows)};
};

const addressLine = ({country, state_province_name, city, street_address, postal_code}: Contact) =>
  [country, state_province_name, city, street_address, postal_code].filter(Boolean).join(', ');

const withProfile = (state: ContactsState, profile: Contact, websites: ContactWebsite[]): ContactsState => {
  const id = String(profile.id);
  return {
    ...state,
    dataById: {...state.dataById, [id]: {...profile, address: addressLine(profile), websites}},
    contactIds: withIds(state.contactIds, idsOf([profile], 'contact_id')),
  };
};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))

    // Profiles
    .addCase(Actions.fetchUserSuccess, (state, {mainData, websiteData}) => withProfile(state, mainData, websiteData))
    .addCase(Actions.fetchOrganizationSuccess, (state, {mainData, websiteData}) =>
      withProfile(state, mainData, websiteData),
    )

    // Contacts from lists and other modules
    .addCase(Actions.fetchContactsSuccess, (state, {data}) => withRows(state, data))
    .addCase(Actions.mergeContactsData, (state, {data}) => withRows(state, Object.values(data)))
    .addCase(Actions.changeContactSuccess, (state, {contactId, fields}) => {
      const {[contactId]: stored} = state.dataById;
      return stored ? {...state, dataById: {...state.dataById, [contactId]: {...stored, ...fields}}} : state;
    })
    .addCase(Actions.changeRowSuccess, (state, {contactId, entity, row}) => {
      const {[contactId]: stored} = state.dataById;
      return stored ? {...state, dataById: {...state.dataById, [contactId]: withRowOf(stored, entity, row)}} : state;
    })
    .addCase(Actions.deleteContactSuccess, (state, {contactId}) => {
      return {
        ...contactsList.without(state, contactId),
        dataById: withoutKey(state.dataById, contactId),
        // The copy in the phone's address book stays: it belongs to the user.
        storedIdsForSync: withoutKey(state.storedIdsForSync, contactId),
        contactIds: state.contactIds.filter((id) => !sameId(id, contactId)),
      };
    })

    // The contacts list
    .addCase(Actions.fetchContactsListRequest, (state) => contactsList.started(state))
    .addCase(Actions.fetchContactsListSuccess, (state, {data, reset}) =>
      contactsList.pageFetched(withRows(state, data), data, reset),
    )
    .addCase(Actions.fetchContactsListError, (state) => contactsList.failed(state))
    .addCase(Actions.fetchContactsListSnapshotStarted, (state) => contactsList.refetchStarted(state))
    .addCase(Actions.fetchContactsListSnapshotSuccess, (state, {data, requestedCount}) =>
      contactsList.refetched(withRows(state, data), data, requestedCount),
    )
    .addCase(Actions.fetchContactsListSnapshotError, (state) => contactsList.refetchFailed(state))
    .addCase(Actions.applyFilters, (state, {data}) => ({...state, filter: data, useFilter: true}))
    .addCase(Actions.clearFilters, (state) => ({...state, filter: EMPTY_FILTER, useFilter: false}))
    .addCase(Actions.setSortBy, (state, {sortBy}) => ({...state, sortBy}))

    // Members of organisations and households
    .addCase(Actions.fetchOrganizationRelationships, (state, {contactId}) => members.started(state, String(contactId)))
    .addCase(Actions.fetchRelationshipsSuccess, (state, {payload: {data, contactId, shouldReset}}) => ({
      ...members.pageFetched(state, Object.values(data.values ?? {}), shouldReset, String(contactId)),
      relationshipsTotalCount: {...state.relationshipsTotalCount, [contactId]: Number(data.total_count ?? 0)},
    }))
    .addCase(Actions.fetchRelationshipsFailure, (state, {contactId}) => members.failed(state, String(contactId)))

    // Options for forms and filters
    .addCase(Actions.fetchIndividualPrefixSuccess, (state, {payload}) => ({...state, prefix: payload}))
    .addCase(Actions.fetchIndividualSuffixSuccess, (state, {payload}) => ({...state, suffix: payload}))
    .addCase(Actions.fetchContactTypesSuccess, (state, {data}) => ({
      ...state,
      contactTypesByName: keyedBy(data, 'name'),
    }))
    .addCase(Actions.fetchContactTypesForFiltersSuccess, (state, {data}) => ({...state, contactTypesForFilters: data}))
    .addCase(Actions.fetchContactGenderSuccess, (state, {data}) => ({
      ...state,
      contactGenderByName: keyedBy(data, 'name'),
    }))

    // Copies in the phone's address book
    .addCase(Actions.storeIdsForSync, (state, {id, record}) => ({
      ...state,
      storedIdsForSync: {...state.storedIdsForSync, [id]: record},
    }))
    .addCase(Actions.removeIdForSync, (state, {id}) => ({
      ...state,
      storedIdsForSync: withoutKey(state.storedIdsForSync, id),
    }))
    .addCase(Actions.hideSyncAlerts, (state) => ({...state, showSyncAlerts: false})),
);

export const Selectors = {
  rehydration: ({contacts}: RootState): ContactsState => members.forStorage(contactsList.forStorage(contacts)),
  dataById: ({contacts}: RootState) => contacts.dataById,
  /** Selects one contact: `useAppSelector(Selectors.contact(id))` only re-renders when that one has changed. */
  contact:
    (id: Id | null | undefined) =>
    ({contacts}: RootState): Contact | undefined =>
      contacts.dataById[id ?? ''],
  contactGenderNames: ({contacts}: RootState) => Object.keys(contacts.contactGenderByName),
  contactTypeNames: ({contacts}: RootState) => Object.keys(contacts.contactTypesByName),
  filter: ({contacts}: RootState) => contacts.filter,
  sortBy: ({contacts}: RootState) => contacts.sortBy,
};
