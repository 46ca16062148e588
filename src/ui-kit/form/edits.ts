import {isRecord} from '#/core/utils/values';

/** The user's change to a value: `from` was the value when they started. */
type ValueEdit = {from: unknown; to: unknown};
/** The user's changes to a list. Its other entries are those of the site. */
type ListEdit = {added: unknown[]; taken: unknown[]};
/** `writes`: how many of the app's writes had ended when the user started. */
type Edit = (ValueEdit | ListEdit) & {writes: number};

/** The user's changes to a record's fields. A field without an edit has the site's value. */
export type Edits<Fields> = {[Name in keyof Fields]?: Edit};

const namesOf = <Fields extends object>(fields: Fields) => Object.keys(fields) as (keyof Fields)[];

/** Values are compared as text: a site may send numbers as text, and null for an empty value. */
const textOf = (value: unknown) => String((isRecord(value) ? Object.values(value) : value) ?? '');
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

const has = (list: unknown[], entry: unknown) => list.some((other) => textOf(other) === textOf(entry));
const without = (list: unknown[], others: unknown[]) => list.filter((entry) => !has(others, entry));

const withEdit = (stored: unknown, edit?: Edit): unknown => {
  if (!edit) return stored;
  if ('to' in edit) return edit.to;
  return [...without(listOf(stored), edit.taken), ...without(edit.added, listOf(stored))];
};

/** Returns the fields as the form shows and sends them: the site's latest ones (`stored`) with the user's edits. */
export const withEdits = <Fields extends object>(stored: Fields, edits: Edits<Fields>): Fields => {
  const fields = {...stored};
  for (const name of namesOf(edits)) fields[name] = withEdit(stored[name], edits[name]) as Fields[typeof name];
  return fields;
};

const editTo = (to: unknown, stored: unknown, writes: number, before?: Edit): Edit | undefined => {
  const start = before?.writes ?? writes;
  // A save that has failed since then may still have reached the site, so a value that is changed back is sent, too.
  const mayBeSaved = writes > start;

  if (!Array.isArray(to)) {
    const from = before && 'from' in before ? before.from : stored;
    return mayBeSaved || textOf(to) !== textOf(from) ? {from, to, writes: start} : undefined;
  }
  const {added, taken} = before && 'added' in before ? before : {added: [], taken: []};
  const [now, shown] = [stored, withEdit(stored, before)].map(listOf);
  const [ticked, unticked] = [without(to, shown), without(shown, to)];
  const edit = {
    added: [...without(added, unticked), ...ticked.filter((entry) => mayBeSaved || !has(now, entry))],
    taken: [...without(taken, ticked), ...unticked.filter((entry) => mayBeSaved || has(now, entry))],
    writes: start,
  };
  return edit.added.length || edit.taken.length ? edit : undefined;
};

/** Returns the edits after a further `change`. A value that is changed back has no edit and follows the site again. */
export const withChange = <Fields extends object>(
  edits: Edits<Fields>,
  change: Partial<Fields>,
  stored: Fields,
  writes: number,
): Edits<Fields> => {
  const after = {...edits};
  for (const name of namesOf(change)) after[name] = editTo(change[name], stored[name], writes, edits[name]);
  return after;
};
