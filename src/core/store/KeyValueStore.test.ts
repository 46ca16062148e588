import {otherWindows} from '#/platform/otherWindows';
import {storage} from '#/platform/storage';

import {KeyValueStore} from './KeyValueStore';

let warn: jest.SpyInstance;

beforeEach(async () => {
  warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  for (const key of await storage.keys()) await storage.removeItem(key);
});
afterEach(() => jest.restoreAllMocks());

it('stores a value under its own key, encrypted differently each time', async () => {
  const value = {userId: 5, apiKey: 'secret'};
  await KeyValueStore.save('auth-data', value);
  const first = await storage.getItem('auth-data');
  await KeyValueStore.save('auth-data', value);
  expect(first).toMatch(/^U2FsdGVkX1/);
  expect(await storage.getItem('auth-data')).not.toBe(first);
  expect(await KeyValueStore.get('auth-data')).toEqual(value);
});

it('returns null for a missing entry, and undefined for an unreadable one', async () => {
  expect(await KeyValueStore.get('notes-data')).toBeNull();
  expect(warn).not.toHaveBeenCalled();

  await storage.setItem('notes-data', '{"ids":[1]}');
  expect(await KeyValueStore.get('notes-data')).toBeUndefined();
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('ERROR RETRIEVING DATA FROM STORAGE: '));
});

it('merges a record into the stored one, but replaces it by a text', async () => {
  await KeyValueStore.update('myPublicEvents', {a: 1, deep: {x: 1}});
  await KeyValueStore.update('myPublicEvents', {b: 2, deep: {y: 2}});
  expect(await KeyValueStore.get('myPublicEvents')).toEqual({a: 1, b: 2, deep: {y: 2}});
  await KeyValueStore.update('myPublicEvents', 'on');
  expect(await KeyValueStore.get('myPublicEvents')).toBe('on');
});

it('loses no update when several run at the same time', async () => {
  await Promise.all([1, 2, 3].map((id) => KeyValueStore.update('myPublicEvents', {[id]: true})));
  expect(await KeyValueStore.get('myPublicEvents')).toEqual({1: true, 2: true, 3: true});
});

it('deletes an entry only after a large save that was started before', async () => {
  const large = Object.fromEntries(Array.from({length: 5000}, (_, id) => [id, {id, name: 'Ann'}]));
  void KeyValueStore.save('contacts-data', large);
  await KeyValueStore.delete('contacts-data');
  expect(await KeyValueStore.get('contacts-data')).toBeNull();
});

it('keeps the data of a user who has logged in in another window, but updates shared entries', async () => {
  await KeyValueStore.save('tags', {ids: [1]});
  jest.spyOn(otherWindows, 'isReplaced').mockReturnValue(true);
  await KeyValueStore.save('tags', {ids: [2]});
  await KeyValueStore.update('myPublicEvents', {c: 3});
  expect(await KeyValueStore.get('tags')).toEqual({ids: [1]});
  expect(await KeyValueStore.get('myPublicEvents')).toMatchObject({c: 3});
});

it('keeps the old entry when the storage is full, and saves again later', async () => {
  await KeyValueStore.save('tags', {ids: [1]});
  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('quota exceeded'));
  await KeyValueStore.save('tags', {ids: [1, 2]});
  expect(await KeyValueStore.get('tags')).toEqual({ids: [1]});
  await KeyValueStore.save('tags', {ids: [3]});
  expect(await KeyValueStore.get('tags')).toEqual({ids: [3]});
});

it("clears the whole storage if an entry can't be deleted, and throws if that fails, too", async () => {
  await KeyValueStore.save('auth-data', {userId: 5});
  await KeyValueStore.save('tags', {ids: [1]});
  jest.spyOn(storage, 'removeItem').mockRejectedValue(new Error('disk full'));
  const destroy = jest.spyOn(storage, 'destroy');
  await Promise.all([KeyValueStore.delete('auth-data'), KeyValueStore.delete('notes-data')]);
  expect(await storage.keys()).toEqual([]);
  expect(destroy).toHaveBeenCalledTimes(1);
  destroy.mockRejectedValueOnce(new Error('refused'));
  await expect(KeyValueStore.delete('tags')).rejects.toThrow('refused');
});

it('waits for all saves that have started, but not for a storage that hangs', async () => {
  const setItem = jest.spyOn(storage, 'setItem');
  void KeyValueStore.save('tags', {ids: [1]});
  void KeyValueStore.save('tags', {ids: [2]});
  await KeyValueStore.whenSaved(3000);
  expect(setItem).toHaveBeenCalledTimes(2);

  let answer = () => {};
  setItem.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const save = KeyValueStore.save('tags', {ids: [3]});
  await KeyValueStore.whenSaved(20);
  answer();
  await save;
});
