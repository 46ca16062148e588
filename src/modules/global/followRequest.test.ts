import {call} from 'typed-redux-saga/macro';

import type {FeatureModule} from '#/core/store/FeatureModule';
import {followRequest} from '#/core/store/followRequest';
import {createModuleActions} from '#/core/store/moduleActions';
import {createModuleSaga, onWrite} from '#/core/store/moduleSaga';
import {startTestStore} from '#/core/store/testStore';

import globalModule from '.';

const {Actions} = createModuleActions('LETTERS', {
  loadSuccess: (data: object) => ({data}),
  write: (id: number) => ({id, requestKey: 'write'}),
});

/** Answers of the server, given when the test says so. */
const answers = new Map<number, {give: (note: string) => void; fail: (error: Error) => void}>();

const letters: FeatureModule = {
  key: 'letters',
  createSaga: createModuleSaga({
    storageKey: 'letters-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: () => null,
    watch: () => [
      onWrite(Actions.write, function* ({id}) {
        yield* call(() => new Promise<string>((give, fail) => void answers.set(id, {give, fail})));
      }),
    ],
  }),
};

test('of several writes of one key each hears how it ended itself', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const {store, until} = await startTestStore({modules: [globalModule, letters]});
  const ended: string[] = [];
  for (const id of [1, 2, 3]) {
    followRequest(store, Actions.write(id), (status) => ended.push(`${id} ${status}`));
  }
  for (const id of [1, 2]) {
    answers.get(id)!.give('a');
    await until(() => answers.has(id + 1));
  }
  expect(ended).toEqual(['1 success', '2 success']);
  answers.get(3)!.fail(new Error('No'));
  await until(() => ended.length > 2);
  expect(ended).toEqual(['1 success', '2 success', '3 failed']);
});
