import {sameId, type Id} from '#/core/utils/values';

import type {Relationship, RelationshipTypeOption} from './types';

/** A contact that is related to itself counts as side B. */
const isOnSideA = (relation: Relationship, contactId: Id) =>
  sameId(relation.contact_id_a, contactId) && !sameId(relation.contact_id_b, contactId);

const sideOf = (relation: Relationship, side: 'a' | 'b') => ({
  id: relation[`contact_id_${side}`],
  name: relation[`contact_id_${side}.display_name`] ?? '',
  type: relation[`contact_id_${side}.contact_type`],
  picture: relation[`contact_id_${side}.image_URL`],
});

/** Returns both sides of a relationship from one contact's point of view, and what it is to the other. */
export const seenFrom = (relation: Relationship, contactId: Id) =>
  isOnSideA(relation, contactId)
    ? {own: sideOf(relation, 'a'), other: sideOf(relation, 'b'), role: relation['relationship_type_id.label_a_b']}
    : {own: sideOf(relation, 'b'), other: sideOf(relation, 'a'), role: relation['relationship_type_id.label_b_a']};

/** Returns the contact type that an option needs on the other side, such as `Individual`; empty for any. */
export const otherTypeOf = ({contact_position_in_relations, contact_type_a, contact_type_b}: RelationshipTypeOption) =>
  (contact_position_in_relations === 'a' ? contact_type_b : contact_type_a) ?? '';

/** Returns a relationship's current type as an option. */
export const optionOf = (relation: Relationship, contactId: Id): RelationshipTypeOption => {
  const isA = isOnSideA(relation, contactId);
  return {
    value: `${relation.relationship_type_id}_${isA ? 'a_b' : 'b_a'}`,
    label: seenFrom(relation, contactId).role ?? '',
    relationship_type_id: relation.relationship_type_id,
    contact_position_in_relations: isA ? 'a' : 'b',
    contact_type_a: relation['contact_id_a.contact_type'],
    contact_type_b: relation['contact_id_b.contact_type'],
  };
};

/** Returns the types that a relationship can be changed to: those that fit the other contact, and always its own. */
export const optionsFor = (types: RelationshipTypeOption[], relation: Relationship, contactId: Id) => {
  const own = optionOf(relation, contactId);
  const {other} = seenFrom(relation, contactId);
  const fitting = types.filter((option) => ['', other.type].includes(otherTypeOf(option)));
  return fitting.some(({value}) => value === own.value) ? fitting : [own, ...fitting];
};
