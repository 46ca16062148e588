import {runSaga} from 'redux-saga';

import {QuilApiError} from '#/core/api/RestApi';

import {createFormMemory} from './createOnce';

const lost = new QuilApiError('NETWORK_ERROR');
const refused = new QuilApiError('API_ERROR');

const openForm = () => {
  const createOnce = createFormMemory();
  const write = jest.fn().mockResolvedValue({57: {id: '57'}});
  const find = jest.fn().mockResolvedValue([]);
  const save = (formId = 'form', knownIds: string[] = []) =>
    runSaga({onError: () => {}}, createOnce, {formId, write, find, knownIds})
      .toPromise()
      .catch((error) => error);
  return {write, find, save, written: () => write.mock.calls.map(([id]) => id)};
};

test('after a lost response, the record is looked up and updated, not created again', async () => {
  const {write, find, save, written} = openForm();
  write.mockRejectedValueOnce(lost).mockRejectedValueOnce(refused);
  find.mockResolvedValue(['56']);
  expect(await save()).toBe(lost);
  expect(await save()).toBe(refused);
  expect(await save()).toBe('56');
  expect(written()).toEqual([undefined, '56', '56']);
  expect(find).toHaveBeenCalledTimes(1);
});

test('a record that never arrived is created by the next save', async () => {
  const {write, save, written} = openForm();
  write.mockRejectedValueOnce(lost);
  await save();
  expect(await save()).toBe('57');
  expect(written()).toEqual([undefined, undefined]);
});

test('a similar record is not overwritten if it is older or was made by another form', async () => {
  const {write, find, save, written} = openForm();
  await save('other form');
  write.mockRejectedValueOnce(lost);
  find.mockResolvedValue(['57', '41']);
  await save('form', ['41']);
  await save('form', ['41']);
  write.mockRejectedValueOnce(lost);
  find.mockResolvedValue(['58', '57', '41']);
  await save('third form', ['41']);
  await save('third form', ['41']);
  expect(written()).toEqual([undefined, undefined, undefined, undefined, '58']);
});

test('nothing is created while the lookup fails', async () => {
  const {write, find, save, written} = openForm();
  write.mockRejectedValueOnce(lost);
  find.mockRejectedValueOnce(lost);
  await save();
  expect(await save()).toBe(lost);
  expect(written()).toEqual([undefined]);
});

test('there is no lookup after a refusal, nor for another form', async () => {
  const {write, find, save, written} = openForm();
  write.mockRejectedValueOnce(refused);
  await save();
  await save();
  await save('other form');
  expect(find).not.toHaveBeenCalled();
  expect(written()).toEqual([undefined, undefined, undefined]);
});

test.each([
  ['a list with the record', [{id: 57}], 57],
  ['the record keyed by its id', {57: {label: 'Ann'}}, '57'],
  ['the record itself', {id: 57, label: 'Ann'}, 57],
  ['no id at all, by a lookup', {is_error: 0, count: 1}, '56'],
])('finds the id of the new record if the response has %s', async (_, answer, id) => {
  const {write, find, save} = openForm();
  write.mockResolvedValue(answer);
  find.mockResolvedValue(['56']);
  expect(await save()).toBe(id);
});
