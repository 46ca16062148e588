/*
 * Works out what follows from a contact's other fields: the names it is listed under and the
 * relationship with its employer. `completeContact` changes the given row in place and stores
 * nothing, while `recordEmployer` writes to the tables at once and needs a person who already has
 * an id.
 */
import type {View} from '../db/fields';
import {optionByValue} from '../db/options';
import type {Row, Value} from '../db/tables';
import {ApiFailure} from './errors';

/**
 * Types without an entry, here individuals, are named from their parts.
 */
const NAME_COLUMN: Record<string, string> = {Organization: 'organization_name', Household: 'household_name'};

/** Sets the names under which a contact is listed, and refuses a contact without one. */
export function completeContact(view: View, row: Row, given: Record<string, Value | undefined>): void {
  const type = String(row.contact_type);
  if (!['Individual', 'Organization', 'Household'].includes(type)) {
    throw new ApiFailure(`'${type}' is not a valid option for field contact_type`, 'invalid_option');
  }
  const name = NAME_COLUMN[type] ? String(row[NAME_COLUMN[type]] ?? '') : fullName(view, row);
  row.display_name = name || String(given.display_name ?? '');
  if (!row.display_name) throw new ApiFailure('A contact needs a name.', 'mandatory_missing');
  // Must come after `display_name` is set, because `sortName` falls back on it for a person
  // without first and last name.
  row.sort_name = NAME_COLUMN[type] ? name : sortName(row);
}

function fullName({tables}: View, row: Row): string {
  const prefix = optionByValue(tables, 'individual_prefix', row.prefix_id)?.label;
  const suffix = optionByValue(tables, 'individual_suffix', row.suffix_id)?.label;
  // A prefix alone makes no name: "Dr." without a first or last name gives an empty text.
  if (!row.first_name && !row.last_name) return '';
  return [prefix, row.first_name, row.middle_name, row.last_name, suffix].filter(Boolean).join(' ');
}

const sortName = (row: Row): string =>
  [row.last_name, row.first_name].filter(Boolean).join(', ') || String(row.display_name);

/** Records the employer as a relationship, too, and ends the one with a former employer. */
export function recordEmployer({tables}: View, person: Row): void {
  const type = tables.where('RelationshipType', 'name_a_b', 'Employee of')[0];
  if (!type) return;
  const jobs = tables
    .where('Relationship', 'contact_id_a', person.id)
    .filter((job) => job.relationship_type_id === type.id);
  // Going back to a former employer revives the old relationship, so no second one is added below.
  // Without an employer, all of them end.
  for (const job of jobs) {
    tables.change('Relationship', job, {is_active: job.contact_id_b === person.employer_id ? '1' : '0'});
  }
  if (!person.employer_id || jobs.some((job) => job.contact_id_b === person.employer_id)) return;
  tables.add('Relationship', {
    contact_id_a: person.id,
    contact_id_b: person.employer_id,
    relationship_type_id: type.id,
    is_active: '1',
  });
}
