import {isRecord, type AnyRecord} from '#/core/utils/values';

/** Fields that are shown or searched as text, including those joined from another record (`contact_id.city`). */
const TEXT =
  /(^|[._])(name|title|label(_[ab]_[ab])?|subject|description|summary|details|instructions|note|message|gender|birth_date|email|phone|phone_ext|address(_\d)?|city|postal_code|country|state_province|location|current_employer|contact_type|currency(_symbol)?|link|url)$/i;

/** Fields that hold lists of records. */
const RECORDS = [
  'attached_files',
  'child_tags',
  'comments',
  'custom_fields',
  'items',
  'participants',
  'speakers_names',
  'tag_sets',
  'tag_tree',
] as const;

/** Fields that may hold a list of plain values. An empty list is kept, as it has a meaning, such as no assignees. */
const VALUES = [
  'activities',
  'assignee_contact_id',
  'available_values',
  'contact_sub_type',
  'current_value',
  'default_value',
  'enable_components',
  'options',
  'permissions',
  'quillery_enable_components',
  'target_contact_id',
] as const;

/** Fields whose values have a structure of their own, which is kept. */
const SHAPES = [
  'activity_profile',
  'all_time',
  'attributes',
  'chart_bar',
  'cms_registration_requirements',
  'contact_id',
  'contact_profile',
  'cookies',
  'profiles',
  'result_set',
  'value',
  'values',
] as const;

/** Fields that the app itself adds to a site's record. */
type OwnField = 'relatedActivities' | 'relatedEvent' | 'stateProvinces' | 'websites';

type ShapedField = (typeof VALUES | typeof SHAPES)[number] | OwnField;
type PlainValue = string | number | boolean | null | undefined;

type RowsOf<Value> = Value extends (infer Row)[]
  ? SiteRecord<Row>[]
  : Value extends {values?: infer Rows}
    ? {values?: RowsOf<Rows>}
    : Value;

/**
 * Checks the type of a site's record. Fields with lists or records must be named above: otherwise lists are turned into
 * text, and records are dropped.
 */
export type SiteRecord<T> = {
  [Field in keyof T]: string extends Field
    ? T[Field]
    : Field extends (typeof RECORDS)[number] | `api.${string}`
      ? RowsOf<T[Field]>
      : Field extends ShapedField
        ? T[Field]
        : Extract<T[Field], PlainValue>;
};

const records = new Set<string>(RECORDS);
const values = new Set<string>(VALUES);
const shaped = new Set<string>([...VALUES, ...SHAPES]);

/** What the database stores for an empty date. */
const EMPTY_DATES = ['0000-00-00', '0000-00-00 00:00:00'];

/** Boolean fields, even if their names end like those of text fields. */
const FLAG = /(^|\.)is_/;

const kinds = new Map<string, 'text' | 'flag' | 'other'>();

const kindOf = (field: string) => {
  let kind = kinds.get(field);
  if (!kind) {
    kind = FLAG.test(field) ? 'flag' : TEXT.test(field) ? 'text' : 'other';
    kinds.set(field, kind);
  }
  return kind;
};

const isBlank = (value: unknown) =>
  typeof value === 'object' ? !Object.keys(value ?? {}).length : value === undefined || value === '' || value === false;

/** The empty value of a field. Sites send null, false, an empty text or an empty list, whatever it otherwise holds. */
const noneIn = (field: string, value: unknown) => {
  const kind = kindOf(field);
  if (kind !== 'other') return kind === 'text' ? '' : false;
  return value === '' || values.has(field) ? value : undefined;
};

/** A value as text. Numbers are converted, the values of a list are joined, and records are dropped. */
const textIn = (value: unknown) =>
  [value]
    .flat()
    .filter((part) => typeof part === 'number' || (typeof part === 'string' && part))
    .join(', ');

/** Lists and records are kept in fields that may hold them, and turned into text in all others. */
const filledIn = (field: string, value: unknown) => {
  const isOdd = typeof value === 'object' && !shaped.has(field);
  return isOdd || kindOf(field) === 'text' ? textIn(value) : value;
};

/**
 * Tidies a record: fields that are shown as text get a text, and fields that hold records get a list. The record is
 * changed in place, since it comes directly from the site's response and may be large.
 */
export const normalizeRecord = <T extends AnyRecord>(record: T): T => {
  const fields: AnyRecord = record;
  for (const field of Object.keys(fields)) {
    const value = fields[field];
    if (records.has(field)) fields[field] = rowsOf(value);
    else if (value && typeof value === 'string') {
      if (EMPTY_DATES.includes(value)) fields[field] = '';
    } else if (field.startsWith('api.')) {
      fields[field] = isRecord(value) ? {...value, values: rowsOf(value.values)} : {values: rowsOf(value)};
    } else fields[field] = isBlank(value) ? noneIn(field, value) : filledIn(field, value);
  }
  return record;
};

/** Returns a list's records. Some sites send a map by id or name, or the record itself if it is the only one. */
export const recordsIn = (values: unknown): AnyRecord[] => {
  const entries = Object.entries(values ?? {});
  const records = entries.map(([, value]) => value).filter(isRecord);
  const isKeyed = records.length === entries.length || entries.every(([key]) => /^\d+$/.test(key));
  return isKeyed || !isRecord(values) ? records : [values];
};

/** Returns the `values` of a response as a list of tidied records. */
export const rowsOf = (values: unknown): AnyRecord[] => recordsIn(values).map(normalizeRecord);

/** Tidies a whole response, which is either a record or holds a list of records in `values`. */
export const normalizeReply = <T extends AnyRecord>(reply: T): T => {
  if (typeof reply.values !== 'object') return normalizeRecord(reply);
  return Object.assign(reply, {values: rowsOf(reply.values)});
};
