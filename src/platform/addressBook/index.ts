import * as Contacts from 'expo-contacts/legacy';

import type {AddressBook, AddressBookEntry} from './types';

const FIELDS = [
  Contacts.Fields.FirstName,
  Contacts.Fields.MiddleName,
  Contacts.Fields.LastName,
  Contacts.Fields.Company,
  Contacts.Fields.JobTitle,
  Contacts.Fields.Birthday,
  Contacts.Fields.PhoneNumbers,
  Contacts.Fields.Emails,
  Contacts.Fields.Addresses,
  Contacts.Fields.Image,
];

const toEntry = (contact: Contacts.ExistingContact): AddressBookEntry => ({
  id: contact.id,
  givenName: contact.firstName ?? '',
  middleName: contact.middleName,
  familyName: contact.lastName ?? '',
  company: contact.company,
  jobTitle: contact.jobTitle,
  birthday: contact.birthday && {
    year: contact.birthday.year ?? 0,
    month: contact.birthday.month + 1,
    day: contact.birthday.day,
  },
  phones: (contact.phoneNumbers ?? []).map(({label, number = ''}) => ({label, number})),
  emails: (contact.emails ?? []).map(({label, email = ''}) => ({label, email})),
  addresses: (contact.addresses ?? []).map(({label, street, city, postalCode, region, country}) => ({
    label,
    street: street ?? '',
    city: city ?? '',
    postCode: postalCode ?? '',
    state: region,
    country: country ?? '',
  })),
  imageUri: contact.image?.uri,
});

/** Fields that the entry lacks are left out, so that an update leaves them as they are. */
const toContact = (entry: AddressBookEntry): Contacts.Contact => ({
  contactType: Contacts.ContactTypes.Person,
  name: [entry.givenName, entry.familyName].filter(Boolean).join(' '),
  firstName: entry.givenName,
  lastName: entry.familyName,
  phoneNumbers: entry.phones,
  emails: entry.emails,
  ...(entry.middleName !== undefined && {middleName: entry.middleName}),
  ...(entry.company !== undefined && {company: entry.company}),
  ...(entry.jobTitle !== undefined && {jobTitle: entry.jobTitle}),
  ...(entry.birthday && {
    birthday: {
      day: entry.birthday.day,
      month: entry.birthday.month - 1,
      ...(entry.birthday.year && {year: entry.birthday.year}),
    },
  }),
  ...(entry.addresses && {
    addresses: entry.addresses.map(({postCode, state, ...address}) => ({
      ...address,
      postalCode: postCode,
      region: state,
    })),
  }),
  ...(entry.imageUri && {image: {uri: entry.imageUri}}),
});

export const addressBook: AddressBook = {
  getPermission: async () => (await Contacts.getPermissionsAsync()).status,
  requestPermission: async () => (await Contacts.requestPermissionsAsync()).status,
  getAll: async () => (await Contacts.getContactsAsync({fields: FIELDS})).data.map(toEntry),
  getById: async (id) => {
    const contact = await Contacts.getContactByIdAsync(id, FIELDS);
    return contact ? toEntry(contact) : null;
  },
  add: (entry) => Contacts.addContactAsync(toContact(entry)),
  update: async (entry) => {
    await Contacts.updateContactAsync({...toContact(entry), id: entry.id});
  },
  remove: async (id) => {
    await Contacts.removeContactAsync(id);
  },
};
