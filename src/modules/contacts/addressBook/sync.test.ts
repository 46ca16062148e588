import {combineReducers, legacy_createStore, type Store} from 'redux';
import {runSaga} from 'redux-saga';

import type {RootState} from '#/core/store/RootState';
import {addressBook} from '#/platform/addressBook';
import type {AddressBookEntry} from '#/platform/addressBook/types';
import {dialogs} from '#/platform/dialogs';

import {Actions} from '../actions';
import {reducer} from '../slice';
import type {Contact, Profile} from '../types';
import {refreshPhoneEntry, syncWithPhone} from './sync';

jest.mock('#/platform/dialogs', () => ({dialogs: {alert: jest.fn()}}));

const book: {entries: (AddressBookEntry & {id: string})[]} = (globalThis as any).fernhopPlatform.addressBook;
Object.assign(book, {permission: 'granted'});
const entry = (id: string, fields: Partial<AddressBookEntry> = {}) => ({
  id,
  givenName: 'Somebody',
  familyName: 'Else',
  phones: [],
  emails: [],
  ...fields,
});

const contact = {
  id: '5',
  contact_id: '5',
  first_name: 'Everly',
  last_name: 'Thing',
  birth_date: '1990-03-14',
  'api.Phone.get': {
    values: [
      {id: '1', phone: '+44 (20) 7946-0001', 'phone_type_id.label': 'Work', is_primary: '1'},
      {id: '2', phone: '555 02', is_primary: '0'},
    ],
  },
  'api.Email.get': {values: [{id: '1', email: 'everly@example.org', is_primary: '1'}]},
};
const withPhones = (...phones: string[]) => ({
  ...contact,
  'api.Phone.get': {values: phones.map((phone, i) => ({id: String(i), phone, is_primary: i ? '0' : '1'}))},
});

const makeStore = (linkedId?: string) =>
  legacy_createStore(combineReducers({contacts: reducer}), {
    contacts: {...reducer(undefined, {type: ''}), storedIdsForSync: linkedId ? {5: linkedId} : {}},
  }) as unknown as Store<RootState>;
const linksIn = (store: Store<RootState>) => store.getState().contacts.storedIdsForSync;

const sync = (store: Store<RootState>, profile: Contact, isWanted = false) => {
  store.dispatch(Actions.fetchUserSuccess(profile, []));
  return runSaga({...store, onError: () => {}}, syncWithPhone, Actions.syncWithPhone('5', isWanted)).toPromise();
};
const refresh = (store: Store<RootState>, profile: Profile, before?: Contact) =>
  runSaga(store, refreshPhoneEntry, Actions.refreshPhoneEntry(profile, before)).toPromise();

/** Answers the coming alerts with these buttons. Returns the alerts' texts. */
const answer = (...answers: string[]) => {
  const alerts: string[] = [];
  jest.mocked(dialogs.alert).mockImplementation((title, message, buttons = []) => {
    alerts.push(`${title} ${message}`);
    const text = answers.shift() ?? 'OK';
    const button = buttons.find((each) => each.text === text);
    if (!button) throw new Error(`"${title}" has no answer "${text}"`);
    button.onPress?.();
  });
  return alerts;
};

afterEach(() => jest.restoreAllMocks());

describe('the Sync button', () => {
  it('does nothing with an empty address book, unless the entry was requested before', async () => {
    book.entries = [];
    const alerts = answer();
    const store = makeStore();
    await sync(store, contact);
    expect([book.entries, alerts]).toEqual([[], []]);

    await sync(store, contact, true);
    expect(book.entries).toMatchObject([{givenName: 'Everly', familyName: 'Thing '}]);
    expect(alerts).toEqual(['Contact was successfully created Everly Thing was successfully added to your device.']);
  });

  it.each([
    ['OK', 2],
    ['Cancel', 1],
  ])('asks before it adds an entry: %s', async (reply, count) => {
    book.entries = [entry('1')];
    const store = makeStore();
    answer(reply);
    await sync(store, contact);
    expect(book.entries).toHaveLength(count);
    expect(linksIn(store)).toEqual(count === 2 ? {5: '2'} : {});
  });

  it("doesn't take a company's entry for a contact without a name", async () => {
    const company = entry('1', {givenName: '', familyName: '', company: 'Harbour'});
    book.entries = [company];
    const alerts = answer();
    await sync(makeStore(), {...contact, first_name: '', last_name: ''});
    expect(alerts[0]).toContain('Sync Fernhop Contacts');
    expect(book.entries).toEqual([company, expect.anything()]);
  });

  it("adds an entry with the site's data", async () => {
    book.entries = [entry('1')];
    answer();
    await sync(makeStore(), {...contact, job_title: 'Diver'});
    expect(book.entries[1]).toEqual({
      id: '2',
      givenName: 'Everly',
      familyName: 'Thing ',
      company: '',
      jobTitle: 'Diver',
      birthday: {year: 1990, month: 3, day: 14},
      phones: [
        {label: 'Work', number: '+44 (20) 7946-0001'},
        {label: '', number: '555 02'},
      ],
      emails: [{label: 'email', email: 'everly@example.org'}],
    });
  });

  it('updates a similar entry only if the user agrees, and keeps what the site lacks', async () => {
    const colleague = entry('1', {
      company: 'Harbour',
      phones: [
        {label: 'office', number: '442079460001'},
        {label: 'boat', number: '777'},
      ],
    });
    book.entries = [entry('3', {givenName: 'Everly', familyName: 'Thing'}), colleague];
    const store = makeStore('gone');

    answer('Cancel');
    await sync(store, contact);
    expect(book.entries[1]).toEqual(colleague);

    const alerts = answer('Yes, please update');
    await sync(store, contact);
    expect(alerts[0]).toContain('Merge with Somebody Else?');
    expect(book.entries[1]).toMatchObject({givenName: 'Everly', company: 'Harbour'});
    expect(book.entries[1].phones.map(({number}) => number)).toEqual(['+44 (20) 7946-0001', '555 02', '777']);
    expect(linksIn(store)).toEqual({5: '1'});
  });

  it('adds a copy beside a similar entry if the user prefers that', async () => {
    book.entries = [entry('1', {givenName: 'Everly', familyName: 'Thing'})];
    const alerts = answer('No, create a new one');
    await sync(makeStore(), contact);
    expect(book.entries.map(({familyName}) => familyName)).toEqual(['Thing', 'Thing  - COPY']);
    expect(alerts[1]).toContain('COPY was successfully added');
  });

  it('updates the linked entry, and says so until the user turns that off', async () => {
    book.entries = [entry('1', {phones: [{label: 'home', number: '1'}]})];
    const store = makeStore('1');
    const alerts = answer("Ok and don't show me again");
    await sync(store, contact);
    await sync(store, contact);
    expect(alerts).toEqual([
      'Successfully synchronized Contact Everly Thing was successfully updated in the contact list on your device',
    ]);
  });

  it("doesn't report success if the address book refuses", async () => {
    book.entries = [entry('1')];
    const alerts = answer();
    jest.spyOn(addressBook, 'update').mockRejectedValueOnce(new Error('no room'));
    await expect(sync(makeStore('1'), contact)).rejects.toThrow('no room');
    expect(alerts).toEqual([]);
  });
});

describe('the automatic update', () => {
  beforeEach(() => answer('none is expected'));

  it('follows the site and keeps numbers that were added on the phone', async () => {
    book.entries = [entry('1', {phones: ['1', '2', '777'].map((number) => ({label: 'x', number}))})];
    await refresh(makeStore('1'), withPhones('1', '3'), withPhones('1', '2'));
    expect(book.entries[0].phones.map(({number}) => number)).toEqual(['1', '3', '777']);
    await refresh(makeStore('1'), withPhones(), withPhones('1', '3'));
    expect(book.entries[0].phones).toHaveLength(3);
  });

  it('writes nothing when nothing has changed', async () => {
    book.entries = [entry('1')];
    const store = makeStore('1');
    const update = jest.spyOn(addressBook, 'update');
    await refresh(store, contact);
    await refresh(store, contact);
    expect(update).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['the contact has no linked entry', undefined, [entry('1')], 1],
    ['the linked entry is gone', '9', [entry('1')], 2],
    [
      'the linked entry is gone and a colleague has the same number',
      '9',
      [entry('1', {phones: [{label: '', number: '442079460001'}]})],
      1,
    ],
  ])('changes no other entry when %s', async (_, linkedId, entries, count) => {
    book.entries = structuredClone(entries);
    const store = makeStore(linkedId);
    await refresh(store, contact);
    expect(book.entries).toHaveLength(count);
    expect(book.entries[0]).toEqual(entries[0]);
    if (count === 2) expect(linksIn(store)).toEqual({5: book.entries[1].id});
  });
});
