/*
 * Turns the loosely typed parameters of an API call into a stored or deleted row, and answers bad
 * input with an ApiFailure that carries a code. The parameters first become columns in the text
 * form that the tables use, and these are laid over the stored row if there is one. The user's
 * rights are checked before the row itself is stored or removed. Work that needs the finished row
 * comes last, such as choosing the primary row. Rows live in `view.tables`; nothing is remembered
 * here between calls.
 */
import type {View} from '../db/fields';
import {idColumn} from '../db/ids';
import {optionValue} from '../db/options';
import {SCHEMA} from '../db/schema';
import type {Row, Value} from '../db/tables';
import {serverTime} from '../site/clock';
import {mayWrite} from './access';
import {completeContact, recordEmployer} from './contacts';
import {ApiFailure} from './errors';
import type {Params} from './read';

/** The columns for a record's author, by default the user who creates it. */
const AUTHORS: Record<string, string | undefined> = {Activity: 'source_contact_id', Note: 'contact_id'};

/**
 * A key with the value undefined means that the caller clears the column; a missing key means that
 * the column stays as it is.
 */
type Columns = Record<string, Value | undefined>;

const REFUSED = (entity: string, action: string) =>
  new ApiFailure(`You do not have permission to ${action} this record (${entity}).`, 'unauthorized');

/**
 * The id decides between the two paths: with one the row must exist and is edited, without one a
 * row is created. Only the creating path fills in the author and checks the required columns,
 * since an edit may send just the columns that change.
 */
export function saveRow(view: View, entity: string, params: Params): Row {
  const given = givenId(entity, params);
  const columns = readColumns(view, entity, params);
  const existing = given === undefined ? undefined : view.tables.find(entity, given);
  if (given !== undefined && !existing) throw new ApiFailure(`${entity} ${given} does not exist.`, 'not_found');
  if (!existing) {
    const author = AUTHORS[entity];
    if (author) columns[author] ??= view.user.contactId;
    checkRequired(entity, columns);
  }

  // Later spreads win, so sent columns replace stored ones, and a cleared column replaces its old
  // value with undefined. A new row has '' as its id until it is added.
  const next = {...existing, ...columns, id: given ?? ''} as Row;
  if (entity === 'Contact') completeContact(view, next, columns);
  // An edit is judged by the stored row, not by `next`: otherwise a caller could send another
  // owner and gain the right to edit by that. A new row has only `next` to be judged by.
  if (!mayWrite(view, entity, existing ? 'edit' : 'create', existing ?? next))
    throw REFUSED(entity, existing ? 'edit' : 'create');

  stampDates(view, entity, next, existing === undefined);
  // The placeholder id '' is taken out again before a new row is added.
  const row = existing ? view.tables.change(entity, existing, next) : view.tables.add(entity, {...next, id: undefined});
  if (SCHEMA[entity].hasPrimary) keepOnePrimary(view, entity, row, columns.is_primary === '1');
  // Tests for the key and not for its value, so that clearing the employer is passed on too.
  if (entity === 'Contact' && 'employer_id' in columns) recordEmployer(view, row);
  return row;
}

export function deleteRow(view: View, entity: string, params: Params): void {
  const row = view.tables.find(entity, givenId(entity, params));
  if (!row) throw new ApiFailure(`${entity} ${givenId(entity, params) ?? ''} does not exist.`, 'not_found');
  if (!mayWrite(view, entity, 'delete', row)) throw REFUSED(entity, 'delete');

  // Rows in the trash can be restored by an administrator.
  if (SCHEMA[entity].hasTrash) view.tables.change(entity, row, {is_deleted: '1'});
  else view.tables.remove(entity, row.id);
  // `row` still holds the contact's id after its removal, which is enough to find the remaining
  // rows. If the removed one was primary, the first of them takes over.
  if (SCHEMA[entity].hasPrimary) keepOnePrimary(view, entity, row, false);
}

/** Returns the id of the row to write, which can also have a long name such as `activity_id`. New rows have none. */
function givenId(entity: string, params: Params): string | undefined {
  // The long name counts only if the table has no column of that name. If it has one, the
  // parameter is a value to store, and taking it for the row's id would write to the wrong row.
  const column = idColumn(entity);
  const id = isFilled(params.id) || SCHEMA[entity].columns.includes(column) ? params.id : params[column];
  return isFilled(id) ? String(id) : undefined;
}

/**
 * Zero and false count as filled, so they are stored and not treated as cleared.
 */
const isFilled = (value: unknown): boolean => value !== undefined && value !== null && value !== '';

/** Ignores parameters that the table doesn't know, since callers send some of their own. */
function readColumns(view: View, entity: string, params: Params): Columns {
  const {columns, options, refs} = SCHEMA[entity];
  const read: Columns = {};
  // The order of the branches matters: empty values must be sorted out before the lookups, which
  // refuse what they don't know. A date that is zero as a number, such as '00000000', also clears
  // its column.
  for (const column of columns) {
    if (!(column in params)) continue;
    const value = params[column];
    if (Array.isArray(value)) read[column] = value.map(String);
    else if (!isFilled(value) || value === 'null') read[column] = undefined;
    else if (options?.[column]) read[column] = readOption(view, column, options[column], String(value));
    else if (refs?.[column] === 'LocationType') read[column] = readLocationType(view, String(value));
    else if (typeof value === 'boolean') read[column] = value ? '1' : '0';
    else if (/_date(_time)?$/.test(column))
      read[column] = Number(value) === 0 ? undefined : readDate(column, String(value));
    else read[column] = String(value);
  }
  // The organisation's custom fields aren't in the schema.
  for (const [name, value] of Object.entries(params)) {
    // A custom field that is cleared becomes '' here, unlike the columns above, which become
    // undefined.
    if (/^custom_\d+$/.test(name)) read[name] = Array.isArray(value) ? value.map(String) : String(value ?? '');
  }
  return read;
}

function readOption(view: View, column: string, group: string, given: string): string {
  const value = optionValue(view.tables, group, given);
  if (value === undefined)
    throw new ApiFailure(`'${given}' is not a valid option for field ${column}`, 'invalid_option');
  return value;
}

function readLocationType(view: View, given: string): string {
  const types = view.tables.all('LocationType');
  // The caller may send the id, the name or the displayed name; the first row in table order that
  // matches any of them wins.
  const type = types.find((row) => row.id === given || row.name === given || row.display_name === given);
  if (!type) throw new ApiFailure(`'${given}' is not a valid option for field location_type_id`, 'invalid_option');
  return type.id;
}

function readDate(column: string, given: string): string {
  // Separators are optional, so '20300305' gives '2030-03-05', and both '20300305143000' and
  // '2030-03-05T14:30' give '2030-03-05 14:30:00'. Seconds default to '00', and a date without a
  // time stays without one.
  const parts = /^(\d{4})-?(\d\d)-?(\d\d)(?:[ T]?(\d\d):?(\d\d)(?::?(\d\d))?)?/.exec(given);
  if (!parts) throw new ApiFailure(`${column} is not a valid date: ${given}`, 'invalid_date');
  const [, year, month, day, hour, minute, second = '00'] = parts;
  const date = `${year}-${month}-${day}`;
  return hour === undefined ? date : `${date} ${hour}:${minute}:${second}`;
}

function checkRequired(entity: string, columns: Columns): void {
  // Cleared columns count as missing too. All missing names go into one message.
  const missing = (SCHEMA[entity].required ?? []).filter((column) => columns[column] === undefined);
  if (missing.length > 0)
    throw new ApiFailure(`Required fields are missing: ${missing.join(', ')}`, 'mandatory_missing');
}

/** Default values of new rows. */
const NEW_ROW = {is_deleted: '0', is_test: '0', is_current_revision: '1', entity_table: 'quillery_contact'};

/**
 * Both dates replace whatever the caller sent, whereas the defaults of new rows only fill gaps.
 * Each is set only if the table has such a column.
 */
function stampDates(view: View, entity: string, row: Row, isNew: boolean): void {
  const {columns} = SCHEMA[entity];
  const now = serverTime(view.utcOffset, new Date());
  if (columns.includes('modified_date')) row.modified_date = now;
  if (!isNew) return;
  if (columns.includes('created_date')) row.created_date = now;
  for (const [column, value] of Object.entries(NEW_ROW)) if (columns.includes(column)) row[column] ??= value;
}

/** Keeps one primary row of a kind per contact: the one just chosen, otherwise the previous one or the first. */
function keepOnePrimary(view: View, entity: string, changed: Row, chosen: boolean): void {
  // Runs after the change, so the rows are the contact's current ones. With none left, the loop
  // does nothing. A chosen row is recognised by being the same object, so `changed` has to be the
  // one that the table holds.
  const rows = view.tables.where(entity, 'contact_id', changed.contact_id);
  const primary = chosen ? changed : (rows.find((row) => row.is_primary === '1') ?? rows[0]);
  for (const row of rows) view.tables.change(entity, row, {is_primary: row === primary ? '1' : '0'});
}
