import {compare} from '../../db/compare';
import type {Row} from '../../db/tables';
import {serverTime} from '../../site/clock';
import {listReply, runAction} from '../actions';
import {ApiFailure} from '../errors';
import {findRows, listOptions, pageOf, present, type Output} from '../read';
import {answerRows, contactOf, type Result} from './call';

/** A contact's relationships, on either side, that are enabled and have not ended. */
const activeRelationships: Result = (call) => {
  const {site, user, params} = call;
  const {id: contactId} = contactOf(call);
  const view = site.viewOf(user);
  const now = serverTime(site.profile.utcOffset, new Date());
  const isActive = (row: Row) =>
    [row.contact_id_a, row.contact_id_b].includes(contactId) &&
    row.is_active === '1' &&
    (!row.end_date || compare(String(row.end_date), now) >= 0);
  // The end date is checked above. As a plain filter it would drop most relationships, which have none.
  const {end_date: _end, case: caseFilter, contact_id: _contact, options: _options, ...filters} = params;
  const ofCase = caseFilter === undefined ? {} : {case_id: caseFilter};
  const sort = listOptions(params).sort;
  const {rows} = findRows(view, 'Relationship', {...filters, ...ofCase, options: {limit: 0, sort}});
  const shown = pageOf(rows.filter(isActive), listOptions(params));
  return listReply(
    shown.map((row) => present(view, 'Relationship', row, params.return)),
    params,
  );
};

/** Returns the types of relationship that a contact can have, once for each possible side. */
const allowedTypes: Result = (call) => {
  const {tables} = call.site;
  const type = contactOf(call).contact_type;
  // Roles in a case are assigned on the case's page.
  const types = tables.all('RelationshipType').filter((row) => row.type !== 'case');
  const options = types.flatMap((row): Output[] =>
    (['a', 'b'] as const)
      .filter((side) => !row[`contact_type_${side}`] || row[`contact_type_${side}`] === type)
      .map((side) => {
        const direction = side === 'a' ? 'a_b' : 'b_a';
        return {
          value: `${row.id}_${direction}`,
          label: row[`label_${direction}`],
          relationship_type_id: row.id,
          contact_position_in_relations: side,
          contact_type_a: row.contact_type_a ?? '',
          contact_type_b: row.contact_type_b ?? '',
        };
      }),
  );
  return answerRows(options, call.params);
};

/** Refuses to create the same relationship between two contacts twice. */
const relationship: Result = ({site, user, action, params}) => {
  const view = site.viewOf(user);
  if (action !== 'create' || params.id) return runAction(view, 'Relationship', action, params);
  const isSame = (row: Row) =>
    ['contact_id_b', 'relationship_type_id'].every((column) => row[column] === String(params[column])) &&
    row.is_active === '1';
  if (site.tables.where('Relationship', 'contact_id_a', String(params.contact_id_a)).some(isSame)) {
    throw new ApiFailure('Duplicate Relationship', 'duplicate');
  }
  return runAction(view, 'Relationship', action, {is_active: '1', ...params});
};

export const RELATIONSHIP_ENTITIES: Record<string, Result> = {
  Relationship: relationship,
  FernhopActiveRelationship: activeRelationships,
  FernhopAllowedExtendedRelationshipTypes: allowedTypes,
};
