import {GlobalActionTypes} from '#/core/store/globalActions';
import {setUpTestSite} from '#/core/store/setUpTestSite';
import contacts from '#/modules/contacts';

import search, {Actions} from '.';
import {mostOpened} from './components/RecentContacts';

const site = setUpTestSite([contacts, search]);

const rows = (from: number, count: number) =>
  Array.from({length: count}, (_, i) => ({contact_id: String(from + i), display_name: `Contact ${from + i}`}));

const start = () => site.startApp({stored: {'search-data': {5: 2}}});
const terms = () => site.requests.map(({json}) => json.display_name);

test('quick typing searches for the first letter and for the whole text; the first answer is dropped', async () => {
  site.answer('Contact.get', {values: rows(1, 3)}, {delayMs: 450});
  site.answer('Contact.get', {values: rows(10, 20)});
  site.answer('Contact.get', {values: rows(29, 5)});
  const app = await start();

  for (const text of ['a', 'an', 'ann', 'anna']) app.dispatch(Actions.fetchRequest(text, true));
  await app.until(({contacts: {dataById}}) => dataById['1'] && dataById['10']);
  expect(terms()).toEqual(['a', 'anna']);
  expect(app.getState().search).toMatchObject({
    allIds: rows(10, 20).map((row) => row.contact_id),
    lastPageLoaded: false,
  });

  app.dispatch(Actions.fetchRequest('anna', false));
  await app.until((state) => state.search.lastPageLoaded);
  expect(site.requests[2].json.options).toEqual({limit: 20, offset: 20, sort: 'display_name ASC'});
  expect(app.getState().search.allIds).toHaveLength(24);
});

test('the same text with another filter drops the answer to the former one', async () => {
  site.answer('Contact.get', {values: rows(1, 3)}, {delayMs: 350});
  site.answer('Contact.get', {values: rows(10, 2)}, {delayMs: 200});
  const app = await start();
  app.dispatch(Actions.fetchRequest(' ', true));
  app.dispatch(Actions.fetchRequest(' ', true, {contact_type: 'Organization', is_active: 0}));
  await app.until((state) => state.search.allIds.length);
  expect(app.getState().search.allIds).toEqual(['10', '11']);
  expect(site.requests[1].json).toMatchObject({display_name: ' ', is_active: 0, contact_type: 'Organization'});
});

test('a failure keeps the results and is forgotten with the next success', async () => {
  site.answer('Contact.get', {values: rows(1, 3)});
  site.answer('Contact.get', '', {status: 500});
  site.answer('Contact.get', {values: []});
  const app = await start();
  app.dispatch(Actions.fetchRequest('a', true));
  app.dispatch(Actions.fetchRequest('ab', true));
  await app.until((state) => state.search.error);
  expect(app.getState().search).toMatchObject({error: 'SERVER_ERROR', allIds: ['1', '2', '3'], fetchInProgress: false});
  app.dispatch(Actions.fetchRequest('abc', true));
  await app.until((state) => state.search.lastPageLoaded && !state.search.allIds.length);
  expect(app.getState().search.error).toBeNull();
});

test('only the counters outlast the search, until a logout', async () => {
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

test('recent contacts stand by how often they were opened, as far as they are held and fit the filter', () => {
  const held = Object.fromEntries(
    Array.from({length: 12}, (_, i) => [i + 1, {contact_type: i % 2 ? 'Individual' : 'Organization'}]),
  );
  const counts = {...Object.fromEntries(Object.keys(held).map((id) => [id, 1])), 4: 3, 99: 9};
  expect(mostOpened(counts, held)).toEqual(['4', '1', '2', '3', '5', '6', '7', '8', '9', '10']);
  expect(mostOpened(counts, held, {contact_type: 'Individual', contact_id: {'NOT IN': [4, '6']}})).toEqual([
    '2',
    '8',
    '10',
    '12',
  ]);
  expect(mostOpened(counts, held, {contact_type: 'Individual', contact_id: undefined})).toContain('4');
});
