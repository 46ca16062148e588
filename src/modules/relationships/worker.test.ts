import {setUpTestSite} from '#/core/store/setUpTestSite';
import globalModule from '#/modules/global';

import relationships, {Actions} from '.';
import {listOf, relations} from './slice';
import type {RelationsKey} from './types';

const site = setUpTestSite([globalModule, relationships]);
const row = (id: number, fields: object = {}) => ({
  ...{id: String(id), contact_id_a: '7', contact_id_b: String(id), relationship_type_id: '5', is_active: '1'},
  ...fields,
});

const start = async () => {
  const app = await site.startApp();
  const held = (pageKey: RelationsKey) => relations.shown(listOf(7, pageKey))(app.getState()).ids;
  const read = async (pageKey: RelationsKey) => {
    app.dispatch(Actions.fetchUserRelationships(7, true, pageKey));
    await app.until((state) => relations.shown(listOf(7, pageKey))(state).isLastPage);
  };
  return {...app, held, read};
};

describe('a relationship saved for three contacts', () => {
  const saved = {values: [{id: '1'}]};
  const refusal = (error_message: string) => ({is_error: 1, error_message});
  test.each([
    [
      'is made for two when one has it',
      refusal('Duplicate Relationship'),
      3,
      {message: 'DUPLICATE_RELATIONSHIP', count: 1},
    ],
    ['ends with the first that the site refuses', refusal('Out of order'), 2, {message: 'Out of order'}],
  ])('%s', async (_, answer, posts, error) => {
    site.answer('Relationship.create', saved);
    site.answer('Relationship.create', answer);
    site.answer('Relationship.create', saved);
    site.answer('FernhopActiveRelationship.get', {values: []});
    site.answer('FernhopActiveRelationship.get', {values: [row(9)]});
    const app = await start();
    await app.read('contacts');
    const request = Actions.updateRelationshipRequest({
      ...{contactId: 7, pageKey: 'contacts', assignedContacts: [1, 2, 3], relationTypeId: 5},
      ...{contactPositionA: false, startDate: '2024-06-10', endDate: ''},
    });
    app.dispatch(request);
    await app.until(({global}) => global.requestStatus[request.requestKey] === 'failed');
    const sent = site.requests.filter(({call}) => call === 'Relationship.create').map(({json}) => json);
    expect(sent).toHaveLength(posts);
    expect(sent[0]).toMatchObject({contact_id_a: 1, contact_id_b: 7, start_date: '2024-06-10', end_date: 0});
    expect(app.getState().global.requestError[request.requestKey]).toMatchObject(error);
    // What was made before stands in the list.
    await app.until(() => app.held('contacts')[0] === '9');
  });
});

test('one that is enabled again moves from the inactive list to the active one', async () => {
  site.answer('Relationship.get', {values: [row(4, {is_active: '0'}), row(3, {is_active: '0'})]});
  site.answer('Relationship.get', {values: [row(3, {is_active: '0'})]});
  site.answer('Relationship.create', {values: {4: {id: '4'}}});
  site.answer('FernhopActiveRelationship.get', {values: []});
  site.answer('FernhopActiveRelationship.get', {values: [row(4)]});
  const app = await start();
  await app.read('inactive-contacts');
  await app.read('contacts');
  app.dispatch(Actions.changeRelationship(row(4, {is_active: '0'}), 'enable', 7, 'inactive-contacts'));
  await app.until(() => app.held('contacts').length);
  expect(app.held('inactive-contacts')).toEqual(['3']);
  expect(app.held('contacts')).toEqual(['4']);
});
