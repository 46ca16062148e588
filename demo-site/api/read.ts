import {parseSort, sortBy} from '../db/compare';
import {hasField, readField, type View} from '../db/fields';
import {filterTest} from '../db/filter';
import {SCHEMA} from '../db/schema';
import type {Row} from '../db/tables';
import {isAllowed} from './access';

export type Params = Record<string, unknown>;
export type Output = Record<string, unknown>;

interface ListOptions {
  limit?: number | string;
  offset?: number | string;
  sort?: string;
  or?: unknown;
}

const DEFAULT_LIMIT = 25;

/** The fields of a contact that are returned if the caller names none. */
const CONTACT_FIELDS = [
  ...['contact_id', 'contact_type', 'contact_sub_type', 'sort_name', 'display_name', 'image_URL', 'first_name'],
  ...['middle_name', 'last_name', 'prefix_id', 'suffix_id', 'organization_name', 'legal_name', 'household_name'],
  ...['job_title', 'birth_date', 'gender_id', 'gender', 'current_employer', 'current_employer_id', 'email', 'phone'],
  ...['street_address', 'city', 'postal_code', 'state_province', 'state_province_name', 'country'],
  ...['contact_is_deleted'],
];

interface Found {
  rows: Row[];
  /** Number of matching rows, before the page is cut out. */
  total: number;
}

export function findRows(view: View, entity: string, params: Params): Found {
  const options = listOptions(params);
  const passes = filterTest(view, entity, withDefaults(entity, params), options.or);
  const candidates =
    typeof params.id === 'string' || typeof params.id === 'number'
      ? [view.tables.find(entity, String(params.id)) ?? []].flat()
      : view.tables.all(entity);
  const rows = candidates.filter((row) => isAllowed(view, entity, 'view', row) && passes(row));
  const keys = parseSort(options.sort ?? '').filter(({field}) => hasField(entity, field));
  const sorted = keys.length > 0 ? sortBy(rows, keys, (row, field) => readField(view, entity, row, field)) : rows;
  return {rows: pageOf(sorted, options), total: rows.length};
}

/** Returns the requested page. A limit of 0 returns all rows. */
export function pageOf<T>(rows: T[], options: ListOptions): T[] {
  const offset = Number(options.offset ?? 0) || 0;
  const limit = Number(options.limit ?? DEFAULT_LIMIT);
  return rows.slice(offset, limit > 0 ? offset + limit : undefined);
}

/** Reads the list options, which are in `options` or directly beside the filters. */
export function listOptions(params: Params): ListOptions {
  const own = typeof params.options === 'object' && params.options !== null ? (params.options as ListOptions) : {};
  return {limit: params.limit as number, offset: params.offset as number, sort: params.sort as string, ...own};
}

/** Leaves out rows in the trash, unless the caller filters by that. */
const withDefaults = (entity: string, params: Params): Params =>
  SCHEMA[entity].hasTrash && !('is_deleted' in params) && !('contact_is_deleted' in params)
    ? {...params, is_deleted: '0'}
    : params;

/** Returns a row as it is sent: the requested fields, as text. Only contacts include empty ones. */
export function present(view: View, entity: string, row: Row, wanted: unknown): Output {
  const asked = [wanted ?? ''].flat().join(',').split(',');
  const named = asked.map((field) => field.trim()).filter((field) => field && hasField(entity, field));
  const defaultFields =
    entity === 'Contact' ? CONTACT_FIELDS : (SCHEMA[entity].defaultFields ?? SCHEMA[entity].columns);
  const output: Output = {};
  for (const field of ['id', ...(SCHEMA[entity].always ?? []), ...(named.length > 0 ? named : defaultFields)]) {
    const value = readField(view, entity, row, field) ?? (entity === 'Contact' ? '' : undefined);
    if (value !== undefined) output[field] = value;
  }
  return output;
}
