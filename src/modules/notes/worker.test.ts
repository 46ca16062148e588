import auth from '#/modules/auth';
import contacts from '#/modules/contacts';
import globalModule from '#/modules/global';
import {setUpTestSite} from '#/testing/setUpTestSite';

import {notesList, Selectors} from './slice';
import type {Note} from './types';

import notes, {Actions} from '.';

const site = setUpTestSite([globalModule, auth, contacts, notes]);

/** Returns notes in the site's order, given the day in June for each id. */
const rows = (days: Record<string, number>, prefix = '2026-06-'): Note[] =>
  Object.entries(days)
    .map(([id, day]) => ({id, note: `Note ${id}`, modified_date: `${prefix}${String(day).padStart(2, '0')} 00:00:00`}))
    .sort((a, b) => b.modified_date.localeCompare(a.modified_date) || Number(a.id) - Number(b.id));

const start = async (stored: Note[]) => {
  site.answer('Note.get', {values: stored});
  const app = await site.startApp();
  const list = () => notesList.shown('7')(app.getState());
  app.dispatch(Actions.fetchNotesRequest(7, true));
  await app.until(() => list().ids.length === stored.length && !list().isFetching);
  return {...app, list};
};

const page = rows(Object.fromEntries(Array.from({length: 20}, (_, i) => [100 + i, 9])));

test.each([
  [
    'after notes of the same day with lower ids',
    rows({10: 12, 12: 12, 30: 12, 5: 9}),
    {31: 12},
    ['10', '12', '30', '31', '5'],
  ],
  ['first if it is the newest', rows({40: 11, 41: 9}), {31: 12}, ['31', '40', '41']],
  ['where it was if it is already in the list', rows({40: 11, 41: 9}), {41: 12}, ['40', '41']],
  ['last if it is the oldest and there are no further pages', rows({40: 11}), {31: 2}, ['40', '31']],
  ['nowhere if it belongs to a page that is not loaded yet', page, {31: 2}, page.map(({id}) => id)],
])('a note that was fetched on its own is placed %s', async (_, stored, days, ids) => {
  const app = await start(stored);
  const [note] = rows(days);
  site.answer('Note.getsingle', note);
  app.dispatch(Actions.fetchOne(note.id, 7));
  await app.until(({notes}) => notes.notesDataByContactIds[7][note.id]?.modified_date === note.modified_date);
  expect(app.list().ids).toEqual(ids);
});

test.each([
  ['the user has deleted', Actions.deleteNoteRequest('1', 7), {'Note.delete': {values: 1}}],
  [
    'somebody else has deleted',
    Actions.fetchOne('1', 7),
    {'Note.getsingle': {is_error: 1, error_message: 'Expected one Note but found 0'}, 'Note.get': {values: []}},
  ],
])('a note that %s leaves the list', async (_, request, answers) => {
  const app = await start(rows({1: 12, 2: 9}));
  site.reset();
  for (const [call, answer] of Object.entries(answers)) site.answer(call, answer);
  app.dispatch(request);
  await app.until(() => ['success', 'failed'].includes(app.statusOf(request.requestKey)!));
  expect(app.list().ids).toEqual(['2']);
});

test('a list ends when neither the next page nor all rows fetched again contain a new one', async () => {
  const app = await start(page);
  site.reset();
  site.answer('Note.get', {values: page});
  site.answer('Note.get', {values: [...page, ...page, ...page]});
  app.dispatch(Actions.fetchNotesRequest(7, false));
  await app.until(() => app.list().isLastPage);
  expect(app.list().ids).toHaveLength(20);
});

test('the next page also brings the notes that others have added on top meanwhile', async () => {
  const app = await start(page);
  const added = rows({201: 12, 202: 11});
  site.reset();
  site.answer('Note.get', {values: page.slice(-2)});
  site.answer('Note.get', {values: [...added, ...page]});
  app.dispatch(Actions.fetchNotesRequest(7, false));
  await app.until(() => !app.list().isFetching);
  expect(app.list().ids).toEqual([...added, ...page].map(({id}) => id));
});

test('a short list is refreshed with a full page, as several entries may be new', async () => {
  const app = await start(rows({1: 12}));
  site.reset();
  site.answer('Note.get', {values: rows({1: 12, 2: 13, 3: 14})});
  app.dispatch(Actions.fetchUserNotesSnapshot(7));
  await app.until(() => app.list().ids.length > 1);
  expect(app.list()).toMatchObject({ids: ['3', '2', '1'], isLastPage: true});
  expect(site.requestsOf('Note.get').at(-1)!.options.limit).toBe(20);
});

test("a new note doesn't wait for another one that hangs", async () => {
  const app = await start([]);
  const write = (formId: string) => {
    const note = {formId, entityId: 7, contactId: 7, noteText: formId, subjectText: '', privacyType: 0};
    app.dispatch(Actions.updateNoteRequest(note));
  };
  site.answerLate('Note.create', {values: [{id: '50'}]});
  site.answer('Note.create', {values: [{id: '51'}]});
  for (const form of ['slow', 'quick']) write(form);
  await app.until(() => app.list().ids.length > 0);
  expect(app.list().ids).toEqual(['51']);
});

test('a new or changed note is shown before it is fetched again', async () => {
  const app = await start(rows({1: 12}));
  site.answer('OptionValue.get', {values: [{value: '0', label: 'None'}]});
  site.answer('Note.create', {values: [{id: '9'}]});
  app.dispatch(Actions.fetchNotePrivacyTypes());
  await app.until(({notes}) => notes.notePrivacyTypes.length);
  app.dispatch(Actions.updateNoteRequest({entityId: 7, contactId: 5, noteText: 'Likes tea', subjectText: ''}));
  await app.until(() => app.list().ids.length === 2);
  expect(app.list().ids).toEqual(['9', '1']);
  app.dispatch(Actions.updateNoteRequest({noteId: '9', entityId: 7, contactId: 5, subjectText: 'Drinks'}));
  const note = () => Selectors.note('9', 7)(app.getState());
  await app.until(() => note()?.subject);
  expect(note()).toMatchObject({subject: 'Drinks', note: 'Likes tea', 'privacy.label': 'None', contact_id: 5});
});

test.each([
  ['gets the first option', {values: [{value: '1'}, {value: '0'}]}, ['1']],
  [
    'gets the option 0 if the user has no permission to see them',
    {is_error: 1, error_message: 'Permission denied'},
    [0],
  ],
  ["isn't sent if the site fails to return them", {is_error: 1, error_message: 'A fatal error was triggered'}, []],
])('a new note that is saved before the options for its readers are loaded %s', async (_, choices, privacies) => {
  site.answer('OptionValue.get', choices);
  site.answer('Note.create', {values: [{id: '9'}]});
  const app = await site.startApp();
  const request = Actions.updateNoteRequest({entityId: 7, contactId: 7, noteText: 'Likes tea'});
  app.dispatch(request);
  await app.until(() => ['success', 'failed'].includes(app.statusOf(request.requestKey)!));
  expect(site.requestsOf('Note.create').map(({privacy}) => privacy)).toEqual(privacies);
  expect(app.reported).toEqual([]);
});
