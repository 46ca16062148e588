import {AlertUtils} from '#/core/utils/AlertUtils';
import contacts from '#/modules/contacts';
import globalModule from '#/modules/global';
import {setUpTestSite} from '#/testing/setUpTestSite';

import groups, {Actions} from '.';

const site = setUpTestSite([globalModule, contacts, groups]);
const alert = jest.spyOn(AlertUtils, 'alertNoteAsync').mockResolvedValue(false);
beforeEach(() => alert.mockClear());

const choir = {id: '31', group_id: '3', title: 'Choir'};
const ended = (status?: string) => status === 'success' || status === 'failed';

test("groups that can't be added are named in the message", async () => {
  const app = await site.startApp();
  app.dispatch(
    Actions.fetchAvailableGroupsSuccess(7, [
      {...choir, id: '3'},
      {id: '4', title: 'Drivers'},
    ]),
  );
  site.answer('GroupContact.create', {is_error: 1, error_message: 'No'});
  const request = Actions.addCheckedGroups(7, [3]);
  app.dispatch(request);
  await app.until(() => ended(app.statusOf(request.requestKey)));
  expect(alert).toHaveBeenCalledWith('Error', 'Error adding  to Choir. Please, try again.');
});

test.each([
  ['succeeds if the group is already gone', [], 'success'],
  ['fails if the group is still among the past ones', [choir], 'failed'],
])('the deletion of a group, refused by the site, %s', async (_, past, status) => {
  const app = await site.startApp();
  site.answer('FernhopContactGroup.delete', {is_error: 1, error_message: 'No such group'});
  site.answer('GroupContact.get', {values: []});
  site.answer('GroupContact.get', {values: past});
  const request = Actions.changeGroup(7, choir, 'delete');
  app.dispatch(request);
  await app.until(() => ended(app.statusOf(request.requestKey)));
  expect(app.statusOf(request.requestKey)).toBe(status);
});
