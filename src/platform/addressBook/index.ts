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
] as const;

const isIPhone = Platform.OS === 'ios';
/** Android keeps a birthday as one of the dates. */
const BIRTHDAY = isIPhone ? ContactField.BIRTHDAY : ContactField.DATES;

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
    phones: (details.phones ?? []).map(({label, number}) => ({label: label ?? '', number: number ?? ''})),
    emails: (details.emails ?? []).map(({label, address}) => ({label: label ?? '', email: address ?? ''})),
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

/** The birthday as fields to write: on Android as one of the `dates`, which stay unchanged if they can't be read. */
const birthdayOf = ({birthday}: AddressBookEntry, dates?: ContactDetails['dates']) => {
  if (!birthday) return {};
  const {year, month, day} = birthday;
  const date = {month, day, ...(year && {year})};
  if (isIPhone) return {birthday: date};
  return dates ? {dates: [...dates.filter((other) => !isBirthday(other)), {label: 'birthday', date}]} : {};
};

const read = async (id: string): Promise<Details | null> => {
  const contact = new Contact(id);
  try {
    // On Android, reading an entry fails if one of its dates has a form such as `19800517`: then read it without dates.
    const details = await contact.getDetails([...FIELDS, BIRTHDAY]).catch(() => contact.getDetails(FIELDS));
    return details as Details;
  } catch (error) {
    if ((error as {code?: string}).code === 'ERR_CONTACT_NOT_FOUND') return null;
    throw error;
  }
};

export const addressBook: AddressBook = {
  isAvailable: true,
  getPermission: async () => (await getPermissionsAsync()).status,
  requestPermission: async () => (await requestPermissionsAsync()).status,
  getAll: async () => ((await Contact.getAllDetails(FIELDS)) as Details[]).map(toEntry),
  getById: async (id) => {
    const details = await read(id);
    return details && toEntry(details);
  },
  add: async (entry) => {
    const birthday = birthdayOf(entry, []);
    const contact = await Contact.create({...toDetails(entry), ...birthday});
    // On iPhones, `create` leaves out the birthday.
    if (isIPhone && entry.birthday) await contact.patch(birthday);
    return contact.id;
  },
  update: async (entry) => {
    const existing = await read(entry.id);
    if (!existing) throw new Error('The entry is no longer in the address book');
    await new Contact(entry.id).patch({...toDetails(entry), ...birthdayOf(entry, existing.dates)});
  },
  remove: async (id) => {
    await new Contact(id).delete();
  },
};
