import {choicesOf, type OptionValue} from '#/core/api/choicesOf';
import {deleteOnce, findNewRecords, getNewest, isGone} from '#/core/api/lostResponses';
import {ALL_CHOICES, ALL_ROWS, type RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import type {PageRange} from '#/core/store/pagedList';
import {parseSortFromString} from '#/core/utils/ApiUtils';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {AnyRecord, Id} from '#/core/utils/values';
import {files} from '#/platform/files';

import type {AddressUpdate, EmailUpdate, PhoneUpdate, WebsiteUpdate} from './actions';
import type {
  Contact,
  ContactEntity,
  ContactsFilter,
  ContactTypeRow,
  ContactWebsite,
  MembersResponse,
  NewPicture,
  RowEntity,
} from './types';

const PICTURE_TIMEOUT = 30000;

/** Files that aren't named as PNG count as JPEG on the site. */
const pictureType = (fileName: string) => `image/${fileName.split('.')[1] === 'png' ? 'png' : 'jpeg'}`;

export class ContactsApi {
  constructor(private api: RestApi) {}

  // Profiles

  getUserData(contactId?: Id) {
    const {apiFields, apiExtraRequests} = AppConfig.contacts.userProfile;
    return this.api.get<Contact>('Contact', contactId || this.api.options.userId, {
      fields: apiFields,
      extraRequests: apiExtraRequests,
    });
  }

  getOrganizationData(contactId: Id) {
    const {apiFields, apiExtraRequests} = AppConfig.contacts.organization;
    return this.api.get<Contact>('Contact', contactId, {
      fields: apiFields,
      extraRequests: QuilleryUtils.extractRequest(apiExtraRequests, {id: contactId}),
    });
  }

  /** Whether fetching the contact has failed because it was deleted, or merged with another one. */
  isContactGone(error: unknown, id: Id) {
    return isGone(error, this.api, 'Contact', id);
  }

  getWebsiteLinks(contactId?: Id) {
    return this.api.getList<ContactWebsite>('Website', {
      fields: AppConfig.entities.website.apiFields,
      filters: {contact_id: contactId || this.api.options.userId},
    });
  }

  /** Returns the whole response, with the total count. This request takes the range among its filters. */
  getActiveRelationships(contactId: Id, range: PageRange) {
    const {apiFields, filters, options} = AppConfig.contacts.organization.relationships;
    return this.api.getList<MembersResponse>(
      'Relationship',
      {fields: apiFields, filters: {...filters, contact_id_b: contactId, options: {...options, ...range}}},
      true,
    );
  }

  // Lists

  getContacts(ids: Id[]) {
    const {apiFields, filters} = AppConfig.contacts.shareable;
    return this.api.getList<Contact>('Contact', {
      fields: apiFields,
      filters: {...filters, contact_id: {IN: ids}},
      limit: ALL_ROWS,
    });
  }

  getContactsList({offset, limit}: PageRange, filter?: ContactsFilter, sort?: string) {
    const {shareable, sortOptions} = AppConfig.contacts;
    return this.api.getList<Contact>('Contact', {
      fields: shareable.apiFields,
      filters: filter ?? shareable.filters,
      ...parseSortFromString(sort || sortOptions.default[0].value),
      limit,
      offset,
    });
  }

  // Options for forms and filters

  getContactGenders() {
    return this.getOptions('gender');
  }

  getIndividualPrefix() {
    return this.getOptions('individual_prefix');
  }

  getIndividualSuffix() {
    return this.getOptions('individual_suffix');
  }

  getContactTypes() {
    const {fields} = AppConfig.contacts.organization.apiContactTypes;
    return this.api.getList<ContactTypeRow>('ContactType', {fields, ...ALL_CHOICES});
  }

  fetchContactTypesForFilters() {
    return this.api.getList<ContactTypeRow>('ContactType', {filters: {parent_id: {'IS NULL': 1}}, ...ALL_CHOICES});
  }

  private getOptions(group: string) {
    return this.api.getList<OptionValue>('OptionValue', choicesOf(group));
  }

  // Writes: without an id a new row is created

  updateEmail({contactId, emailId, email, type}: EmailUpdate) {
    return this.api.post('Email', {fields: {contact_id: contactId, id: emailId, email, location_type_id: type}});
  }

  updatePhone({contactId, phoneId, phone, type, phoneExt}: PhoneUpdate) {
    return this.api.post('Phone', {
      fields: {contact_id: contactId, id: phoneId, phone, phone_type_id: type, phone_ext: phoneExt},
    });
  }

  updateWebsite({contactId, websiteId, website, type}: WebsiteUpdate) {
    return this.api.post('Website', {
      fields: {contact_id: contactId, id: websiteId, url: website, website_type_id: type},
    });
  }

  updateAddress(address: AddressUpdate) {
    return this.api.post('Address', {
      fields: {
        contact_id: address.contactId,
        id: address.addressId,
        street_address: address.streetAddress,
        supplemental_address_1: address.supplementalAddress1,
        city: address.city,
        postal_code: address.postalCode,
        country_id: address.country,
        state_province_id: address.stateProvince,
        location_type_id: address.locationType,
      },
    });
  }

  updateToMakePrimary(entity: ContactEntity, id: Id) {
    return this.api.post(entity, {fields: {id, is_primary: 1}});
  }

  deleteItemByEntity(entity: ContactEntity, id: Id) {
    return deleteOnce(this.api, entity, id);
  }

  // After a write whose response was lost

  /** Returns the ids of a contact's rows with exactly these values. */
  async findRows(entity: RowEntity, contactId: Id, values: AnyRecord) {
    const rows = await getNewest<AnyRecord>(this.api, entity, {
      fields: ['id', ...Object.keys(values)],
      filters: {contact_id: contactId},
      limit: ALL_ROWS,
    });
    const isMatching = (row: AnyRecord) =>
      Object.entries(values).every(([field, value]) => String(row[field] ?? '') === String(value ?? ''));
    return rows.filter(isMatching).map(({id}) => id as Id);
  }

  findNewContacts({contact_type, first_name, last_name, organization_name, household_name}: Contact, since: number) {
    const names = {first_name, last_name, organization_name, household_name};
    return findNewRecords(this.api, 'Contact', {contact_type, ...names}, since);
  }

  // The contact itself

  /** Returns the written contact: in a list, or in a record under its id. */
  updateContact(fields: AnyRecord) {
    return this.api.post('Contact', {fields});
  }

  async updateContactImage(contactId: Id, {uri, fileName = uri.slice(uri.lastIndexOf('/') + 1)}: NewPicture) {
    const form = new FormData();
    form.append('image_file', await files.forUpload(uri, fileName, pictureType(fileName)));
    form.append('method', 'UploadPic');
    await this.sendPictureForm(contactId, form);
  }

  async removeContactImage(contactId: Id) {
    const form = new FormData();
    form.append('method', 'DeletePic');
    await this.sendPictureForm(contactId, form);
  }

  private sendPictureForm(contactId: Id, form: FormData) {
    return this.api.postFormData('FernhopContact', form, {
      fields: {contact_id: contactId},
      timeout: PICTURE_TIMEOUT,
    });
  }
}
