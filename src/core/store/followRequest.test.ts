import {startTestStore} from '#/testing/startTestStore';

import {call} from './effects';
import type {FeatureModule} from './FeatureModule';
import {followRequest} from './followRequest';
import {GlobalActionTypes} from './globalActions';
import {createModuleActions} from './moduleActions';
import {createModuleSaga, on, onWrite} from './moduleSaga';

const {Actions} = createModuleActions('LETTERS', {
  loadSuccess: (data: object) => ({data}),
  read: (id: number) => ({id, requestKey: 'read'}),
  write: (id: number) => ({id, requestKey: 'write'}),
});

/** Pending responses of the server, by id. The tests resolve or reject them. */
const responses = new Map<number, {resolve: () => void; reject: (error: Error) => void}>();
function* ask({id}: {id: number}) {
  yield* call(() => new Promise<void>((resolve, reject) => void responses.set(id, {resolve, reject})));
}

const letters: FeatureModule = {
  key: 'letters',
  createSaga: createModuleSaga({
    storageKey: 'letters-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: () => null,
    watch: () => [on(Actions.read, ask), onWrite(Actions.write, ask)],
  }),
};

const start = async () => {
  const {store, until} = await startTestStore({modules: [letters]});
  const ended: string[] = [];
  const follow = (action: ReturnType<typeof Actions.read> | ReturnType<typeof Actions.write>) =>
    followRequest(store, action, (status) => ended.push(`${action.id} ${status}`));
  return {store, until, ended, follow};
};

beforeEach(() => {
  responses.clear();
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
});

test('with several writes of one key, each caller gets the result of its own write', async () => {
  const {follow, until, ended} = await start();
  for (const id of [1, 2, 3]) follow(Actions.write(id));
  for (const id of [1, 2]) {
    responses.get(id)!.resolve();
    await until(() => responses.has(id + 1));
  }
  expect(ended).toEqual(['1 success', '2 success']);
  responses.get(3)!.reject(new Error('No'));
  await until(() => ended.length > 2);
  expect(ended.at(-1)).toBe('3 failed');
});

test("a caller whose fetch was replaced by a newer one gets the newer one's result", async () => {
  const {follow, until, ended} = await start();
  for (const id of [1, 2]) follow(Actions.read(id));
  expect(ended).toEqual([]);
  responses.get(2)!.resolve();
  await until(() => ended.length === 2);
  expect(ended).toEqual(['1 success', '2 success']);
});

test('an error in one callback stops neither the worker nor the other callbacks', async () => {
  const {store, follow, until, ended} = await start();
  const log = jest.spyOn(console, 'error').mockImplementation();
  followRequest(store, Actions.read(1), () => {
    throw new Error('page is gone');
  });
  follow(Actions.read(2));
  responses.get(2)!.resolve();
  await until(() => ended.length === 1);
  expect(log).toHaveBeenCalledWith('LISTENER ERROR: Error page is gone');
  follow(Actions.read(3));
  responses.get(3)!.resolve();
  await until(() => ended.length === 2);
});

test('a reset also cancels a queued write', async () => {
  const {store, follow, until, ended} = await start();
  for (const id of [1, 2]) follow(Actions.write(id));
  store.dispatch({type: GlobalActionTypes.RESET});
  await until(() => ended.length === 2);
  expect(ended.sort()).toEqual(['1 none', '2 none']);
});
