import {useState} from 'react';
import {useStore} from 'react-redux';

import {siteWrites} from '#/core/api/siteWrites';
import {useFirstAppear} from '#/core/navigation/hooks';
import {followRequest} from '#/core/store/followRequest';
import {RecordIncomplete} from '#/core/store/readRecord';
import type {TrackedAction} from '#/core/store/requestActions';
import type {RootState} from '#/core/store/RootState';
import {isRecord} from '#/core/utils/values';

type FormRecordOptions<Fields> = {
  /** The fields as the store has them now. What only makes sense together, such as a country and its province, is one field. */
  told: Fields;
  /** The site has no record yet. */
  isNew: boolean;
  /** Reads it, where the user may. */
  read?: () => TrackedAction;
  /** What the form is opened with counts as changed by the user. */
  preset?: Partial<Fields>;
};

/** A field that the user has changed. */
type Edit = {
  /** What stood there before, and how many writes of the app had ended by then. */
  from: unknown;
  writes: number;
  to: unknown;
  /** Of a list: the entries that were added, and those that were taken away. */
  added: unknown[];
  taken: unknown[];
  /** What was put back counts as untouched. */
  isChange: boolean;
};
type Edits<Fields> = {[Name in keyof Fields]?: Edit};

const textOf = (value: unknown): string =>
  isRecord(value) ? Object.values(value).map(textOf).join() : String(value ?? '');
/** The site may tell an empty list as nothing. */
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

const has = (list: unknown[], item: unknown) => list.some((other) => textOf(other) === textOf(item));
const without = (list: unknown[], others: unknown[]) => list.filter((item) => !has(others, item));

/** The field as the form shows and sends it. What was added to a list and taken away goes on what the site has by now. */
const withEdit = (told: unknown, {to, added, taken}: Edit): unknown =>
  Array.isArray(to) ? [...without(listOf(told), taken), ...without(added, listOf(told))] : to;

const editTo = (to: unknown, told: unknown, writes: number, before?: Edit): Edit => {
  const start = before?.isChange ? before : {from: told, writes};
  // A save that failed may have reached the site: who puts the old value back after it means it.
  const mayBeSaved = writes > start.writes;
  const [now, next, shown] = [told, to, before ? withEdit(told, before) : told].map(listOf);
  const [on, off] = [without(next, shown), without(shown, next)];
  const added = [...without(before?.added ?? [], off), ...on.filter((item) => mayBeSaved || !has(now, item))];
  const taken = [...without(before?.taken ?? [], on), ...off.filter((item) => mayBeSaved || has(now, item))];
  const isPutBack = Array.isArray(to)
    ? !added.length && !taken.length
    : !mayBeSaved && textOf(to) === textOf(start.from);
  return {from: start.from, writes: start.writes, to, added, taken, isChange: !isPutBack};
};

/**
 * The record behind a form. It is read when the form opens, and what the user hasn't changed follows the store. Only what
 * was changed is sent: somebody else may have changed the rest, and a save would undo that.
 */
export const useFormRecord = <Fields extends object>({told, isNew, read, preset = {}}: FormRecordOptions<Fields>) => {
  const store = useStore<RootState>();
  const [edits, setEdits] = useState(() => {
    const presets = Object.entries(preset).map(([name, to]) => [name, editTo(to, undefined, siteWrites.count())]);
    return Object.fromEntries(presets) as Edits<Fields>;
  });
  const [reading, setReading] = useState<'waits' | 'failed' | 'done'>('waits');

  const readNow = () => {
    if (isNew || !read || reading === 'done') return;
    setReading('waits');
    followRequest(store, read(), (status, error) =>
      setReading(status === 'success' || error instanceof RecordIncomplete ? 'done' : 'failed'),
    );
  };
  useFirstAppear(readNow);

  const change = (part: Partial<Fields>) => {
    const writes = siteWrites.count();
    setEdits((before) => {
      const after = {...before};
      for (const name of Object.keys(part) as (keyof Fields)[]) {
        after[name] = editTo(part[name], told[name], writes, before[name]);
      }
      return after;
    });
  };

  const isChanged = (name: keyof Fields) => Boolean(edits[name]?.isChange);
  const edited = Object.keys(edits) as (keyof Fields)[];
  const changed = edited.filter(isChanged);
  const fields: Fields = {...told};
  for (const name of isNew ? edited : changed) fields[name] = withEdit(told[name], edits[name]!) as Fields[typeof name];

  return {
    fields,
    change,
    isChanged: changed.length > 0,
    /** Read the record once more before saving: others may have added to the list or taken something away. */
    changesList: changed.some((name) => Array.isArray(edits[name]!.to)),
    isReading: !isNew && Boolean(read) && reading === 'waits',
    hasFailed: reading === 'failed',
    /** For Retry, and when the connection is back. */
    read: readNow,
    /** Whether the field's value is certain: the user has typed it, or the site's has been read. */
    isKnown: (name: keyof Fields) => isNew || name in edits || reading === 'done',
    /** For saving: gives `value` if the user has changed the field, and otherwise nothing. */
    toSend: <Value>(name: keyof Fields, value: Value) => (isNew || isChanged(name) ? value : undefined),
  };
};
