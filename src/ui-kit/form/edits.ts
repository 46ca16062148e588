import {isRecord} from '#/core/utils/values';

/** What the user has made of a value: `from` stood there when they began. */
type ValueEdit = {from: unknown; to: unknown};
/** What the user has made of a list. Its other entries are the site's. */
type ListEdit = {added: unknown[]; taken: unknown[]};
/** `writes` tells how many writes of the app had ended when the user began. */
type Edit = (ValueEdit | ListEdit) & {writes: number};

/** What the user has made of a record's fields. Those without an edit are as the site has them. */
export type Edits<Fields> = {[Name in keyof Fields]?: Edit};

const namesOf = <Fields extends object>(fields: Fields) => Object.keys(fields) as (keyof Fields)[];

/** A site tells numbers as texts, and what is empty as nothing. */
const textOf = (value: unknown) => String((isRecord(value) ? Object.values(value) : value) ?? '');
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

const has = (list: unknown[], entry: unknown) => list.some((other) => textOf(other) === textOf(entry));
const without = (list: unknown[], others: unknown[]) => list.filter((entry) => !has(others, entry));

const withEdit = (told: unknown, edit?: Edit): unknown => {
  if (!edit) return told;
  if ('to' in edit) return edit.to;
  return [...without(listOf(told), edit.taken), ...without(edit.added, listOf(told))];
};

/** The fields as the form shows and sends them: the edits, laid over what the site has `told` last. */
export const withEdits = <Fields extends object>(told: Fields, edits: Edits<Fields>): Fields => {
  const fields = {...told};
  for (const name of namesOf(edits)) fields[name] = withEdit(told[name], edits[name]) as Fields[typeof name];
  return fields;
};

const editTo = (to: unknown, told: unknown, writes: number, before?: Edit): Edit | undefined => {
  const start = before?.writes ?? writes;
  // A save that has failed meanwhile may have reached the site all the same: what is put back then has to be sent, too.
  const mayBeSaved = writes > start;

  if (!Array.isArray(to)) {
    const from = before && 'from' in before ? before.from : told;
    return mayBeSaved || textOf(to) !== textOf(from) ? {from, to, writes: start} : undefined;
  }
  const {added, taken} = before && 'added' in before ? before : {added: [], taken: []};
  const [now, shown] = [told, withEdit(told, before)].map(listOf);
  const [ticked, unticked] = [without(to, shown), without(shown, to)];
  const edit = {
    added: [...without(added, unticked), ...ticked.filter((entry) => mayBeSaved || !has(now, entry))],
    taken: [...without(taken, ticked), ...unticked.filter((entry) => mayBeSaved || has(now, entry))],
    writes: start,
  };
  return edit.added.length || edit.taken.length ? edit : undefined;
};

/** The edits after a further `change`. What the user puts back has no edit any more: it follows the site again. */
export const withChange = <Fields extends object>(
  edits: Edits<Fields>,
  change: Partial<Fields>,
  told: Fields,
  writes: number,
): Edits<Fields> => {
  const after = {...edits};
  for (const name of namesOf(change)) after[name] = editTo(change[name], told[name], writes, edits[name]);
  return after;
};
