import {act, renderHook} from '@testing-library/react';
import type {PropsWithChildren} from 'react';
import {Provider} from 'react-redux';
import {createStore} from 'redux';

import {siteWrites} from '#/core/api/siteWrites';

import {useFormRecord} from './useFormRecord';

const wrapper = ({children}: PropsWithChildren) => <Provider store={createStore(() => ({}))}>{children}</Provider>;
const told = {text: 'old', people: ['ann', 'bob'], place: {country: 'DE', province: 'Hessen'}};

const open = () => {
  const {result, rerender} = renderHook(
    (now: Partial<typeof told>) => useFormRecord({told: {...told, ...now}, isNew: false}),
    {wrapper, initialProps: {}},
  );
  return {
    change: (...parts: Partial<typeof told>[]) => act(() => parts.forEach((part) => result.current.change(part))),
    /** Somebody else has changed it on the site. */
    tell: (now: Partial<typeof told>) => rerender(now),
    shown: () => result.current.fields,
    sent: () => {
      const {fields, toSend} = result.current;
      const names = Object.keys(fields) as (keyof typeof told)[];
      return Object.fromEntries(names.flatMap((name) => (toSend(name, true) ? [[name, fields[name]]] : [])));
    },
  };
};

test('what was changed and put back follows the site again, and can be chosen all the same', () => {
  const form = open();
  form.change({text: 'oldx'}, {text: 'old'});
  form.tell({text: 'a colleague’s'});
  expect(form.shown().text).toBe('a colleague’s');
  expect(form.sent()).toEqual({});
  form.change({text: 'old'});
  expect(form.sent()).toEqual({text: 'old'});
});

test('so does what was put back after the site had told something else', () => {
  const form = open();
  form.change({text: 'oldx'});
  form.tell({text: 'a colleague’s'});
  form.change({text: 'old'});
  expect(form.shown().text).toBe('a colleague’s');
  expect(form.sent()).toEqual({});
});

test('in a new record a choice stays, also if it is what stood there', () => {
  const {result, rerender} = renderHook((kind: string) => useFormRecord({told: {kind}, isNew: true}), {
    wrapper,
    initialProps: 'private',
  });
  for (const kind of ['public', 'private']) act(() => result.current.change({kind}));
  rerender('public');
  expect(result.current.fields.kind).toBe('private');
});

test('what is put back after a save that may have reached the site is sent', async () => {
  const form = open();
  form.change({text: 'new'});
  await siteWrites.sending(() => Promise.reject(new Error('lost'))).catch(() => {});
  form.change({text: 'old'});
  expect(form.sent()).toEqual({text: 'old'});
});

test('who adds somebody to a list and takes somebody away leaves those whom a colleague has added', () => {
  const form = open();
  form.change({people: ['ann', 'cara']});
  form.tell({people: ['ann', 'bob', 'dora']});
  expect(form.sent()).toEqual({people: ['ann', 'dora', 'cara']});
  form.change({people: ['ann', 'cara']});
  expect(form.sent()).toEqual({people: ['ann', 'cara']});
});

test('of fields that belong together none is changed alone', () => {
  const form = open();
  form.change({place: {country: 'DE', province: 'Bayern'}});
  form.tell({place: {country: 'CH', province: 'Uri'}});
  expect(form.sent()).toEqual({place: {country: 'DE', province: 'Bayern'}});
});

test('what was taken away again after a lost answer is taken away', async () => {
  const form = open();
  form.change({people: ['ann', 'bob', 'cara']}, {people: ['ann', 'bob', 'cara', 'dan']});
  await siteWrites.sending(() => Promise.reject(new Error('lost'))).catch(() => {});
  form.change({people: ['ann', 'bob', 'cara']});
  form.tell({people: ['ann', 'bob', 'cara', 'dan', 'eve']});
  expect(form.sent()).toEqual({people: ['ann', 'bob', 'cara', 'eve']});
});
test('refused, then taken away and the other kept', async () => {
  const form = open();
  form.change({people: ['ann', 'bob', 'cara', 'dan']});
  await siteWrites.sending(() => Promise.reject(new Error('refused'))).catch(() => {});
  form.change({people: ['ann', 'bob', 'cara']});
  form.tell({people: ['ann', 'bob', 'eve']});
  expect(form.sent()).toEqual({people: ['ann', 'bob', 'eve', 'cara']});
});

test('re-ticked after a lost answer is there again', async () => {
  const form = open();
  form.change({people: ['ann']});
  await siteWrites.sending(() => Promise.reject(new Error('lost'))).catch(() => {});
  form.change({people: ['ann', 'bob']});
  form.tell({people: ['ann']});
  expect(form.sent()).toEqual({people: ['ann', 'bob']});
});

test('a field of which the store knows nothing yet takes what is typed', () => {
  const {result} = renderHook(() => useFormRecord<{name?: string}>({told: {}, isNew: true}), {wrapper});
  act(() => result.current.change({name: 'Zoe'}));
  expect(result.current.fields).toEqual({name: 'Zoe'});
});
