import {lookUp} from '../lookUp';
import type {Account} from '../site/accounts';
import {COMPUTED} from './computed';
import {optionByValue} from './options';
import {SCHEMA} from './schema';
import type {Row, Tables, Value} from './tables';

/** The site's tables and the user who reads them, since some fields depend on the user. */
export interface View {
  tables: Tables;
  user: Account;
  /** Hours by which the site's clock is ahead of UTC. */
  utcOffset: number;
}

/** Whether the site knows the field. Unknown fields are ignored in filters and missing in responses. */
export function hasField(entity: string, field: string): boolean {
  const [root, rest] = splitPath(field);
  const schema = SCHEMA[entity];
  if (!rest) return root === 'id' || schema.columns.includes(root) || Boolean(lookUp(COMPUTED[entity], root));
  const target = lookUp(schema.refs, root);
  if (target) return hasField(target, rest);
  return Boolean(lookUp(schema.options, root)) && hasField('OptionValue', rest);
}

/** Returns a column, a computed field or, for a name with dots, a field of the row that a column refers to. */
export function readField(view: View, entity: string, row: Row, field: string): Value | undefined {
  const [root, rest] = splitPath(field);
  const schema = SCHEMA[entity];
  const computed = lookUp(COMPUTED[entity], root);
  if (!rest) return computed ? computed(row, view) : row[root];

  const target = lookUp(schema.refs, root);
  const group = lookUp(schema.options, root);
  const found = target
    ? view.tables.find(target, row[root])
    : group && optionByValue(view.tables, group, [row[root] ?? []].flat()[0]);
  return found ? readField(view, target ?? 'OptionValue', found, rest) : undefined;
}

function splitPath(field: string): [string, string | undefined] {
  const dot = field.indexOf('.');
  return dot < 0 ? [field, undefined] : [field.slice(0, dot), field.slice(dot + 1)];
}
