import {Platform} from 'react-native';

import type {addressBook as AddressBook} from '../src/platform/addressBook';

type Details = {dates?: {label?: string; date?: object}[]; [field: string]: unknown};
const entries = new Map<string, Details>();
const isAndroid = Platform.OS === 'android';

const pick = (details: Details, fields: string[]) => {
  // Android's package throws this for a date such as `19800517`.
  if (fields.includes('dates') && details.isOdd) throw new Error('Invalid date format');
  return Object.fromEntries(fields.map((field) => [field, details[field] ?? null]));
};

class Contact {
  constructor(public id: string) {}
  static async getAllDetails(fields: string[]) {
    return [...entries].map(([id, details]) => ({id, ...pick(details, fields)}));
  }
  // The iOS package ignores the birthday here.
  static async create({birthday, ...details}: Details) {
    const id = String(entries.size + 1);
    entries.set(id, details);
    return new Contact(id);
  }
  async getDetails(fields: string[]) {
    const details = entries.get(this.id);
    if (!details) throw Object.assign(new Error('None'), {code: 'ERR_CONTACT_NOT_FOUND'});
    return {id: this.id, ...pick(details, fields)};
  }
  async patch(details: Details) {
    entries.set(this.id, {...entries.get(this.id), ...details});
  }
}

let addressBook: typeof AddressBook;
beforeAll(async () => {
  Object.assign(globalThis.expo.modules.ExpoContactsNext, {Contact});
  ({addressBook} = await import('../src/platform/addressBook'));
});
beforeEach(() => entries.clear());

const ann = {
  givenName: 'Ann',
  familyName: 'Oak',
  birthday: {year: 1980, month: 5, day: 17},
  phones: [{label: 'Home', number: '1'}],
  emails: [],
};

test(`on ${Platform.OS}, a new entry has its birthday, and keeps it after a change`, async () => {
  const id = await addressBook.add(ann);
  expect(await addressBook.getById(id)).toMatchObject(ann);
  await addressBook.update({...ann, id, birthday: undefined, givenName: 'Anna'});
  expect(await addressBook.getById(id)).toMatchObject({...ann, givenName: 'Anna'});
  expect(await addressBook.getById('none')).toBeNull();
});

test(`on ${Platform.OS}, an entry with an invalid date can still be read and changed`, async () => {
  const dates = isAndroid ? [{label: 'birthday', date: {}}] : undefined;
  entries.set('1', {givenName: 'Bob', phones: [{label: null, number: null}], dates, isOdd: true});
  const bob = {id: '1', givenName: 'Bob', phones: [{label: '', number: ''}]};
  expect(await addressBook.getAll()).toMatchObject([bob]);
  expect(await addressBook.getById('1')).toMatchObject(bob);
  await addressBook.update({...ann, id: '1'});
  expect(entries.get('1')).toMatchObject({givenName: 'Ann', ...(dates && {dates})});
});
