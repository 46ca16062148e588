import {isRecord, type AnyRecord} from '#/core/utils/values';

/** Fields that screens show or search as text, also where they were joined from another record (`contact_id.city`). */
const TEXT =
  /(^|[._])(name|title|label(_[ab]_[ab])?|subject|description|summary|details|instructions|note|message|gender|email|phone|phone_ext|address(_\d)?|city|postal_code|country|state_province|location|current_employer|contact_type|currency(_symbol)?|link|url)$/i;

/** Fields that hold lists of records of their own. */
const LISTS = new Set([
  'attached_files',
  'child_tags',
  'custom_fields',
  'items',
  'participants',
  'speakers_names',
  'tag_sets',
  'tag_tree',
]);

const known = new Map<string, boolean>();

const isText = (field: string) => {
  let answer = known.get(field);
  if (answer === undefined) {
    answer = TEXT.test(field);
    known.set(field, answer);
  }
  return answer;
};

/** A site writes an empty text as null or as an empty list, and a text of digits as a number. */
const textOf = (value: unknown) => {
  if (typeof value === 'number') return String(value);
  // Rights have such names, too: `note` holds what the user may do with notes.
  return isRecord(value) && Object.keys(value).length ? value : '';
};

/**
 * A record with texts in the fields that are shown, and with lists where it holds records of its own. It comes fresh
 * from the site's reply and may be long, so it is changed in place.
 */
export const tidyRecord = <T extends AnyRecord>(record: T): T => {
  const fields: AnyRecord = record;
  for (const field of Object.keys(fields)) {
    const value = fields[field];
    if (typeof value === 'string') continue;
    if (field.startsWith('api.')) {
      if (isRecord(value)) tidyReply(value);
    } else if (LISTS.has(field)) fields[field] = rowsOf(value);
    else if (isText(field)) fields[field] = textOf(value);
  }
  return record;
};

/** A reply's `values` as the list that was asked for: some sites send a record, keyed by id, or the one row itself. */
export const rowsOf = (values: unknown): AnyRecord[] => {
  const rows = Object.values(values ?? {}).filter(isRecord);
  const isRowItself = !rows.length && isRecord(values) && Object.keys(values).length > 0;
  return (isRowItself ? [values] : rows).map(tidyRecord);
};

/** A whole reply: the record that was asked for, or a frame around a list of them. */
export const tidyReply = <T extends AnyRecord>(reply: T): T => {
  if (typeof reply.values !== 'object') return tidyRecord(reply);
  return Object.assign(reply, {values: rowsOf(reply.values)});
};
