import {useState} from 'react';
import {useStore} from 'react-redux';

import {siteWrites} from '#/core/api/siteWrites';
import {useFirstAppear} from '#/core/navigation/hooks';
import {followRequest} from '#/core/store/followRequest';
import {RecordIncomplete} from '#/core/store/readRecord';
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
  /** Fields that only make sense together, such as a country and its province: they are changed and sent together. */
  together?: (keyof Fields)[];
};

/** A field that the user has changed. `writes`: how many writes of the app had ended at the first change. */
type Edit<Value> = {from?: Value; to: Value; writes?: number; mayBeSent?: boolean};
type Edits<Fields> = {[Name in keyof Fields]?: Edit<Fields[Name]>};

const has = (list: unknown[], item: unknown) => list.some((other) => String(other) === String(item));

const isSame = (a: unknown, b: unknown): boolean =>
  Array.isArray(a) && Array.isArray(b)
    ? a.length === b.length && a.every((item) => has(b, item))
    : String(a ?? '') === String(b ?? '');

/** In a list, what the user has added and removed is applied to the items that the site has now. */
const laidOver = <Value>(told: Value, {from, to}: Edit<Value>): Value => {
  if (!Array.isArray(to)) return to;
  // The site may tell an empty list as nothing.
  const [now, before] = [told, from].map((list) => (Array.isArray(list) ? list : []));
  const kept = now.filter((item) => has(to, item) || !has(before, item));
  return [...kept, ...to.filter((item) => !has(before, item) && !has(now, item))] as Value;
};

/**
 * The record behind a form. It is read when the form opens, and what the user hasn't changed follows the store. Only what
 * was changed is sent: somebody else may have changed the rest, and a save would undo that.
 */
export const useFormRecord = <Fields extends object>(options: FormRecordOptions<Fields>) => {
  const {told, isNew, read, preset = {}, together = []} = options;
  const store = useStore<RootState>();
  const [edits, setEdits] = useState(
    () => Object.fromEntries(Object.entries(preset).map(([name, to]) => [name, {to}])) as Edits<Fields>,
  );
  const [reading, setReading] = useState<'waits' | 'failed' | 'done'>('waits');

  const readNow = () => {
    if (isNew || !read || reading === 'done') return;
    setReading('waits');
    followRequest(store, read(), (status, error) =>
      setReading(status === 'success' || error instanceof RecordIncomplete ? 'done' : 'failed'),
    );
  };
  useFirstAppear(readNow);

  const withOthers = (name: keyof Fields) => (together.includes(name) ? together : [name]);
  /** What was changed and put back counts as untouched. */
  const isChangedIn = (held: Edits<Fields>, name: keyof Fields) =>
    withOthers(name).some((each) => {
      const edit = held[each];
      return edit && (edit.mayBeSent || !isSame(edit.from, edit.to));
    });
  const fieldsWith = (held: Edits<Fields>) => {
    const fields = {...told};
    for (const name of Object.keys(held) as (keyof Fields)[]) {
      if (isNew || isChangedIn(held, name)) fields[name] = laidOver(told[name], held[name]!);
    }
    return fields;
  };

  const change = (part: Partial<Fields>) => {
    const sent = siteWrites.count();
    setEdits((before) => {
      const after = {...before};
      for (const name of (Object.keys(part) as (keyof Fields)[]).flatMap(withOthers)) {
        const to = name in part ? part[name]! : fieldsWith(before)[name];
        const {from, writes} = isChangedIn(before, name) ? before[name]! : {from: told[name], writes: sent};
        // A failed save may have reached the site. Putting the old text back is then a change that has to be sent.
        const mayBeSent = writes !== sent;
        // The user adds to, and removes from, the items that are shown now.
        after[name] = {from: Array.isArray(to) ? told[name] : from, to, writes, mayBeSent};
      }
      return after;
    });
  };

  const isChanged = (name: keyof Fields) => isChangedIn(edits, name);
  const changed = (Object.keys(edits) as (keyof Fields)[]).filter(isChanged);

  return {
    fields: fieldsWith(edits),
    change,
    isChanged: changed.length > 0,
    /** Read the record once more before saving: others may have added to the list or taken something away. */
    changesList: changed.some((name) => Array.isArray(edits[name]!.to)),
    isReading: !isNew && Boolean(read) && reading === 'waits',
    hasFailed: reading === 'failed',
    /** For Retry, and when the connection is back. */
    read: readNow,
    /** Whether the field's value is certain: the user has changed it, or the site's has been read. */
    isKnown: (name: keyof Fields) => isNew || isChanged(name) || reading === 'done',
    /** For saving: gives `value` if the user has changed the field, and otherwise nothing. */
    toSend: <Value>(name: keyof Fields, value: Value) => (isNew || isChanged(name) ? value : undefined),
  };
};
