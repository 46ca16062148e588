import globalModule from '#/modules/global';
import {setUpTestSite} from '#/testing/setUpTestSite';

import {listOf, relations} from './slice';

import relationships, {Actions} from '.';

const site = setUpTestSite([globalModule, relationships]);
const row = (id: number, fields: object = {}) => ({
  ...{id: String(id), contact_id_a: '7', contact_id_b: String(id), relationship_type_id: '5', is_active: '1'},
  ...fields,
});

describe('a relationship saved for three contacts', () => {
  const saved = {values: [{id: '1'}]};
  const refusal = (error_message: string) => ({is_error: 1, error_message});
  test.each([
    [
      'is created for the other two if one already has it',
      refusal('Duplicate Relationship'),
      3,
      {message: 'DUPLICATE_RELATIONSHIP', count: 1},
      0,
    ],
    ['stops at the first one that the site refuses', refusal('Out of order'), 2, {message: 'Out of order'}, 1],
  ])('%s', async (_, answer, posts, error, reports) => {
    site.answer('Relationship.create', saved);
    site.answer('Relationship.create', answer);
    site.answer('Relationship.create', saved);
    const app = await site.startApp();
    const request = Actions.updateRelationshipRequest({
      ...{contactId: 7, assignedContacts: [1, 2, 3], relationTypeId: 5},
      ...{contactPositionA: false, startDate: '2024-06-10', endDate: ''},
    });
    app.dispatch(request);
    await app.until(({global}) => global.requestStatus[request.requestKey] === 'failed');
    const sent = site.requests.filter(({call}) => call === 'Relationship.create').map(({json}) => json);
    expect(sent).toHaveLength(posts);
    expect(sent[0]).toMatchObject({contact_id_a: 1, contact_id_b: 7, start_date: '2024-06-10', end_date: 0});
    expect(app.getState().global.requestError[request.requestKey]).toMatchObject(error);
    expect(app.reported).toHaveLength(reports);
  });
});

test('a relationship whose response was lost is updated by the next save, not refused as a duplicate', async () => {
  site.answer('Relationship.create', {}, {breaks: 'half'});
  site.answer('Relationship.create', {values: [{id: '1'}]});
  site.answer('Relationship.get', {values: [{id: '1'}]});
  const app = await site.startApp();
  const save = async (startDate: string) => {
    const params = {formId: 'form', contactId: 7, assignedContacts: [1], relationTypeId: 5, contactPositionA: true};
    const request = Actions.updateRelationshipRequest({...params, startDate, endDate: ''});
    app.dispatch(request);
    await app.until(({global}) => global.requestStatus[request.requestKey] !== 'inprogress');
  };
  await save('');
  await save('2024-06-10');
  const sent = site.requests.filter(({call}) => call === 'Relationship.create').map(({json}) => json);
  expect(sent).toMatchObject([{start_date: 0}, {id: '1', start_date: '2024-06-10'}]);
});

test('a change sends only changed fields, and is shown at once', async () => {
  site.answer('Relationship.create', {values: [{id: '4'}]});
  const stored = row(4, {start_date: '2024-06-10', end_date: '2027-06-10'});
  const app = await site.startApp({stored: {'relationships-data': {relationsById: {4: stored}}}});
  const request = Actions.updateRelationshipRequest({
    ...{relationId: '4', contactId: 7, assignedContacts: ['4'], contactPositionA: true, endDate: ''},
  });
  app.dispatch(request);
  await app.until(({global}) => global.requestStatus[request.requestKey] === 'success');
  expect(site.requests.at(-1)?.json).toEqual({id: '4', end_date: 0, sequential: 1});
  expect(app.getState().relationships.relationsById[4]).toEqual({...stored, end_date: ''});
});

test('a relationship that is enabled again leaves the inactive list at once', async () => {
  site.answer('Relationship.get', {values: [row(4, {is_active: '0'}), row(3, {is_active: '0'})]});
  site.answer('Relationship.create', {values: {4: {id: '4'}}});
  const app = await site.startApp();
  const stored = () => relations.shown(listOf(7, 'inactive-contacts'))(app.getState()).ids;
  app.dispatch(Actions.fetchUserRelationships(7, true, 'inactive-contacts'));
  await app.until(() => stored().length === 2);
  app.dispatch(Actions.changeRelationship(row(4, {is_active: '0'}), 'enable'));
  await app.until(() => stored().length === 1);
  expect(stored()).toEqual(['3']);
});
