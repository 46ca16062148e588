/*
 * Describes custom fields as a form: the groups that apply to the requested kind of record, their
 * fields and choices, and the value that the record holds for each field. The record is looked up
 * and checked for view permission before the form is built.
 */
import {FIELD_GROUPS} from '../../data/customFields';
import {isAllowed} from '../access';
import {ApiFailure} from '../errors';
import {answerRows, type Result} from './call';

/** Returns the organisation's custom fields for a contact or an activity, with the record's values. */
const customFields: Result = ({site, user, params}) => {
  const kind = String(params.entity);
  // Kinds other than Activity are looked up as contacts, but line-up of groups further down still
  // uses the original kind.
  const entity = kind === 'Activity' ? kind : 'Contact';
  const row = site.tables.find(entity, String(params.entity_id));
  if (!row || !isAllowed(site.viewOf(user), entity, 'view', row)) {
    throw new ApiFailure('You do not have permission to view this record.', 'unauthorized');
  }
  // The counter runs on across the groups, and before they are filtered, so a field has the same
  // id for every kind. If the first group has three fields, the second starts at 4 and reads
  // `custom_4`.
  let fieldId = 0;
  const groups = FIELD_GROUPS.map(({title, of, fields}, i) => ({
    of,
    id: String(i + 1),
    title,
    style: 'Inline',
    is_multiple: '0',
    weight: String(i + 1),
    custom_fields: fields.map(({label, html_type, data_type, options = [], more}, weight) => {
      const id = String(++fieldId);
      const value = row[`custom_${id}`];
      return {
        id,
        label,
        html_type,
        data_type,
        current_value: value === undefined || value.length === 0 ? 'NULL_VALUE' : value,
        default_value: '',
        available_values:
          data_type === 'Boolean'
            ? ['1', '0']
            : options.map((name, n) => ({id: String(n + 1), label: name, value: String(n + 1), is_active: '1'})),
        is_required: '0',
        is_view: '0',
        weight: String(weight + 1),
        date_format: '',
        time_format: '',
        start_date_years: '',
        end_date_years: '',
        ...more,
      };
    }),
  }));
  return answerRows(
    groups.filter(({of}) => of.includes(kind)).map(({of: _of, ...group}) => group),
    params,
  );
};

export const CUSTOM_FIELD_ENTITIES: Record<string, Result> = {FernhopCustomFields: customFields};
