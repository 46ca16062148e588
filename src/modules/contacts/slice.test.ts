import {setupConfig} from '#/core/config/setupConfig';
import {GlobalActionTypes} from '#/core/store/globalActions';

import {Actions} from './actions';
import {contactsConfig} from './config';
import {INITIAL_STATE, reducer, type ContactsState} from './slice';
import type {Member} from './types';

beforeAll(() => setupConfig({modules: {contacts: contactsConfig}}));

const after = (actions: {type: string}[], start: ContactsState = INITIAL_STATE) => actions.reduce(reducer, start);

const rows = (from: number, count: number) =>
  Array.from({length: count}, (_, i) => ({contact_id: String(from + i), display_name: `Contact ${from + i}`}));

test("list rows update a contact's name and picture, but remove nothing else from its profile", () => {
  const profile = {id: '7', contact_id: '7', display_name: 'Anna', job_title: 'Cook', city: 'Riverbend'};
  const emails = {'api.Email.get': {values: [{id: '1', email: 'anna@oak.example'}]}};
  const renamed = {contact_id: 7, display_name: 'Anna Maria', job_title: '', sort_name: 'Maria, Anna', image_URL: ''};

  const {dataById, contactIds} = after([
    Actions.fetchContactsSuccess([{contact_id: '7', display_name: 'Ann', current_employer: 'Harbour Works'}]),
    Actions.fetchUserSuccess({...profile, ...emails, image_URL: 'anna.jpg'}, []),
    Actions.mergeContactsData({7: {...renamed, 'api.Email.get': {values: []}}}),
  ]);
  expect(dataById['7']).toEqual({
    ...profile,
    ...emails,
    address: 'Riverbend',
    websites: [],
    display_name: 'Anna Maria',
    sort_name: 'Maria, Anna',
    image_URL: '',
  });
  expect(contactIds).toEqual(['7']);
});

test('unchanged rows leave the state as it is, so that nothing renders again', () => {
  const state = after([Actions.fetchContactsSuccess(rows(1, 3))]);
  expect(reducer(state, Actions.fetchContactsSuccess(rows(2, 2)))).toBe(state);
});

test('each organisation has its own members, their total and whether all are loaded', () => {
  const members = (from: number, count: number, total: number) => ({
    values: Array.from({length: count}, (_, i): Member => ({id: String(from + i), contact_id_a: '1'})),
    total_count: String(total),
  });
  const page = (contactId: string, data: object, shouldReset = true) =>
    Actions.fetchRelationshipsSuccess({data, contactId, shouldReset});

  const state = after([
    page('50', members(1, 20, 25)),
    page('60', members(90, 2, 2)),
    page('50', members(21, 5, 25), false),
  ]);
  expect(state.relationshipsIdsByContactId['50']).toHaveLength(25);
  expect(Object.keys(state.relationshipsDataById['50'])).toHaveLength(25);
  expect(state.relationshipsIdsByContactId['60']).toEqual(['90', '91']);
  expect(state.relationshipsTotalCount).toEqual({50: 25, 60: 2});
  expect(state.relationshipsListLastPageLoaded).toEqual({50: true, 60: true});
});

test('a deleted contact leaves every list, and a logout deletes everything', () => {
  const state = after([
    Actions.fetchContactsListSuccess(rows(1, 3), true),
    Actions.hideSyncAlerts(),
    Actions.deleteContactSuccess(2),
  ]);
  expect(state.contactListIds).toEqual(['1', '3']);
  expect(state.contactIds).toEqual(['1', '3']);
  expect(Object.keys(state.dataById)).toEqual(['1', '3']);
  expect(reducer(state, {type: GlobalActionTypes.RESET})).toEqual(INITIAL_STATE);
});
