import {isRefusal} from '#/core/api/lostResponses';
import {t, type MessageKey} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import {createFormMemory} from '#/core/store/createOnce';
import {all, call, delay, put, select, spawn} from '#/core/store/effects';
import {refetch} from '#/core/store/followRequest';
import {untilReset, type Steps} from '#/core/store/moduleSaga';
import {hasPermission} from '#/core/store/permissions';
import {AlertUtils} from '#/core/utils/AlertUtils';
import {describeError} from '#/core/utils/describeError';
import {given, sameId, type AnyRecord, type Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {
  Actions,
  type AddressUpdate,
  type ContactUpdate,
  type ContactUpdateOptions,
  type EmailUpdate,
  type ItemOfContact,
  type PhoneUpdate,
  type WebsiteUpdate,
} from '../actions';
import type {ContactsApi} from '../api';
import {pageOf, profileRequest} from '../openContact';
import {contactRows, fieldWithRows, Selectors} from '../slice';
import type {RowEntity} from '../types';

type ContactWrite = {payload: ContactUpdate; email?: string; phone?: string; options?: ContactUpdateOptions};

const EMAIL: MessageKey = 'contacts.editInfo.errors.email';
const PHONE: MessageKey = 'contacts.editInfo.errors.phone';
const PHOTO: MessageKey = 'contacts.editInfo.errors.photo';

/** Lets the form close before the new contact's page opens. */
const PAUSE_BEFORE_PAGE = 900;
const PAUSE_BEFORE_NO_PERMISSION = 300;

export const createWriting = (api: ContactsApi) => {
  /** One memory per table, as ids are unique only within a table. */
  const createOnce = {
    Contact: createFormMemory(),
    Email: createFormMemory(),
    Phone: createFormMemory(),
    Website: createFormMemory(),
    Address: createFormMemory(),
  };

  /** Spawned, so that the save can end and its form close meanwhile. */
  function* openLater(pause: number, screen: string, passProps: object = {}) {
    yield* spawn(untilReset, function* () {
      yield* delay(pause);
      yield* call(() => NavigationService.showModal(screen, {passProps: {...passProps}, isAutomatic: true}));
    });
  }

  /** Users may always read their own profile. */
  function* mayRead(contactId?: Id) {
    return (yield* select(hasPermission('contact.view.all'))) || sameId(contactId, yield* select(AuthSelectors.userId));
  }

  // A contact's e-mails, phones, websites and addresses

  type RowWrite = {
    contactId: Id;
    formId?: string;
    id?: Id;
    /** The values by which the row is found if the response was lost. */
    values: AnyRecord;
    write: (id?: Id) => Promise<unknown>;
  };

  /** Adds a row to a contact, or changes an existing one. */
  function* saveRow(entity: RowEntity, {contactId, values, ...row}: RowWrite) {
    const knownIds = contactRows(yield* select(Selectors.contact(contactId)), entity).map(({id}) => id);
    const id = yield* createOnce[entity]({...row, knownIds, find: () => api.findRows(entity, contactId, values)});
    if (id) yield* put(Actions.changeRowSuccess(contactId, entity, {...given(values), id}));
    return id;
  }

  const emailWrite = ({emailId, ...update}: EmailUpdate) =>
    saveRow('Email', {
      ...update,
      id: emailId,
      values: {email: update.email},
      write: (id) => api.updateEmail({...update, emailId: id}),
    });

  const phoneWrite = ({phoneId, ...update}: PhoneUpdate) =>
    saveRow('Phone', {
      ...update,
      id: phoneId,
      values: {phone: update.phone, phone_ext: update.phoneExt},
      write: (id) => api.updatePhone({...update, phoneId: id}),
    });

  const websiteWrite = ({websiteId, ...update}: WebsiteUpdate) =>
    saveRow('Website', {
      ...update,
      id: websiteId,
      values: {url: update.website},
      write: (id) => api.updateWebsite({...update, websiteId: id}),
    });

  const addressWrite = ({addressId, ...update}: AddressUpdate) =>
    saveRow('Address', {
      ...update,
      id: addressId,
      values: {
        street_address: update.streetAddress,
        supplemental_address_1: update.supplementalAddress1,
        city: update.city,
        postal_code: update.postalCode,
        country_id: update.country,
        state_province_id: update.stateProvince,
      },
      write: (id) => api.updateAddress({...update, addressId: id}),
    });

  /** Re-fetches the profile, so that its page is up to date. */
  function* refetchContact(contactId: Id, saved?: ContactUpdate) {
    const contact = saved ?? (yield* select(Selectors.contact(contactId)));
    if (contact) yield* refetch(profileRequest(contactId, contact));
  }

  const rowWriter = <Update extends {contactId: Id}>(write: (update: Update) => ReturnType<typeof saveRow>) =>
    function* ({payload}: {payload: Update}) {
      yield* write(payload);
      yield* refetchContact(payload.contactId);
    };

  // The contact itself

  /** The contact has been created, so its form closes. An alert says what is missing. */
  function* alertNotCreated(entity: MessageKey) {
    const message = t('contacts.editInfo.errors.createError', {entity: t(entity)});
    yield* spawn(() => AlertUtils.alertNoteAsync(t('common.error'), message));
  }

  /**
   * Adds something to a new contact, which is kept if that fails. With several `tries`, it is repeated after a lost
   * response, as the contact's form can't be sent again.
   */
  function* writeDetail(entity: MessageKey, write: Steps, tries = 1): Generator<any, void, any> {
    try {
      yield* write();
    } catch (error) {
      if (tries > 1 && !isRefusal(error)) return yield* writeDetail(entity, write, tries - 1);
      console.warn(`CREATE DETAIL ERROR: ${describeError(error)}`);
      yield* alertNotCreated(entity);
    }
  }

  function* writePicture(contactId: Id, picture: ContactUpdateOptions['picture']) {
    if (picture) yield* call(() => api.updateContactImage(contactId, picture));
    else if (picture === null) yield* call(() => api.removeContactImage(contactId));
  }

  function* writeContact({payload, email = '', phone = '', options: {picture, formId} = {}}: ContactWrite) {
    const {image_URL, ...fields} = payload;
    const isNew = !payload.contactId;
    const contactId = yield* createOnce.Contact({
      formId,
      id: payload.id ?? payload.contactId,
      write: (id) => api.updateContact({...fields, ...(picture === undefined && {image_URL}), id}),
      find: (since) => api.findNewContacts(fields, since),
      knownIds: Object.keys(yield* select(Selectors.dataById)),
    });
    if (!contactId) {
      // The contact was created, but its id is unknown. A failure would make the user create it again.
      if (email) yield* alertNotCreated(EMAIL);
      if (phone) yield* alertNotCreated(PHONE);
      if (picture) yield* alertNotCreated(PHOTO);
      return yield* put(Actions.fetchContactsListSnapshotRequest());
    }
    if (isNew) {
      const ofContact = {contactId, formId: `new contact ${contactId}`};
      const writeEmail = () => emailWrite({...ofContact, email});
      const writePhone = () => phoneWrite({...ofContact, phone});
      yield* all([email && call(writeDetail, EMAIL, writeEmail, 2), phone && call(writeDetail, PHONE, writePhone, 2)]);
      // Sent once, as it may take half a minute.
      yield* writeDetail(PHOTO, () => writePicture(contactId, picture));
    } else {
      // Shown before the profile is re-fetched, so that the next edit doesn't start from the old values.
      const {contactGenderByName, dataById} = (yield* select()).contacts;
      // The site returns gender and employer in other fields than it accepts them.
      const {gender_id: gender, employer_id: employerId} = fields;
      const changed = {
        gender,
        gender_id: gender && contactGenderByName[gender]?.value,
        current_employer_id: employerId,
        current_employer: employerId && (dataById[employerId]?.display_name ?? ''),
      };
      yield* put(Actions.changeContactSuccess(contactId, given({...fields, ...changed})));
      yield* writePicture(contactId, picture);
    }
    const isReadable = yield* mayRead(contactId);
    if (isReadable) {
      yield* refetchContact(contactId, payload);
      // The list is sorted by name.
      const hasNewName = Object.keys(given(fields)).some((name) => name.endsWith('_name'));
      if (isNew || hasNewName) yield* put(Actions.fetchContactsListSnapshotRequest());
    }
    if (!isNew) return;
    if (!isReadable) return yield* openLater(PAUSE_BEFORE_PAGE, 'global.NoPermission');
    const {screen, passProps} = pageOf(contactId, payload);
    yield* openLater(PAUSE_BEFORE_PAGE, screen, {...passProps, updateInPhone: payload.storeContact});
  }

  return {
    requestUpdateEmail: rowWriter(emailWrite),
    requestUpdatePhone: rowWriter(phoneWrite),
    requestUpdateWebsite: rowWriter(websiteWrite),
    requestUpdateAddress: rowWriter(addressWrite),
    requestUpdateContact: writeContact,

    *requestDeleteItemByEntity({payload: {contactId, entity, id}}: {payload: ItemOfContact}) {
      yield* call(() => api.deleteItemByEntity(entity, id));
      if (entity !== 'Contact') {
        const rows = contactRows(yield* select(Selectors.contact(contactId)), entity);
        const left = rows.filter((row) => !sameId(row.id, id));
        yield* put(Actions.changeContactSuccess(contactId, fieldWithRows(entity, left)));
        return yield* refetchContact(contactId);
      }
      yield* put(Actions.deleteContactSuccess(contactId));
      yield* put(Actions.fetchContactsListSnapshotRequest());
    },

    *requestMakePrimary({payload: {contactId, entity, id}}: {payload: ItemOfContact}) {
      yield* call(() => api.updateToMakePrimary(entity, id));
      yield* refetchContact(contactId);
    },

    *removeContactImage({contactId}: {contactId: Id}) {
      yield* call(() => api.removeContactImage(contactId));
      if (yield* mayRead(contactId)) yield* refetchContact(contactId);
      else yield* openLater(PAUSE_BEFORE_NO_PERMISSION, 'global.NoPermission');
    },
  };
};
