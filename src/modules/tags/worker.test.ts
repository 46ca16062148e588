import {AlertUtils} from '#/core/utils/AlertUtils';
import globalModule from '#/modules/global';
import {setUpTestSite} from '#/testing/setUpTestSite';

import {isGiven, selectableTags} from './tagItems';

import tags, {Actions, Selectors} from '.';

const site = setUpTestSite([globalModule, tags]);
const alert = jest.spyOn(AlertUtils, 'alertNoteAsync').mockResolvedValue(false);
beforeEach(() => alert.mockClear());

const aid = {id: '2', name: 'First aid', is_selectable: '1', is_tag_checked: '1'};
const music = {id: '5', name: 'Music', is_selectable: '1', is_tag_checked: '1'};
const structure = {
  tag_tree: [{id: '1', name: 'Skills', is_selectable: '0', is_tag_checked: '0', child_tags: [aid]}],
  tag_sets: [{id: '4', name: 'Interests', is_selectable: '0', is_tag_checked: '0', child_tags: [music]}],
};

const start = async () => {
  site.answer('FernhopTagStructure.get', {values: [structure]});
  const app = await site.startApp();
  const stored = () => Selectors.tagsOf(7)(app.getState());
  const given = () => Object.values(stored()).flatMap((section) => selectableTags(section).filter(isGiven));
  app.dispatch(Actions.getTagsByContact(7));
  await app.until(() => given().length === 2);
  return {...app, names: () => given().map(({name}) => name)};
};

test('two tags removed right after each other are both removed, and can be added again', async () => {
  const app = await start();
  const confirm = site.answerLate('EntityTag.delete', {values: 1});
  site.answer('EntityTag.create', {values: []});
  app.dispatch(Actions.updateTag(7, '2', false));
  app.dispatch(Actions.updateTag(7, '5', false));
  confirm();
  await app.until(() => !app.names().length);
  app.dispatch(Actions.updateTag(7, '5', true));
  await app.until(() => app.names().length);
  expect(app.names()).toEqual(['Music']);
});

test("a response from before a change doesn't undo it", async () => {
  const app = await start();
  site.reset();
  site.answer('EntityTag.delete', {values: 1});
  const sendFormer = site.answerLate('FernhopTagStructure.get', {values: [structure]});
  site.answer('FernhopTagStructure.get', {values: [{...structure, tag_sets: []}]});
  app.dispatch(Actions.getTagsByContact(7));
  await app.until(() => site.requests.length);
  app.dispatch(Actions.updateTag(7, '5', false));
  await app.until(() => app.names().length === 1);
  sendFormer();
  await app.until(({global}) => global.requestStatus['getTags-7'] === 'success');
  expect(app.names()).toEqual(['First aid']);
});

test("several tags that can't be added cause one message", async () => {
  const app = await start();
  site.answer('EntityTag.create', {is_error: 1, error_message: 'No'});
  let close = (_: false) => {};
  alert.mockReturnValueOnce(new Promise((resolve) => (close = resolve)));
  const requests = ['8', '9'].map((id) => Actions.updateTag(7, id, true));
  requests.forEach(app.dispatch);
  await app.until(({global}) => requests.every(({requestKey}) => global.requestStatus[requestKey] === 'failed'));
  expect(alert.mock.calls).toEqual([['Error', 'Error updating Tag. Please try again.']]);
  close(false);
});

test.each([
  ['succeeds if the tag is already gone', '0', 'success'],
  ['fails if the tag is still there', '1', 'failed'],
])('the removal of a tag, refused by the site, %s', async (_, is_tag_checked, status) => {
  const app = await start();
  site.reset();
  site.answer('EntityTag.delete', {is_error: 1, error_message: 'No such tag'});
  site.answer('FernhopTagStructure.get', {values: [{tag_tree: [{...music, is_tag_checked}]}]});
  const request = Actions.updateTag(7, '5', false);
  app.dispatch(request);
  await app.until(() => ['success', 'failed'].includes(app.statusOf(request.requestKey)!));
  expect(app.statusOf(request.requestKey)).toBe(status);
  expect(alert).toHaveBeenCalledTimes(status === 'failed' ? 1 : 0);
});
