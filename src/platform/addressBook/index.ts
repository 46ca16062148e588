import {Contact, ContactField, getPermissionsAsync, requestPermissionsAsync, type ContactDetails} from 'expo-contacts';
import {Platform} from 'react-native';

import type {AddressBook, AddressBookEntry} from './types';

const FIELDS = [
  ContactField.GIVEN_NAME,
  ContactField.FAMILY_NAME,
  ContactField.COMPANY,
  ContactField.JOB_TITLE,
  ContactField.PHONES,
  ContactField.EMAILS,
  // Android keeps a birthday as one of the dates.
  Platform.OS === 'ios' ? ContactField.BIRTHDAY : ContactField.DATES,
] as const;

type Details = {id: string} & Partial<ContactDetails>;

const isBirthday = ({label}: {label?: string}) => label === 'birthday';

const toEntry = (details: Details): AddressBookEntry & {id: string} => {
  const birthday = details.birthday ?? details.dates?.find(isBirthday)?.date;
  return {
    id: details.id,
    givenName: details.givenName ?? '',
    familyName: details.familyName ?? '',
    company: details.company ?? '',
    jobTitle: details.jobTitle ?? '',
    ...(birthday && {birthday: {year: birthday.year ?? 0, month: birthday.month, day: birthday.day}}),
    phones: (details.phones ?? []).map(({label = '', number = ''}) => ({label, number})),
    emails: (details.emails ?? []).map(({label = '', address = ''}) => ({label, email: address})),
  };
};

const toDetails = ({givenName, familyName, company, jobTitle, phones, emails}: AddressBookEntry) => ({
  givenName,
  familyName,
  ...(company !== undefined && {company}),
  ...(jobTitle !== undefined && {jobTitle}),
  phones,
  emails: emails.map(({label, email}) => ({label, address: email})),
});

const birthdayOf = ({birthday}: AddressBookEntry, held: ContactDetails['dates'] = []) => {
  if (!birthday) return {};
  const {year, month, day} = birthday;
  const date = {month, day, ...(year && {year})};
  if (Platform.OS === 'ios') return {birthday: date};
  return {dates: [...held.filter((other) => !isBirthday(other)), {label: 'birthday', date}]};
};

const read = async (id: string): Promise<Details | null> => {
  try {
    return (await new Contact(id).getDetails(FIELDS)) as Details;
  } catch (error) {
    if ((error as {code?: string}).code === 'ERR_CONTACT_NOT_FOUND') return null;
    throw error;
  }
};

export const addressBook: AddressBook = {
  getPermission: async () => (await getPermissionsAsync()).status,
  requestPermission: async () => (await requestPermissionsAsync()).status,
  getAll: async () => ((await Contact.getAllDetails(FIELDS)) as Details[]).map(toEntry),
  getById: async (id) => {
    const details = await read(id);
    return details && toEntry(details);
  },
  add: async (entry) => (await Contact.create({...toDetails(entry), ...birthdayOf(entry)})).id,
  update: async (entry) => {
    const held = await read(entry.id);
    if (!held) throw new Error('The entry is no longer in the address book');
    await new Contact(entry.id).patch({...toDetails(entry), ...birthdayOf(entry, held.dates)});
  },
  remove: async (id) => {
    await new Contact(id).delete();
  },
};
