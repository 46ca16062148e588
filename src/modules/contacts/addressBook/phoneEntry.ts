import {isSet} from '#/core/utils/values';
import type {AddressBookEntry} from '#/platform/addressBook/types';

import type {Contact} from '../types';

export type StoredEntry = AddressBookEntry & {id: string};

const DATE = /^(\d{4})-(\d{2})-(\d{2})/;

const birthdayOf = ({birth_date}: Contact) => {
  const [, year, month, day] = (birth_date ?? '').match(DATE)?.map(Number) ?? [];
  return day ? {year, month, day} : undefined;
};

/** Returns a contact's entry for the phone's address book. The space after the last name is intended. */
export const toPhoneEntry = (contact: Contact, isCopy = false): AddressBookEntry => {
  const birthday = birthdayOf(contact);
  return {
    givenName: contact.first_name ?? '',
    familyName: `${contact.last_name ?? ''} ${isCopy ? ' - COPY' : ''}`,
    company: contact.current_employer ?? '',
    jobTitle: contact.job_title ?? '',
    ...(birthday && {birthday}),
    phones: (contact['api.Phone.get']?.values ?? [])
      .filter(({phone}) => phone)
      .map((row) => ({label: row['phone_type_id.label'] ?? '', number: row.phone})),
    emails: (contact['api.Email.get']?.values ?? [])
      .filter(({email}) => email)
      .map(({email}) => ({label: 'email', email})),
  };
};

const digitsOf = (number = '') => number.replace(/\D/g, '');

/** Ignores spaces, brackets and dashes, which people write differently. */
const isSameNumber = (a?: string, b?: string) => digitsOf(a) !== '' && digitsOf(a) === digitsOf(b);

const asIs = (name: string) => name;

/**
 * Returns an entry that seems to be this contact: one with the primary number or, if there is none, one with the same
 * name. `read` normalises the names for the comparison.
 */
export const findSimilar = <Entry extends AddressBookEntry>(
  entries: readonly Entry[],
  contact: Contact,
  read: (name: string) => string = asIs,
): Entry | undefined => {
  const primary = contact['api.Phone.get']?.values?.find(({is_primary}) => isSet(is_primary));
  const {first_name = '', last_name = ''} = contact;
  const isNamesake = ({givenName, familyName}: Entry) =>
    read(givenName) === read(first_name) && read(familyName) === read(last_name);
  return (
    entries.findLast(({phones}) => phones.some(({number}) => isSameNumber(number, primary?.phone))) ??
    // Companies have entries without a name.
    (first_name || last_name ? entries.find(isNamesake) : undefined)
  );
};

type Same<Item> = (a: Item, b: Item) => boolean;
const isSamePhone: Same<{number: string}> = (a, b) => isSameNumber(a.number, b.number);
const isSameEmail: Same<{email: string}> = (a, b) => a.email.toLowerCase() === b.email.toLowerCase();

/** Returns the items that only the phone has. Leaves out `former` items of the site, unless it has none now. */
const besides = <Item>(stored: Item[], own: Item[], former: Item[], isSame: Same<Item>) => {
  const known = own.length ? [...own, ...former] : own;
  return stored.filter((item) => !known.some((other) => isSame(item, other)));
};

/**
 * Returns the updated entry. Fields that the site doesn't have are kept, and so are numbers and e-mails that were added
 * on the phone. Those that the contact had `before` and no longer has are removed.
 */
export const updateEntry = (entry: StoredEntry, contact: Contact, before: Contact = {}): StoredEntry => {
  const own = toPhoneEntry(contact);
  const former = toPhoneEntry(before);
  const phones = own.phones.map((phone) => ({
    ...phone,
    label: phone.label || (entry.phones.find((stored) => isSamePhone(stored, phone))?.label ?? ''),
  }));
  return {
    ...entry,
    givenName: own.givenName || entry.givenName,
    familyName: own.familyName.trim() ? own.familyName : entry.familyName,
    company: own.company || entry.company,
    jobTitle: own.jobTitle || entry.jobTitle,
    birthday: own.birthday ?? entry.birthday,
    phones: [...phones, ...besides(entry.phones, own.phones, former.phones, isSamePhone)],
    emails: [...own.emails, ...besides(entry.emails, own.emails, former.emails, isSameEmail)],
  };
};

/** Whether writing `next` in place of `entry` would change anything. */
export const isChanged = (entry: StoredEntry, next: StoredEntry) =>
  (Object.keys(next) as (keyof StoredEntry)[]).some(
    (field) => JSON.stringify(next[field]) !== JSON.stringify(entry[field]),
  );
