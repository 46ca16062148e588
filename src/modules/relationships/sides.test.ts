import {optionsFor, seenFrom} from './sides';
import type {Relationship, RelationshipTypeOption} from './types';

const relation: Relationship = {
  id: 1,
  contact_id_a: '7',
  contact_id_b: 8,
  'contact_id_a.contact_type': 'Individual',
  'contact_id_b.contact_type': 'Organization',
  relationship_type_id: 5,
  'relationship_type_id.label_a_b': 'Employee of',
  'relationship_type_id.label_b_a': 'Employer of',
};

test('each contact of a relationship sees the other one and their own role', () => {
  expect(seenFrom(relation, 7)).toMatchObject({other: {id: 8}, role: 'Employee of'});
  expect(seenFrom(relation, '8')).toMatchObject({other: {id: '7'}, role: 'Employer of'});
  expect(seenFrom({...relation, contact_id_b: 7}, 7)).toMatchObject({role: 'Employer of'});
});

test('offers the types that fit both contacts, including the current one', () => {
  const type = (id: number, position: 'a' | 'b', typeA: string, typeB: string): RelationshipTypeOption => ({
    ...{value: `${id}_${position === 'a' ? 'a_b' : 'b_a'}`, label: String(id), relationship_type_id: id},
    ...{contact_position_in_relations: position, contact_type_a: typeA, contact_type_b: typeB},
  });
  const ofOrganization = [
    type(6, 'b', 'Individual', 'Organization'),
    type(9, 'a', 'Organization', 'Organization'),
    type(10, 'b', '', ''),
  ];
  const values = optionsFor(ofOrganization, relation, 8).map(({value}) => value);
  expect(values).toEqual(['5_b_a', '6_b_a', '10_b_a']);
});
