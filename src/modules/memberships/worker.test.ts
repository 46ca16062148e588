import {listKey} from '#/core/store/listIn';
import globalModule from '#/modules/global';
import {setUpTestSite} from '#/testing/setUpTestSite';

import {membershipsConfig} from './config';
import {INITIAL_FILTER, lists} from './slice';

import memberships, {Actions, Selectors} from '.';

jest.mock('#/core/navigation/NavigationService', () => ({NavigationService: {}}));

const site = setUpTestSite([globalModule, memberships]);

it("applies the filter to the list of all, but not to a contact's own", async () => {
  const {dispatch, until, getState} = await site.startApp();
  site.answer('Membership.get', {values: []});
  dispatch(Actions.applyFilter({...INITIAL_FILTER, memberships_statuses: ['renew'], contact_type: 'Household'}));
  for (const contactId of [undefined, '42']) {
    dispatch(Actions.fetchUserMemberships(contactId, true));
    await until(() => !lists.shown(listKey(contactId))(getState()).isFetching);
  }
  const [all, own] = site.requests.map(({json}) => json);
  const common = {sequential: 1, is_test: 0, return: expect.any(String), options: {limit: 20, sort: 'start_date ASC'}};
  expect(all).toEqual({...common, activity_type_id: 'renew', contact_type: 'Household'});
  expect(own).toEqual({...common, contact_id: '42'});
});

it('offers all types and statuses, not only the first page of them', async () => {
  const {dispatch, until} = await site.startApp();
  site.answer('*', {values: []});
  dispatch(Actions.fetchMembershipsDependencies());
  await until(() => site.requests.length === 2);
  expect(site.requests.map(({json}) => json.options)).toEqual([{limit: 0}, {limit: 0}]);
});

it("keeps a card's code when a new one can't be fetched, and takes newer dates from lists", async () => {
  const {dispatch, until, getState, statusOf} = await site.startApp();
  const card = () => getState().memberships.membershipsById['42'];
  const read = async () => {
    const request = Actions.fetchOne('42', true);
    dispatch(request);
    await until(() => statusOf(request.requestKey) !== 'inprogress');
  };
  const row = {id: '42', end_date: '2027-03-01', organization_name: 'Choir', qrCode: `${site.url}/code.png`};
  const renewed = {...row, qrCode: `${site.url}/new-code.png`};
  for (const answer of [row, row, renewed]) site.answer('Membership.getsingle', answer);
  site.answer('/code.png', 'picture', {headers: {'Content-Type': 'image/png'}});
  // Each failed download is retried once.
  for (let i = 0; i < 2; i++) site.answer('/code.png', '', {status: 500});
  await read();
  await until(() => card().qrCodePicture);
  const {qrCodePicture} = card();
  expect(qrCodePicture).toMatch(/^data:image\/png;base64,/);
  await read();
  await until(() => site.requestsOf('/code.png').length === 3);
  expect(card()).toEqual({...row, qrCodePicture});
  site.answer('/new-code.png', '', {status: 500});
  await read();
  expect(card()).toEqual({...renewed, qrCodePicture: undefined}); // The former code isn't valid any more.

  // A contact's id may equal a membership's. The row has no `end_date`, as this has become a lifetime membership.
  site.answer('Membership.get', {values: [{id: '42', 'status_id.label': 'Current'}]});
  dispatch(Actions.fetchUserMemberships('42', true));
  await until(() => lists.shown('42')(getState()).ids.length);
  const shown = Selectors.membership('42', '42')(getState());
  expect(shown).toMatchObject({'status_id.label': 'Current', organization_name: 'Choir'});
  expect(shown).not.toHaveProperty('end_date');
});

it.each([
  ['http://fernhop.example/membership?qr=123_abc_def', {membershipId: '123', token: 'abc_def'}],
  ['http://fernhop.example/membership?qr=123', {membershipId: '', token: '123'}],
  ['https://fernhop.example/membership?qr=123_abc', null],
])('reads %s', (text, code) => {
  const {verifyUrl, parseUrl} = membershipsConfig.qrCode;
  expect(verifyUrl(text) ? parseUrl(text) : null).toEqual(code);
});

it('forgets a card whose membership was deleted on the site', async () => {
  const {dispatch, until, getState, statusOf} = await site.startApp();
  site.answer('Membership.get', {values: [{id: '42'}]});
  site.answer('Membership.get', {values: []});
  site.answer('Membership.getsingle', {id: '42'});
  site.answer('Membership.getsingle', {is_error: 1, error_message: 'Expected one Membership but found 0'});
  dispatch(Actions.fetchUserMemberships('7', true));
  await until(Selectors.membership('42', '7'));
  const {requestKey} = Actions.fetchOne('42');
  for (const status of ['success', 'failed']) {
    dispatch(Actions.fetchOne('42'));
    await until(() => statusOf(requestKey) === status);
  }
  expect(Selectors.membership('42', '7')(getState())).toBeUndefined();
});
