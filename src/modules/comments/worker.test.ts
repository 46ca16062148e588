import {startTestServer, type TestServer} from '#/core/api/testServer';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {startTestStore} from '#/core/store/testStore';
import auth from '#/modules/auth';
import globalModule from '#/modules/global';

import comments, {Actions} from '.';
import type {Comment, Thread} from './types';

jest.mock('#/core/navigation/NavigationService', () => ({NavigationService: {}}));

let site: TestServer;

const activity: Thread = {forEntityType: 'activity', forEntityId: 12};
const reply = {forEntityType: 'note', forEntityId: 33, parentEntityType: 'activity', parentEntityId: 12} as const;
const comment = (id: string, fields: Partial<Comment> = {}): Comment => ({id, note: `Comment ${id}`, ...fields});

const start = (stored = {}) =>
  startTestStore({
    modules: [globalModule, auth, comments],
    stored: {'auth-data': {userId: '7', apiKey: 'key', domain: site.url}, ...stored},
    site: site.url,
  });

beforeAll(async () => {
  site = await startTestServer();
});
afterAll(() => site.close());
beforeEach(() => {
  site.reset();
  site.answer('*', {values: []});
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});

const posted = () => site.requests.filter(({call}) => call === 'FernhopComment.create').map(({json}) => json);

test('a thread holds what the site has now, and records keep what a later answer leaves out', async () => {
  site.answer('FernhopComment.get', {values: [comment('1', {subject: 'Chairs'}), comment('2')]});
  site.answer('FernhopComment.get', {values: [comment('1')]});
  const app = await start();
  const held = () => app.getState().comments;
  app.dispatch(Actions.fetchRequest(activity));
  await app.until(() => held().ids['activity-12']?.length === 2);
  app.dispatch(Actions.fetchRequest(activity));
  await app.until(() => held().ids['activity-12'].length === 1);
  expect(held().entities['1']).toMatchObject({subject: 'Chairs', note: 'Comment 1'});
  expect(app.entries.get('comments-data').ids).toEqual({'activity-12': ['1']});

  app.dispatch({type: GlobalActionTypes.RESET});
  await app.until(() => !app.entries.has('comments-data'));
  expect(held().entities).toEqual({});
});

test('a reply goes to its comment, and comes back with the thread of that', async () => {
  site.answer('FernhopComment.get', {values: [comment('33', {comments: [comment('34')]})]});
  const app = await start();
  app.dispatch(Actions.setTyping({...reply, text: 'Yes'}));
  app.dispatch(Actions.postComment({...reply, text: 'Yes', title: ''}));
  await app.until((state) => state.comments.posting.status === 'success');
  expect(posted()).toEqual([{entity: 'note', entity_id: 33, contact_id: '7', subject: '', note: 'Yes'}]);
  expect(app.getState().comments).toMatchObject({posting: {id: 'note-33'}, typing: {}, ids: {'activity-12': ['33']}});
});

test('what could not be sent stays written, also after a restart', async () => {
  site.answer('FernhopComment.create', {is_error: 1, error_message: 'No'});
  const app = await start();
  app.dispatch(Actions.setTyping({...activity, text: 'Yes'}));
  app.dispatch(Actions.postComment({...activity, text: 'Yes', title: ''}));
  await app.until((state) => state.comments.posting.status === 'failure');

  const later = await start({'comments-data': app.entries.get('comments-data')});
  expect(later.getState().comments).toMatchObject({typing: {'activity-12': 'Yes'}, posting: {status: 'none'}});
});
