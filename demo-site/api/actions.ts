/*
 * Runs one action on one table and shapes the result into a response body. Reads go through
 * `findRows`, writes through `saveRow` and `deleteRow`. The rows of `get` and `getsingle` then
 * pass through `withChained`, which calls `runAction` again for each nested request, so chains can
 * nest. A failure inside a chained request becomes part of its row, while one in the outer request
 * is thrown for the caller to turn into a body.
 */
import type {View} from '../db/fields';
import {idColumn} from '../db/ids';
import {SCHEMA} from '../db/schema';
import type {Row} from '../db/tables';
import {lookUp} from '../lookUp';
import {ApiFailure} from './errors';
import {findRows, present, type Output, type Params} from './read';
import {deleteRow, saveRow} from './write';

/**
 * In lower case, so an action must be lowered before it is looked up here or passed to
 * `runAction`.
 */
export const READ_ACTIONS = new Set(['get', 'getsingle', 'getcount', 'getvalue']);

/** Runs one action on a table and returns the body of the response. */
export function runAction(view: View, entity: string, action: string, params: Params): Output {
  if (!lookUp(SCHEMA, entity)) throw new ApiFailure(`API (${entity}, ${action}) does not exist.`, 'not-found');
  const answer = (rows: Row[]) => rows.map((row) => withChained(view, entity, row, params));
  switch (action) {
    case 'get': {
      const {rows, total} = findRows(view, entity, params);
      const reply = listReply(answer(rows), params);
      // `count` covers just the rows returned, so relationships also carry the total that
      // `findRows` reports.
      return entity === 'Relationship' ? {...reply, total_count: total} : reply;
    }
    case 'getsingle': {
      const {rows} = findRows(view, entity, params);
      if (rows.length !== 1) throw new ApiFailure(`Expected one ${entity} but found ${rows.length}`, 'not_single');
      return answer(rows)[0];
    }
    case 'getcount':
      return {is_error: 0, result: findRows(view, entity, {...params, options: {limit: 0}}).total};
    case 'getvalue': {
      const [row] = findRows(view, entity, params).rows;
      if (!row) throw new ApiFailure(`Expected one ${entity} but found 0`, 'not_single');
      // `return` serves both as the field list and as the key to read, so it has to name exactly
      // one field.
      return {is_error: 0, result: present(view, entity, row, params.return)[String(params.return)]};
    }
    case 'create': {
      const row = saveRow(view, entity, params);
      return {...listReply([present(view, entity, row, undefined)], params), id: Number(row.id)};
    }
    case 'delete':
      deleteRow(view, entity, params);
      return {is_error: 0, count: 1, values: 1};
    default:
      throw new ApiFailure(`API (${entity}, ${action}) does not exist.`, 'not-found');
  }
}

/** Returns the rows as a list if `sequential` is set, otherwise keyed by their ids. */
export function listReply(rows: Output[], params: Params): Output {
  // Accepts 1 as well as '1'; a missing value means keyed by id.
  const isList = Number(params.sequential ?? 0) === 1;
  // A row without an id is keyed by its position. JavaScript walks whole-number keys in ascending
  // order, so a requested sort order survives only in the list form.
  return {
    is_error: 0,
    count: rows.length,
    values: isList ? rows : Object.fromEntries(rows.map((row, i) => [String(row.id ?? i), row])),
  };
}

const CHAINED = /^api\.(\w+)\.(\w+)$/i;

/** Returns a row with its chained requests, such as `api.Email.get`, which are answered inside it. */
function withChained(view: View, entity: string, row: Row, params: Params): Output {
  const output = present(view, entity, row, params.return);
  for (const [key, request] of Object.entries(params)) {
    const [, chainedEntity, action] = CHAINED.exec(key) ?? [];
    if (!chainedEntity) continue;
    const own = typeof request === 'object' && request !== null ? (request as Params) : {};
    // Later entries win: for contact 7, `api.Email.get` asks for `contact_id` 7 unless the nested
    // request names its own.
    output[key] = answerChained(view, chainedEntity, action.toLowerCase(), {
      sequential: params.sequential,
      ...linkTo(entity, row, chainedEntity),
      ...own,
    });
  }
  return output;
}

function answerChained(view: View, entity: string, action: string, params: Params): Output {
  try {
    return runAction(view, entity, action, params);
  } catch (error) {
    if (error instanceof ApiFailure) return error.body;
    throw error;
  }
}

/** Returns the row's id under the name that the chained table uses for it, such as `contact_id`. */
function linkTo(entity: string, row: Row, chainedEntity: string): Params {
  const column = idColumn(entity);
  // An unknown table gets no link here; `runAction` then reports it as not found.
  return lookUp(SCHEMA, chainedEntity)?.columns.includes(column) ? {[column]: row.id} : {};
}
