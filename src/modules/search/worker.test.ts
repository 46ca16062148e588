import {GlobalActionTypes} from '#/core/store/globalActions';
import contacts from '#/modules/contacts';
import {setUpTestSite} from '#/testing/setUpTestSite';

import {mostOpened} from './components/RecentContacts';
import {foundContacts, listOf} from './slice';

import search, {Actions} from '.';

const site = setUpTestSite([contacts, search]);

const rows = (from: number, count: number) =>
  Array.from({length: count}, (_, i) => ({contact_id: String(from + i), display_name: `Contact ${from + i}`}));

const start = async () => {
  const app = await site.startApp({stored: {'search-data': {5: 2}}});
  const found = (term: string, search = 'search') => foundContacts.shown(listOf(search, term))(app.getState());
  return {...app, found};
};
const terms = () => site.requests.map(({json}) => json.display_name);
const find = (term: string, reset = true) => Actions.fetchRequest('search', term, reset);

test('quick typing searches only for the first letter and the whole text', async () => {
  const sendFirst = site.answerLate('Contact.get', {values: rows(1, 3)});
  site.answer('Contact.get', {values: rows(10, 20)});
  site.answer('Contact.get', {values: rows(30, 5)});
  const app = await start();

  for (const text of ['a', 'an', 'ann', 'anna']) app.dispatch(find(text));
  await app.until(({contacts: {dataById}}) => dataById['10']);
  sendFirst();
  await app.until(({contacts: {dataById}}) => dataById['1']);
  expect(terms()).toEqual(['a', 'anna']);
  expect(app.found('anna')).toMatchObject({ids: rows(10, 20).map((row) => row.contact_id), isLastPage: false});

  app.dispatch(find('anna', false));
  await app.until(() => app.found('anna').isLastPage);
  expect(site.requests[2].json.options).toEqual({limit: 20, offset: 20, sort: 'display_name ASC'});
  expect(app.found('anna').ids).toHaveLength(25);
});

test('a search keeps its results while another one runs with a filter', async () => {
  site.answer('Contact.get', {values: rows(1, 20)});
  const sendNextPage = site.answerLate('Contact.get', {values: rows(21, 2)});
  site.answer('Contact.get', {values: rows(40, 2)});
  const app = await start();
  app.dispatch(find('ann'));
  await app.until(() => app.found('ann').ids.length);
  app.dispatch(find('ann', false));
  await app.until(() => site.requests.length === 2);
  app.dispatch(Actions.fetchRequest('pick', ' ', true, {contact_type: 'Organization', is_active: 0}));
  await app.until(() => app.found(' ', 'pick').ids.length);
  expect(site.requests[2].json).toMatchObject({display_name: ' ', is_active: 0, contact_type: 'Organization'});
  sendNextPage();
  await app.until(() => app.found('ann').isLastPage);
  expect([app.found('ann').ids.length, app.found(' ', 'pick').ids]).toEqual([22, ['40', '41']]);
});

test('a failure keeps the results, and is cleared by the next success', async () => {
  site.answer('Contact.get', {values: rows(1, 3)});
  site.answer('Contact.get', '', {status: 500});
  site.answer('Contact.get', {values: []});
  const app = await start();
  app.dispatch(find('a'));
  app.dispatch(find('ab'));
  await app.until(() => app.found('ab').hasFailed);
  expect(app.found('a')).toMatchObject({ids: ['1', '2', '3'], isFetching: false});
  app.dispatch(find('abc'));
  await app.until(() => app.found('abc').isLastPage);
  expect(app.found('abc').hasFailed).toBe(false);
});

test('only the counters are stored, until a logout', async () => {
  const app = await start();
  app.dispatch(Actions.saveLastSearchedContacts(5));
  app.dispatch(Actions.saveLastSearchedContacts('8'));
  app.dispatch({type: GlobalActionTypes.ON_APP_BG});
  await app.until(() => app.entries.get('search-data')[8]);
  expect(app.entries.get('search-data')).toEqual({5: 3, 8: 1});
  app.dispatch({type: GlobalActionTypes.RESET});
  await app.until(() => !app.entries.has('search-data'));
  expect(app.getState().search.lastSearchedContacts).toEqual({});
});

test('recent contacts are sorted by how often they were opened, if they are loaded and match the filter', () => {
  const stored = Object.fromEntries(
    Array.from({length: 12}, (_, i) => [i + 1, {contact_type: i % 2 ? 'Individual' : 'Organization'}]),
  );
  const counts = {...Object.fromEntries(Object.keys(stored).map((id) => [id, 1])), 4: 3, 99: 9};
  expect(mostOpened(counts, stored)).toEqual(['4', '1', '2', '3', '5', '6', '7', '8', '9', '10']);
  expect(mostOpened(counts, stored, {contact_type: 'Individual', contact_id: {'NOT IN': [4, '6']}})).toEqual([
    '2',
    '8',
    '10',
    '12',
  ]);
  expect(mostOpened(counts, stored, {contact_type: 'Individual', contact_id: undefined})).toContain('4');
});

test('a late next page starts no further search', async () => {
  site.answer('Contact.get', {values: rows(1, 20)});
  const sendNextPage = site.answerLate('Contact.get', {values: rows(21, 20)});
  const sendFound = site.answerLate('Contact.get', {values: rows(90, 1)});
  site.answer('Contact.get', {values: rows(1, 40)});
  const app = await start();
  app.dispatch(find(' '));
  await app.until(() => app.found(' ').ids.length === 20);
  app.dispatch(find(' ', false));
  await app.until(() => site.requests.length === 2);
  app.dispatch(find('everly'));
  await app.until(() => site.requests.length === 3);
  sendNextPage();
  await app.settle();
  sendFound();
  await app.until(() => app.found('everly').ids.includes('90'));
  expect(terms()).toEqual([' ', ' ', 'everly']);
});
