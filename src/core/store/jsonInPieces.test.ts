import {schedule} from '#/platform/schedule';

import {parseInPieces, stringifyInPieces} from './jsonInPieces';

const range = (length: number) => Array.from({length}, (_, i) => i);
const contact = (id: number) => ({id: String(id), name: `Ann "${id}"\n{`, emails: [{email: 'a@b.c'}], note: undefined});
const contacts = Object.fromEntries(range(3000).map((id) => [id, contact(id)]));

it.each<[string, unknown]>([
  ['a small record', {a: 1, b: [null, true, 'x']}],
  ['a text', 'on'],
  ['thousands of records by id', {ids: range(3000), entityById: contacts, isLoaded: true}],
  ['a list of large and small values', [contacts, 1, contacts, {}, range(2000)]],
  ['a large record with only undefined fields', {big: Object.fromEntries(range(600).map((id) => [id, undefined]))}],
  ["a long list with values that JSON doesn't have", [...range(600), undefined, NaN, () => 1, new Date(0)]],
  ['keys that look like JSON syntax', {'{': contacts, '}': contacts, 'a\n]': range(600)}],
])('writes %s as JSON and reads it back', async (_, value) => {
  const text = await stringifyInPieces(value);
  const plain = JSON.parse(JSON.stringify(value));
  expect(JSON.parse(text)).toEqual(plain);
  expect(await parseInPieces(text)).toEqual(plain);
});

it('reads JSON that was written with line breaks', async () => {
  const value = {a: {b: [1, {c: '{'}]}, d: []};
  expect(await parseInPieces(JSON.stringify(value, null, 2))).toEqual(value);
  expect(await parseInPieces(JSON.stringify(value, null, '\n'))).toEqual(value);
});

it('fails for a truncated text', async () => {
  const text = await stringifyInPieces({contacts});
  await expect(parseInPieces(text.slice(0, text.lastIndexOf('\n')))).rejects.toThrow(SyntaxError);
});

it('pauses regularly, so that other code can run', async () => {
  // Each look at the clock is a millisecond of work, however quick the machine is.
  let now = 0;
  jest.spyOn(performance, 'now').mockImplementation(() => now++);
  const pause = jest.spyOn(schedule, 'pause');
  await parseInPieces(await stringifyInPieces(contacts));
  expect(pause.mock.calls.length).toBeGreaterThan(4);
  jest.restoreAllMocks();
});
