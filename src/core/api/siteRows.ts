import {isRecord, type AnyRecord} from '#/core/utils/values';

/** Fields that screens show or search as text, also where they were joined from another record (`contact_id.city`). */
const TEXT =
  /(^|[._])(name|title|label(_[ab]_[ab])?|subject|description|summary|details|instructions|note|message|gender|email|phone|phone_ext|address(_\d)?|city|postal_code|country|state_province|location|current_employer|contact_type|currency(_symbol)?|link|url)$/i;

/** Fields that hold records of their own. */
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

/** Fields that may hold a list of plain values. An empty one tells something there: nobody is assigned, nothing is allowed. */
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

/** Fields whose value has a shape of its own. */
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
 * What the type of a site's record has to fit: in a field that isn't named above a list would come as a text, and a record
 * not at all.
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

/** What the database has in place of a date that is none. */
const EMPTY_DATES = ['0000-00-00', '0000-00-00 00:00:00'];

/** Fields that say yes or no, whatever their names end in. */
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

const isEmpty = (value: unknown) =>
  typeof value === 'object' ? !Object.keys(value ?? {}).length : value === undefined || value === '' || value === false;

/** Sites write "none" as null, as an empty text or as an empty list, whatever the field holds otherwise. */
const noneIn = (field: string, value: unknown) => {
  const kind = kindOf(field);
  if (kind !== 'other') return kind === 'text' ? '' : false;
  return typeof value === 'object' && !values.has(field) ? undefined : value;
};

/** Digits come as a number, too, and several values as their list. A record is no text. */
const textIn = (value: unknown) =>
  [value]
    .flat()
    .filter((part) => typeof part === 'number' || (typeof part === 'string' && part))
    .join(', ');

/** What is there keeps its shape where the field may have one; elsewhere no page could draw it. */
const filledIn = (field: string, value: unknown) => {
  const isOdd = typeof value === 'object' && !shaped.has(field);
  return isOdd || kindOf(field) === 'text' ? textIn(value) : value;
};

/**
 * A record with texts in the fields that are shown, and with lists where it holds records of its own. It comes fresh
 * from the site's reply and may be long, so it is changed in place.
 */
export const tidyRecord = <T extends AnyRecord>(record: T): T => {
  const fields: AnyRecord = record;
  for (const field of Object.keys(fields)) {
    const value = fields[field];
    if (records.has(field)) fields[field] = rowsOf(value);
    else if (value && typeof value === 'string') {
      if (EMPTY_DATES.includes(value)) fields[field] = '';
    } else if (field.startsWith('api.')) {
      fields[field] = isRecord(value) ? {...value, values: rowsOf(value.values)} : {values: rowsOf(value)};
    } else fields[field] = isEmpty(value) ? noneIn(field, value) : filledIn(field, value);
  }
  return record;
};

/** The records of a list. Some sites send one under their ids or names, or its only row in place of the list. */
export const recordsIn = (values: unknown): AnyRecord[] => {
  const entries = Object.entries(values ?? {});
  const records = entries.map(([, value]) => value).filter(isRecord);
  const isKeyed = records.length === entries.length || entries.every(([key]) => /^\d+$/.test(key));
  return isKeyed || !isRecord(values) ? records : [values];
};

/** A reply's `values` as the list that was asked for, its records tidied. */
export const rowsOf = (values: unknown): AnyRecord[] => recordsIn(values).map(tidyRecord);

/** A whole reply: the record that was asked for, or a frame around a list of them. */
export const tidyReply = <T extends AnyRecord>(reply: T): T => {
  if (typeof reply.values !== 'object') return tidyRecord(reply);
  return Object.assign(reply, {values: rowsOf(reply.values)});
};
