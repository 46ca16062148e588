import {isSet} from '#/core/utils/values';
import type {AddressBookEntry} from '#/platform/addressBook/types';

import type {Contact} from '../types';

export type HeldEntry = AddressBookEntry & {id: string};

const DATE = /^(\d{4})-(\d{2})-(\d{2})/;

const birthdayOf = ({birth_date}: Contact) => {
  const [, year, month, day] = (birth_date ?? '').match(DATE)?.map(Number) ?? [];
  return day ? {year, month, day} : undefined;
};

/** What the phone's address book gets of a contact. The blank behind the last name is part of the texts about it. */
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

/** People write the same number with blanks, brackets and dashes of their own. */
const isSameNumber = (a?: string, b?: string) => digitsOf(a) !== '' && digitsOf(a) === digitsOf(b);

const asIs = (name: string) => name;

/**
 * An entry that seems to be this contact: with the primary number or, when no entry has that, with the same name.
 * `read` prepares names for the comparison.
 */
export const findSimilar = <Entry extends AddressBookEntry>(
  entries: readonly Entry[],
  contact: Contact,
  read: (name: string) => string = asIs,
): Entry | undefined => {
  const primary = contact['api.Phone.get']?.values?.find(({is_primary}) => isSet(is_primary));
  const {first_name = '', last_name = ''} = contact;
  return (
    entries.findLast(({phones}) => phones.some(({number}) => isSameNumber(number, primary?.phone))) ??
    entries.find(
      ({givenName, familyName}) => read(givenName) === read(first_name) && read(familyName) === read(last_name),
    )
  );
};

type Same<Item> = (a: Item, b: Item) => boolean;
const isSamePhone: Same<{number: string}> = (a, b) => isSameNumber(a.number, b.number);
const isSameEmail: Same<{email: string}> = (a, b) => a.email.toLowerCase() === b.email.toLowerCase();

/** What the phone's list has beside the site's: without `former` items, unless that would leave nothing. */
const besides = <Item>(held: Item[], own: Item[], former: Item[], isSame: Same<Item>) => {
  const known = own.length ? [...own, ...former] : own;
  return held.filter((item) => !known.some((other) => isSame(item, other)));
};

/**
 * The phone's entry brought up to date. Whatever the site doesn't know stays as it stands: the user's own fields, and
 * numbers and e-mails that were added on the phone. Those that the contact had `before` and has no longer go.
 */
export const updateEntry = (entry: HeldEntry, contact: Contact, before: Contact = {}): HeldEntry => {
  const own = toPhoneEntry(contact);
  const former = toPhoneEntry(before);
  const phones = own.phones.map((phone) => ({
    ...phone,
    label: phone.label || (entry.phones.find((held) => isSamePhone(held, phone))?.label ?? ''),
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
export const isChanged = (entry: HeldEntry, next: HeldEntry) =>
  (Object.keys(next) as (keyof HeldEntry)[]).some(
    (field) => JSON.stringify(next[field]) !== JSON.stringify(entry[field]),
  );
