import {lookUp} from '../lookUp';
import type {Account} from '../site/accounts';
import {COMPUTED} from './computed';
import {optionByValue} from './options';
import {SCHEMA} from './schema';
import type {Row, Tables, Value} from './tables';

/** Who asks, and where the rows are: some fields differ from user to user. */
export interface View {
  tables: Tables;
  user: Account;
  /** Hours by which the site's clock is ahead of UTC. */
  utcOffset: number;
}

/** Tells whether the site knows the field; others are ignored in a filter and missing in an answer. */
export function hasField(entity: string, field: string): boolean {
  const [root, rest] = splitPath(field);
  const schema = SCHEMA[entity];
  if (!rest) return root === 'id' || schema.columns.includes(root) || Boolean(lookUp(COMPUTED[entity], root));
  const target = lookUp(schema.refs, root);
  if (target) return hasField(target, rest);
  return Boolean(lookUp(schema.options, root)) && hasField('OptionValue', rest);
}

/** Reads a column, a computed field or, through dots, a field of the row that a column points at. */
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
