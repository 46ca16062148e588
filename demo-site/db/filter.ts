import {ApiFailure} from '../api/errors';
import {lookUp} from '../lookUp';
import {compare} from './compare';
import {hasField, readField, type View} from './fields';
import {optionValue} from './options';
import {SCHEMA} from './schema';
import type {Row, Value} from './tables';

type Test = (row: Row) => boolean;

const like = (pattern: string): RegExp =>
  new RegExp(
    `^${pattern
      .replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
      .replace(/%/g, '.*')
      .replace(/_/g, '.')}$`,
    'isu',
  );

const list = (operand: unknown): string[] => [operand].flat().map(String);

/** Tests for a stored value, by operator. An empty column passes none of them, as in a database. */
const OPERATORS: Record<string, (operand: unknown) => (value: string) => boolean> = {
  '=': (operand) => (value) => compare(value, String(operand)) === 0,
  '!=': (operand) => (value) => compare(value, String(operand)) !== 0,
  '<>': (operand) => (value) => compare(value, String(operand)) !== 0,
  '>': (operand) => (value) => compare(value, String(operand)) > 0,
  '>=': (operand) => (value) => compare(value, String(operand)) >= 0,
  '<': (operand) => (value) => compare(value, String(operand)) < 0,
  '<=': (operand) => (value) => compare(value, String(operand)) <= 0,
  IN: (operand) => {
    const wanted = new Set(list(operand));
    return (value) => wanted.has(value);
  },
  'NOT IN': (operand) => {
    const unwanted = new Set(list(operand));
    return (value) => !unwanted.has(value);
  },
  LIKE: (operand) => {
    const pattern = like(String(operand));
    return (value) => pattern.test(value);
  },
  'NOT LIKE': (operand) => {
    const pattern = like(String(operand));
    return (value) => !pattern.test(value);
  },
  BETWEEN: (operand) => {
    const [from, to] = list(operand);
    return (value) => compare(value, from) >= 0 && compare(value, to ?? from) <= 0;
  },
  'NOT BETWEEN': (operand) => {
    const [from, to] = list(operand);
    return (value) => compare(value, from) < 0 || compare(value, to ?? from) > 0;
  },
};

const NEGATED = new Set(['!=', '<>', 'NOT IN', 'NOT LIKE', 'NOT BETWEEN']);
/** Contact names are searched rather than compared, so a part of the name is enough. */
const SEARCHED = new Set(['display_name', 'sort_name']);

function fieldTest(view: View, entity: string, field: string, condition: unknown): Test {
  const read = (row: Row) => readField(view, entity, row, field);
  const named = (operand: unknown) => byValue(view, entity, field, operand);
  if (condition === null || typeof condition !== 'object' || Array.isArray(condition)) {
    if (entity === 'Contact' && SEARCHED.has(field)) {
      return valueTest(read, 'LIKE', `%${String(condition)}%`);
    }
    return valueTest(read, Array.isArray(condition) ? 'IN' : '=', named(condition));
  }
  const tests = Object.entries(condition).map(([operator, operand]) => valueTest(read, operator, named(operand)));
  return (row) => tests.every((test) => test(row));
}

function valueTest(read: (row: Row) => Value | undefined, operator: string, operand: unknown): Test {
  const isEmpty = (row: Row) => [read(row) ?? ''].flat().join('') === '';
  if (operator === 'IS NULL') return isEmpty;
  if (operator === 'IS NOT NULL') return (row) => !isEmpty(row);
  const passes = lookUp(OPERATORS, operator)?.(operand);
  if (!passes) throw new ApiFailure(`Unknown operator: ${operator}`, 'invalid_operator');

  return (row) => {
    const values = [read(row) ?? []].flat();
    if (values.length === 0) return false;
    // In a list, such as an activity's assignees, one value has to pass; for a negated operator, all of them.
    return NEGATED.has(operator) ? values.every(passes) : values.some(passes);
  };
}

/** Filters can contain the names of options, as in {activity_type_id: {IN: ['Meeting']}}. */
function byValue(view: View, entity: string, field: string, operand: unknown): unknown {
  const group = lookUp(SCHEMA[entity].options, field);
  if (!group) return entity === 'OptionValue' && field === 'option_group_id' ? groupId(view, operand) : operand;
  const translate = (given: unknown) => optionValue(view.tables, group, String(given)) ?? given;
  return Array.isArray(operand) ? operand.map(translate) : translate(operand);
}

const groupId = (view: View, name: unknown): unknown =>
  view.tables.where('OptionGroup', 'name', String(name))[0]?.id ?? name;

/** All conditions must be met, except for sets that are joined by `or`, where one of each set is enough. */
export function filterTest(view: View, entity: string, filters: Record<string, unknown>, or: unknown): Test {
  const tests = new Map<string, Test>();
  for (const [field, condition] of Object.entries(filters)) {
    if (!hasField(entity, field) || (entity === 'Contact' && isBlank(condition))) continue;
    tests.set(field, fieldTest(view, entity, field, condition));
  }
  const joined = alternatives(or).map((fields) => {
    const members = fields.flatMap((field) => tests.get(field) ?? []);
    fields.forEach((field) => tests.delete(field));
    return members;
  });
  const all = [...tests.values()];
  return (row) =>
    all.every((test) => test(row)) && joined.every((set) => set.length === 0 || set.some((test) => test(row)));
}

/** Search forms send all their fields, so empty ones are ignored when searching for contacts. */
const isBlank = (condition: unknown): boolean =>
  condition === '' || (Array.isArray(condition) && condition.length === 0);

/** `or` is one set of fields or a list of such sets. */
function alternatives(or: unknown): string[][] {
  if (!Array.isArray(or) || or.length === 0) return [];
  return Array.isArray(or[0]) ? (or as string[][]) : [or.map(String)];
}
