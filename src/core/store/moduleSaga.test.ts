import {setFlagsFromString} from 'node:v8';
import {runInNewContext} from 'node:vm';

import {startTestStore} from '#/testing/startTestStore';

import {call, put} from './effects';
import type {FeatureModule} from './FeatureModule';
import {GlobalActionTypes} from './globalActions';
import {createModuleActions} from './moduleActions';
import {createModuleSaga, on, onWrite} from './moduleSaga';
import {perUser} from './perUser';
import {createPlainReducer} from './plainReducer';
import {trackRequest} from './trackRequest';

const {Actions} = createModuleActions('NOTES', {
  loadSuccess: (data: object) => ({data}),
  fetchRequest: (id: number) => ({id}),
  fetchSuccess: (note: string) => ({note}),
  writeRequest: (id: number, requestKey = 'write') => ({id, requestKey}),
});

type NotesState = {notes: string[]; filter: {words: string; topics: string[]}};
const initialState: NotesState = {notes: [], filter: {words: '', topics: []}};
const notesOf = (state: object) => (state as unknown as {notes: NotesState}).notes.notes;

/** Pending responses of the server, by id. The tests resolve or reject them. */
const responses = new Map<number, {resolve: (note: string) => void; reject: (error: Error) => void}>();
const askServer = (id: number) =>
  new Promise<string>((resolve, reject) => {
    responses.set(id, {resolve, reject});
  });

const notes: FeatureModule = {
  key: 'notes',
  reducer: createPlainReducer(initialState, (builder) =>
    builder
      .addCase(Actions.loadSuccess, (_, {data}) => ({...initialState, ...data}))
      .addCase(Actions.fetchSuccess, (state, {note}) => ({...state, notes: [...state.notes, note]})),
  ),
  createSaga: createModuleSaga({
    storageKey: 'notes-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: (state) => (state as unknown as {notes: NotesState}).notes,
    watch: () => [
      on(Actions.fetchRequest, function* ({id}) {
        yield* trackRequest({type: 'FETCH_NOTE', requestKey: 'fetchNote'}, 'FETCH NOTE ERROR', function* () {
          yield* put(Actions.fetchSuccess(yield* call(askServer, id)));
        });
      }),
      onWrite(Actions.writeRequest, function* ({id}) {
        yield* put(Actions.fetchSuccess(yield* call(askServer, id)));
      }),
    ],
  }),
};

const statusesOf = (actions: {type: string}[]) =>
  actions.flatMap(({type}) => (type.includes('/REQUEST_') ? [type.replace('QUIL/GLOBAL/REQUEST_', '')] : []));

beforeEach(() => {
  responses.clear();
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
});

test('a stored slice is restored, and a damaged entry ignored', async () => {
  const restored = await startTestStore({modules: [notes], stored: {'notes-data': {notes: ['a']}}});
  expect(notesOf(restored.getState())).toEqual(['a']);

  const damaged = await startTestStore({modules: [notes], stored: {'notes-data': 'notes'}});
  expect(notesOf(damaged.getState())).toEqual([]);
});

test('a slice stored by an older version gets the fields that were added since', async () => {
  const stored = {'notes-data': {notes: ['a'], filter: {words: 'fair'}}};
  const {getState} = await startTestStore({modules: [notes], stored});
  expect(getState()).toMatchObject({notes: {notes: ['a'], filter: {words: 'fair', topics: []}}});
});

test('a module that fails to start blocks neither the app nor the other modules', async () => {
  const broken: FeatureModule = {
    key: 'broken',
    createSaga: () => {
      throw new Error('No configuration');
    },
  };
  const unreadable: FeatureModule = {
    key: 'unreadable',
    createSaga: createModuleSaga({
      storageKey: 'unreadable-data',
      loadSuccess: () => {
        throw new Error('Unknown record');
      },
      rehydration: () => null,
    }),
  };
  const stored = {'notes-data': {notes: ['a']}, 'unreadable-data': {}};
  const {getState} = await startTestStore({modules: [broken, unreadable, notes], stored});
  expect(notesOf(getState())).toEqual(['a']);
});

test('a newer request cancels the older one, whose response is ignored', async () => {
  const {dispatch, getState, actions} = await startTestStore({modules: [notes]});
  dispatch(Actions.fetchRequest(1));
  dispatch(Actions.fetchRequest(2));
  responses.get(1)!.resolve('old');
  responses.get(2)!.resolve('new');
  await new Promise(setImmediate);
  expect(notesOf(getState())).toEqual(['new']);
  expect(statusesOf(actions)).toEqual(['IN_PROGRESS', 'CANCELED', 'IN_PROGRESS', 'SUCCESS']);
});

test('writes of one key are queued, others run in parallel, and a reset cancels them all', async () => {
  const {dispatch, getState, until} = await startTestStore({modules: [notes]});
  dispatch(Actions.writeRequest(1));
  dispatch(Actions.writeRequest(2));
  dispatch(Actions.writeRequest(3, 'another'));
  expect([...responses.keys()]).toEqual([1, 3]);
  responses.get(1)!.resolve('first');
  await until(() => responses.has(2));
  dispatch(Actions.writeRequest(4));
  dispatch({type: GlobalActionTypes.RESET});
  responses.get(2)!.resolve('of a former user');
  await new Promise(setImmediate);
  expect([...responses.keys()]).toEqual([1, 3, 2]);
  expect(notesOf(getState())).toEqual([]);
});

test('a finished action is released from memory, since it may hold a password', async () => {
  const {dispatch, getState, until, actions} = await startTestStore({modules: [notes]});
  const send = () => {
    const action = Actions.fetchRequest(1);
    dispatch(action);
    return new WeakRef(action);
  };
  const sent = send();
  responses.get(1)!.resolve('a');
  await until(() => notesOf(getState()).length);
  dispatch({type: 'something else'});
  actions.length = 0;
  setFlagsFromString('--expose-gc');
  runInNewContext('gc')();
  expect(sent.deref()).toBeUndefined();
});

test('after a failure the next request works', async () => {
  const {dispatch, until, actions} = await startTestStore({modules: [notes]});
  dispatch(Actions.fetchRequest(1));
  responses.get(1)!.reject(new Error('No connection'));
  await until(() => statusesOf(actions).includes('FAILED'));
  dispatch(Actions.fetchRequest(2));
  responses.get(2)!.resolve('new');
  await until((state) => notesOf(state).length);
});

test('a reset cancels running work, whose late results are ignored, and deletes the stored copy', async () => {
  const {dispatch, getState, entries, until} = await startTestStore({modules: [notes], stored: {'notes-data': {}}});
  const remembered = perUser(new Set(['5']));
  dispatch(Actions.fetchRequest(1));
  dispatch({type: GlobalActionTypes.RESET});
  expect(remembered.size).toBe(0);
  responses.get(1)!.resolve('private');
  await new Promise(setImmediate);
  await until(() => !entries.has('notes-data'));
  expect(notesOf(getState())).toEqual([]);
});

test('the slice is saved each time the app goes to the background', async () => {
  const {dispatch, entries, until} = await startTestStore({modules: [notes]});
  for (const note of ['a', 'b']) {
    dispatch(Actions.fetchSuccess(note));
    dispatch({type: GlobalActionTypes.ON_APP_BG});
    await until(() => entries.get('notes-data')?.notes.includes(note));
  }
});

test('when the app is idle, a slice is saved if it has changed', async () => {
  const {dispatch, entries} = await startTestStore({modules: [notes], stored: {'notes-data': {notes: ['a']}}});
  const rest = async () => {
    entries.delete('notes-data');
    dispatch({type: GlobalActionTypes.ON_APP_IDLE});
    await new Promise(setImmediate);
    return entries.get('notes-data')?.notes;
  };
  expect(await rest()).toBeUndefined();
  dispatch(Actions.fetchSuccess('b'));
  expect(await rest()).toEqual(['a', 'b']);
  expect(await rest()).toBeUndefined();
});
