import {GlobalActionTypes} from '#/core/store/globalActions';
import auth from '#/modules/auth';
import globalModule from '#/modules/global';
import {setUpTestSite} from '#/testing/setUpTestSite';

import type {Comment, Thread} from './types';

import comments, {Actions} from '.';

jest.mock('#/core/navigation/NavigationService', () => ({NavigationService: {}}));

const site = setUpTestSite([globalModule, auth, comments]);

const activity: Thread = {forEntityType: 'activity', forEntityId: 12};
const reply = {forEntityType: 'note', forEntityId: 33, parentEntityType: 'activity', parentEntityId: 12} as const;
const comment = (id: string, fields: Partial<Comment> = {}): Comment => ({id, note: `Comment ${id}`, ...fields});

beforeEach(() => {
  site.answer('*', {values: []});
});

test("a thread has the site's current comments, which keep fields that a later response lacks", async () => {
  site.answer('FernhopComment.get', {values: [comment('1', {subject: 'Chairs'}), comment('2')]});
  site.answer('FernhopComment.get', {values: [comment('1')]});
  const app = await site.startApp();
  const stored = () => app.getState().comments;
  app.dispatch(Actions.fetchRequest(activity));
  await app.until(() => stored().ids['activity-12']?.length === 2);
  app.dispatch(Actions.fetchRequest(activity));
  await app.until(() => stored().ids['activity-12'].length === 1);
  expect(stored().entities['1']).toMatchObject({subject: 'Chairs', note: 'Comment 1'});
  expect(app.entries.get('comments-data').ids).toEqual({'activity-12': ['1']});

  app.dispatch({type: GlobalActionTypes.RESET});
  await app.until(() => !app.entries.has('comments-data'));
  expect(stored().entities).toEqual({});
});

test('a reply is added to its comment, whose thread is fetched again', async () => {
  site.answer('FernhopComment.get', {values: [comment('33', {comments: [comment('34')]})]});
  const app = await site.startApp();
  app.dispatch(Actions.setTyping({...reply, text: 'Yes'}));
  app.dispatch(Actions.postComment({...reply, text: 'Yes', title: ''}));
  await app.until((state) => state.comments.posting.status === 'success');
  expect(site.requestsOf('FernhopComment.create')).toEqual([
    {entity: 'note', entity_id: 33, contact_id: 7, subject: '', note: 'Yes'},
  ]);
  expect(app.getState().comments).toMatchObject({posting: {id: 'note-33'}, typing: {}, ids: {'activity-12': ['33']}});
});

test("a comment that couldn't be sent stays in the input, even after a restart", async () => {
  site.answer('FernhopComment.create', {is_error: 1, error_message: 'No'});
  const app = await site.startApp();
  app.dispatch(Actions.setTyping({...activity, text: 'Yes'}));
  app.dispatch(Actions.postComment({...activity, text: 'Yes', title: ''}));
  await app.until((state) => state.comments.posting.status === 'failure');

  const later = await site.startApp({stored: {'comments-data': app.entries.get('comments-data')}});
  expect(later.getState().comments).toMatchObject({typing: {'activity-12': 'Yes'}, posting: {status: 'none'}});
});
