import type {View} from '../../db/fields';
import {optionsOf} from '../../db/options';
import type {Row} from '../../db/tables';
import {runAction} from '../actions';
import {ApiFailure} from '../errors';
import {findRows, type Output, type Params} from '../read';
import {saveRow} from '../write';
import {answerRows, type Call, type Result} from './call';

/** Cases list their clients by position, counted from 1. */
const withClients = ({contact_id: client, ...row}: Output): Output =>
  client ? {...row, contact_id: {1: client}} : row;

/** Handles the CRM's own cases. Depending on the action, the reply contains one case, a list, or neither. */
const ownCases: Result = ({site, user, action, params}) => {
  const reply = runAction(site.viewOf(user), 'Case', action, byName(params));
  if (action === 'getsingle') return withClients(reply);
  const {values} = reply;
  return Array.isArray(values) ? {...reply, values: values.map(withClients)} : reply;
};

/** Lets a search match any part of the client's name. */
const byName = ({contact_display_name: name, ...params}: Params): Params =>
  name ? {...params, contact_display_name: {LIKE: `%${String(name)}%`}} : params;

/** Returns the number of cases with each status. */
const statistics = ({site, user, params}: Call): Output => {
  const {rows} = findRows(site.viewOf(user), 'Case', {...byName(params), is_deleted: '0', options: {limit: 0}});
  const amounts = optionsOf(site.tables, 'case_status').map(({value, label}) => ({
    id: value,
    status: String(label).toLowerCase(),
    amount: String(rows.filter(({status_id}) => status_id === value).length),
  }));
  return answerRows(amounts, params);
};

/** Saves a case. If it gets another client, it is deleted and continued as a new case. */
const save = ({site, user, params}: Call): Output => {
  const view = site.viewOf(user);
  const {case_id: id, reassign_contact_id: newClient, ...fields} = params;
  if (id && newClient && String(newClient) !== String(fields.contact_id)) {
    const old = site.tables.find('Case', String(id));
    if (!old) throw new ApiFailure('The case does not exist.', 'not_found');
    const {id: _id, ...kept} = {...old, ...fields, contact_id: newClient};
    const created = saveRow(view, 'Case', kept);
    for (const activity of site.tables.where('Activity', 'case_id', old.id)) {
      site.tables.change('Activity', activity, {case_id: created.id});
    }
    site.tables.change('Case', old, {is_deleted: '1'});
    return {is_error: 0, updated_case_id: created.id};
  }
  const saved = saveRow(view, 'Case', {...fields, ...(id ? {id} : {})});
  if (!id) writeDownOpening(saved, view);
  return {is_error: 0, updated_case_id: saved.id};
};

/** Adds the case's first activity, as the site does automatically, so that no case is without one. */
const writeDownOpening = ({id, subject, start_date, contact_id}: Row, view: View) =>
  saveRow(view, 'Activity', {
    subject,
    activity_type_id: 'Open Case',
    activity_date_time: start_date,
    status_id: 'Completed',
    case_id: id,
    target_contact_id: contact_id,
  });

/** Returns the client, the people with a role, and the roles that nobody has. */
const participants: Result = ({site, params}) => {
  const {tables} = site;
  const shown = tables.find('Case', String(params.case_id));
  if (!shown) throw new ApiFailure('The case does not exist.', 'not_found');
  const person = (contact?: Row): Output => ({
    contact_id: contact?.id ?? '',
    name: contact?.display_name ?? '(not assigned)',
    image_URL: contact?.image_URL ?? '',
    contact_type: contact?.contact_type ?? '',
  });
  const relationships = tables.where('Relationship', 'case_id', shown.id);
  const taken = relationships.map((row): Output => {
    const side = row.contact_id_a === shown.contact_id ? 'b' : 'a';
    const type = tables.find('RelationshipType', row.relationship_type_id);
    return {
      ...person(tables.find('Contact', row[`contact_id_${side}`])),
      relation: type?.label_a_b,
      relation_id: row.id,
      relation_type: `${type?.id}_${side === 'b' ? 'a_b' : 'b_a'}`,
    };
  });
  const free = tables
    .where('RelationshipType', 'type', 'case')
    .filter(({id}) => !relationships.some((row) => row.relationship_type_id === id))
    .map(({id, label_a_b}): Output => ({
      ...person(),
      relation: label_a_b,
      relation_id: '',
      relation_type: `${id}_a_b`,
    }));
  const client = {...person(tables.find('Contact', shown.contact_id)), relation: 'Client', relation_type: ''};
  return answerRows([client, ...taken, ...free], params);
};

export const CASE_ENTITIES: Record<string, Result> = {
  Case: ownCases,
  FernhopCase: (call) => (call.action === 'create' ? save(call) : statistics(call)),
  FernhopCaseRole: participants,
};
