import {createModuleActions} from '#/core/store/moduleActions';
import type {AnyRecord, Id} from '#/core/utils/values';

import type {ContactsState} from './slice';
import type {
  Contact,
  ContactEntity,
  ContactOption,
  ContactsFilter,
  ContactTypeRow,
  ContactWebsite,
  MembersAnswer,
  NewPicture,
  Profile,
  RowEntity,
} from './types';

/**
 * Names the open form (its `componentId`). The answer to a save can get lost after the site has created something: saving
 * the same form once more then changes that, instead of creating it twice.
 */
type FromForm = {formId?: string};

/** Without a row's id a new row is made. Of one that is there only what is given changes. */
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
  /** The user wants a new person in the phone's address book too. */
  storeContact?: boolean;
};

export type ContactUpdateOptions = FromForm & {
  /** A picture picked in the form; null removes the one that the contact has. */
  picture?: NewPicture | null;
};

export type ItemOfContact = {contactId: Id; entity: ContactEntity; id: Id};

export const {Actions, ActionTypes} = createModuleActions('CONTACTS', {
  // What the worker does

  /** Reads a person's profile; without an id the user's own. */
  fetchUserData: (contactId?: Id) => ({contactId, requestKey: `fetchUserData-${contactId ?? ''}`}),
  /** Reads the profile of any contact: an organisation's page, and the forms and interviews about people, too. */
  fetchOrganizationData: (contactId: Id) => ({contactId, requestKey: `fetchOrganizationData-${contactId}`}),
  /** Reads the contacts when one of them isn't held. */
  checkDownloadContacts: (ids: Id[]) => ({ids}),
  /** The list's first page, or the next one. */
  fetchContactsListRequest: (reset: boolean) => ({reset}),
  /** Reads again what the list holds. */
  fetchContactsListSnapshotRequest: () => ({}),
  fetchContactDependencies: () => ({requestKey: 'fetchContactDependencies'}),
  fetchIndividualPrefix: () => ({requestKey: 'fetchIndividualPrefix'}),
  fetchIndividualSuffix: () => ({requestKey: 'fetchIndividualSuffix'}),
  fetchContactTypesForFilters: () => ({requestKey: 'fetchContactTypesForFilters'}),
  /** Members of an organisation or household: the first page, or the next one. */
  fetchOrganizationRelationships: (contactId: Id, reset: boolean) => ({contactId, reset}),
  /** Reads again what is held of them. */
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

  /** Puts a person there, or brings their entry up to date. `isWanted`: the user has agreed to a new one already. */
  syncWithPhone: (contactId: Id, isWanted = false) => ({
    contactId,
    isWanted,
    requestKey: `syncWithPhone-${contactId}`,
  }),
  /** Brings an entry up to date that was made from what the contact was `before`. */
  refreshPhoneEntry: (contact: Profile, before?: Contact) => ({contact, before}),

  // What the slice remembers

  loadSuccess: (data: Partial<ContactsState>) => ({data}),
  fetchStarted: (contactId?: Id) => ({contactId}),
  fetchUserSuccess: (mainData: Contact, websiteData: ContactWebsite[]) => ({mainData, websiteData}),
  fetchOrganizationSuccess: (mainData: Contact, websiteData: ContactWebsite[]) => ({mainData, websiteData}),
  fetchFailure: (contactId?: Id) => ({contactId}),
  fetchContactsSuccess: (data: Contact[]) => ({data}),
  mergeContactsData: (data: Contact[] | Record<string, Contact>) => ({data}),
  fetchContactsListSuccess: (data: Contact[], reset: boolean) => ({data, reset}),
  fetchContactsListError: () => ({}),
  fetchContactsListSnapshotStarted: () => ({}),
  fetchContactsListSnapshotSuccess: (data: Contact[], requestedCount: number) => ({data, requestedCount}),
  fetchContactsListSnapshotError: () => ({}),
  fetchRelationshipsSuccess: (payload: {data: MembersAnswer; contactId: Id; shouldReset: boolean}) => ({payload}),
  fetchRelationshipsFailure: (contactId: Id) => ({contactId}),
  fetchIndividualPrefixSuccess: (payload: ContactOption[]) => ({payload}),
  fetchIndividualSuffixSuccess: (payload: ContactOption[]) => ({payload}),
  fetchContactTypesSuccess: (data: ContactTypeRow[]) => ({data}),
  fetchContactTypesForFiltersSuccess: (data: ContactTypeRow[]) => ({data}),
  fetchContactGenderSuccess: (data: ContactOption[]) => ({data}),
  /** `row` is what the user has made of an e-mail, a phone, a website or an address that was there. */
  changeRowSuccess: (contactId: Id, entity: RowEntity, row: {id: Id}) => ({contactId, entity, row}),
  /** `fields` are what the user has made of a contact: an empty one has been cleared. */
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
