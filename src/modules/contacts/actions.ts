import type {OptionValue} from '#/core/api/choicesOf';
import {createModuleActions} from '#/core/store/moduleActions';
import type {AnyRecord, Id} from '#/core/utils/values';

import type {ContactsState} from './slice';
import type {
  Contact,
  ContactEntity,
  ContactsFilter,
  ContactTypeRow,
  ContactWebsite,
  MembersResponse,
  NewPicture,
  Profile,
  RowEntity,
} from './types';

/**
 * `formId` is the `componentId` of the open form. If the response to a save got lost, saving the form again updates
 * what the site has created, instead of creating it twice.
 */
type FromForm = {formId?: string};

/** Without the row's id a new row is created. Otherwise only the given fields change. */
export type EmailUpdate = FromForm & {contactId: Id; emailId?: Id; email?: string; type?: string};
export type PhoneUpdate = FromForm & {contactId: Id; phoneId?: Id; phone?: string; type?: string; phoneExt?: string};
export type WebsiteUpdate = FromForm & {contactId: Id; websiteId?: Id; website?: string; type?: Id};
export type AddressUpdate = FromForm & {
  contactId: Id;
  addressId?: Id;
  streetAddress?: string;
  supplementalAddress1?: string;
  city?: string;
  postalCode?: string;
  country?: Id;
  stateProvince?: Id;
  locationType?: string;
};

/** The contact's fields as the server names them. Without `contactId` and `id` a contact is created. */
export type ContactUpdate = AnyRecord & {
  contactId?: Id;
  id?: Id;
  contact_type?: string;
  /** Whether to add the new person to the phone's address book, too. */
  storeContact?: boolean;
};

export type ContactUpdateOptions = FromForm & {
  /** A picture picked in the form; null removes the one that the contact has. */
  picture?: NewPicture | null;
};

export type ItemOfContact = {contactId: Id; entity: ContactEntity; id: Id};

export const {Actions, ActionTypes} = createModuleActions('CONTACTS', {
  // Handled by the worker

  /** Fetches a person's profile, by default the user's own. */
  fetchUserData: (contactId?: Id) => ({contactId, requestKey: `fetchUserData-${contactId ?? ''}`}),
  /** Fetches the profile of any contact: for organisations' pages, and for forms and interviews about people. */
  fetchOrganizationData: (contactId: Id) => ({contactId, requestKey: `fetchOrganizationData-${contactId}`}),
  /** Fetches the contacts that aren't in the store. */
  checkDownloadContacts: (ids: Id[]) => ({ids}),
  /** Fetches the first page of the list, or the next one. */
  fetchContactsListRequest: (reset: boolean) => ({reset}),
  /** Re-fetches the loaded rows of the list. */
  fetchContactsListSnapshotRequest: () => ({}),
  fetchContactDependencies: () => ({requestKey: 'fetchContactDependencies'}),
  fetchIndividualPrefix: () => ({requestKey: 'fetchIndividualPrefix'}),
  fetchIndividualSuffix: () => ({requestKey: 'fetchIndividualSuffix'}),
  fetchContactTypesForFilters: () => ({requestKey: 'fetchContactTypesForFilters'}),
  /** Fetches members of an organisation or household: the first page, or the next one. */
  fetchOrganizationRelationships: (contactId: Id, reset: boolean) => ({contactId, reset}),
  /** Re-fetches the loaded members. */
  refetchOrganizationRelationships: (contactId: Id) => ({contactId}),

  // Writes

  requestUpdateEmail: (payload: EmailUpdate) => ({payload, requestKey: `updateEmail-${payload.contactId}`}),
  requestUpdatePhone: (payload: PhoneUpdate) => ({payload, requestKey: `updatePhone-${payload.contactId}`}),
  requestUpdateWebsite: (payload: WebsiteUpdate) => ({payload, requestKey: `updateWebsite-${payload.contactId}`}),
  requestUpdateAddress: (payload: AddressUpdate) => ({payload, requestKey: `updateAddress-${payload.contactId}`}),
  /** `email` and `phone` are those of a new contact. */
  requestUpdateContact: (payload: ContactUpdate, email?: string, phone?: string, options?: ContactUpdateOptions) => ({
    payload,
    email,
    phone,
    options,
    requestKey: payload.contactId ? `updateContact-${payload.contactId}` : 'createContact',
  }),
  requestDeleteItemByEntity: (payload: ItemOfContact) => ({
    payload,
    requestKey: `delete${payload.entity}-${payload.contactId}`,
  }),
  requestMakePrimary: (payload: ItemOfContact) => ({payload, requestKey: `makePrimary-${payload.contactId}`}),
  removeContactImage: (contactId: Id) => ({contactId, requestKey: `updateContact-${contactId}`}),

  // The phone's address book

  /** Adds a person to it, or updates their entry. `isWanted`: the user has already agreed to a new entry. */
  syncWithPhone: (contactId: Id, isWanted = false) => ({
    contactId,
    isWanted,
    requestKey: `syncWithPhone-${contactId}`,
  }),
  /** Updates the entry of a contact. `before` is the profile that the entry was made from. */
  refreshPhoneEntry: (contact: Profile, before?: Contact) => ({contact, before}),

  // Handled by the slice

  loadSuccess: (data: Partial<ContactsState>) => ({data}),
  fetchUserSuccess: (mainData: Contact, websiteData: ContactWebsite[]) => ({mainData, websiteData}),
  fetchOrganizationSuccess: (mainData: Contact, websiteData: ContactWebsite[]) => ({mainData, websiteData}),
  fetchContactsSuccess: (data: Contact[]) => ({data}),
  mergeContactsData: (data: Contact[] | Record<string, Contact>) => ({data}),
  fetchContactsListSuccess: (data: Contact[], reset: boolean) => ({data, reset}),
  fetchContactsListError: () => ({}),
  fetchContactsListSnapshotStarted: () => ({}),
  fetchContactsListSnapshotSuccess: (data: Contact[], requestedCount: number) => ({data, requestedCount}),
  fetchContactsListSnapshotError: () => ({}),
  fetchRelationshipsSuccess: (payload: {data: MembersResponse; contactId: Id; shouldReset: boolean}) => ({payload}),
  fetchRelationshipsFailure: (contactId: Id) => ({contactId}),
  fetchIndividualPrefixSuccess: (payload: OptionValue[]) => ({payload}),
  fetchIndividualSuffixSuccess: (payload: OptionValue[]) => ({payload}),
  fetchContactTypesSuccess: (data: ContactTypeRow[]) => ({data}),
  fetchContactTypesForFiltersSuccess: (data: ContactTypeRow[]) => ({data}),
  fetchContactGenderSuccess: (data: OptionValue[]) => ({data}),
  /** `row` has the changed fields of an e-mail, phone, website or address. */
  changeRowSuccess: (contactId: Id, entity: RowEntity, row: {id: Id}) => ({contactId, entity, row}),
  /** `fields` are those that the user has changed. An empty one was cleared. */
  changeContactSuccess: (contactId: Id, fields: Partial<Contact>) => ({contactId, fields}),
  deleteContactSuccess: (contactId: Id) => ({contactId}),
  applyFilters: (data: ContactsFilter) => ({data}),
  clearFilters: () => ({}),
  setSortBy: (sortBy: string) => ({sortBy}),
  /** `record` is the id of the contact's copy in the phone's address book. */
  storeIdsForSync: (id: Id, record: string) => ({id, record}),
  removeIdForSync: (id: Id) => ({id}),
  hideSyncAlerts: () => ({}),
});
