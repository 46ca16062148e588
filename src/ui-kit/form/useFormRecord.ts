import {useState} from 'react';
import {useStore} from 'react-redux';

import {useFirstAppear} from '#/core/navigation/hooks';
import {followRequest} from '#/core/store/followRequest';
import type {TrackedAction} from '#/core/store/requestActions';
import type {RootState} from '#/core/store/RootState';

type FormRecordOptions<Fields> = {
  /** The fields as the store has them now. */
  told: Fields;
  /** The site has no record yet. */
  isNew: boolean;
  /** Reads it, where the user may. */
  read?: () => TrackedAction;
  /** What the form is opened with counts as changed by the user. */
  preset?: Partial<Fields>;
};

/** Of a list the user has added some and taken away others: what has come to it meanwhile stays. */
const merged = <Value>(told: Value, found: Value | undefined, typed: Value): Value => {
  if (!Array.isArray(told) || !Array.isArray(found) || !Array.isArray(typed)) return typed;
  const has = (list: unknown[], item: unknown) => list.some((other) => String(other) === String(item));
  const left = told.filter((item) => has(typed, item) || !has(found, item));
  return [...left, ...typed.filter((item) => !has(found, item) && !has(told, item))] as Value;
};

/**
 * The record behind a form. It is read when the form opens, and what the user hasn't touched follows the store. Only what was
 * changed is sent: somebody else may have changed the rest, and a save would undo that.
 */
export const useFormRecord = <Fields extends object>({told, isNew, read, preset = {}}: FormRecordOptions<Fields>) => {
  const store = useStore<RootState>();
  const [typed, setTyped] = useState<Partial<Fields>>(preset);
  /** What stood in a field when the user first changed it. */
  const [found, setFound] = useState<Partial<Fields>>({});
  const changes: Partial<Fields> = {};
  for (const field of Object.keys(typed) as (keyof Fields)[]) {
    // Put back, it counts as untouched.
    const isPutBack = !isNew && field in found && Object.is(typed[field], found[field]);
    if (!isPutBack) changes[field] = merged(told[field], found[field], typed[field]);
  }
  const [reading, setReading] = useState<'waits' | 'failed' | 'done'>('waits');

  const readNow = () => {
    if (isNew || !read || reading === 'done') return;
    setReading('waits');
    followRequest(store, read(), (status) => setReading(status === 'success' ? 'done' : 'failed'));
  };
  useFirstAppear(readNow);

  const maySend = (field: keyof Fields) => isNew || field in changes;

  return {
    fields: {...told, ...changes},
    change: (part: Partial<Fields>) => {
      const stood = Object.fromEntries(Object.keys(part).map((field) => [field, told[field as keyof Fields]]));
      setFound((before) => ({...stood, ...before}) as Partial<Fields>);
      setTyped((before) => ({...before, ...part}));
    },
    isChanged: Object.keys(changes).length > 0,
    isReading: !isNew && Boolean(read) && reading === 'waits',
    hasFailed: reading === 'failed',
    /** For Retry, and when the connection is back. */
    read: readNow,
    /** What the field holds is what the site has, or what the user wants it to have. */
    isKnown: (field: keyof Fields) => maySend(field) || reading === 'done',
    /** For saving: what a field comes to, or nothing where the user hasn't changed it. */
    toSend: <Value>(field: keyof Fields, value: Value) => (maySend(field) ? value : undefined),
  };
};
