import {screen} from '@testing-library/react';

import {setupConfig} from '#/core/config/setupConfig';
import {RecordGone} from '#/core/store/readRecord';
import {RequestActions} from '#/core/store/requestActions';
import {reducer as contacts} from '#/modules/contacts/slice';
import {Actions as GlobalActions} from '#/modules/global/actions';
import {reducer as global} from '#/modules/global/slice';
import {openTestPage} from '#/testing/openTestPage';

import {Actions} from '../actions';
import {membershipsConfig} from '../config';
import {reducer} from '../slice';
import MembershipCard from './MembershipCard';
import Memberships from './Memberships';
import MembershipsDashboard from './MembershipsDashboard';
import RenewMembership from './RenewMembership';
import WebRenew from './WebRenew';

jest.mock('../components/MembershipsSummary', () => ({MembershipsSummary: () => null}));
jest.useFakeTimers();
beforeAll(() => void setupConfig({modules: {memberships: membershipsConfig}}));

it('starts a list again if its order has changed while it was covered', () => {
  const {pageActions, dispatch, covered} = openTestPage({memberships: reducer}, (id) => (
    <Memberships componentId={id} contactId="7" />
  ));
  const beginning = Actions.fetchUserMemberships('7', true);
  expect(pageActions).toEqual([beginning]);
  dispatch(Actions.fetchDataSuccess({data: [], contactId: '7', shouldReset: true}));
  covered(() => {
    // All lists share the order, and it was changed on another list's page.
    dispatch(Actions.setSortBy('start_date desc'));
    expect(pageActions).toHaveLength(1);
  });
  expect(pageActions).toEqual([beginning, beginning]);
  covered(() => {});
  expect(pageActions).toHaveLength(2);
});

it('starts the list of all again even while its totals are loading', () => {
  const slices = {memberships: reducer, contacts, global};
  const {pageActions, dispatch, covered} = openTestPage(slices, (id) => <MembershipsDashboard componentId={id} />);
  const {requestKey: key} = Actions.fetchMembershipsStatistics();
  dispatch(
    RequestActions.requestInProgress({key}),
    Actions.fetchDataSuccess({data: [], contactId: 'all', shouldReset: true}),
  );
  const before = pageActions.length;
  covered(() => dispatch(Actions.setSortBy('start_date desc')));
  expect(pageActions.slice(before)).toContainEqual(Actions.fetchUserMemberships(undefined, true));
});

it('fetches the membership after the payment page was left without a confirmation', () => {
  const renewal = {membershipId: '42', contactId: '7', parentComponentId: 'below'};
  const {pageActions, leave} = openTestPage({memberships: reducer}, (id) => <WebRenew componentId={id} {...renewal} />);
  leave();
  expect(pageActions).toEqual([Actions.fetchOne('42')]);
});

it('offers a renewal only after the membership has just been fetched', () => {
  const permission = {membership: {edit: {my: '1'}}};
  const {dispatch} = openTestPage({memberships: reducer, contacts: () => ({dataById: {}}), global}, (id) => (
    <RenewMembership componentId={id} membershipId="42" contactId="7" parentComponentId="below" />
  ));
  const isOpen = () => !screen.getByTestId('RenewMembership.renewButton').hasAttribute('disabled');
  const {requestKey: key} = Actions.fetchOne('42');
  dispatch(
    GlobalActions.fetchPermissionSuccess([permission]),
    Actions.fetchOneSuccess({data: {id: '42', can_renewal: '1', end_date: '2026-12-31'}}),
    RequestActions.requestFailed({key, error: 'offline'}),
  );
  expect(isOpen()).toBe(false);
  dispatch(RequestActions.requestSuccess({key}));
  expect(isOpen()).toBe(true);
});

it("distinguishes a card that the site doesn't know from a failed request", () => {
  const {dispatch} = openTestPage({memberships: reducer, global}, (id) => (
    <MembershipCard componentId={id} membershipId="42" isModal />
  ));
  const {requestKey: key} = Actions.fetchOne('42');
  dispatch(RequestActions.requestFailed({key, error: 'offline'}));
  screen.getByText('Retry');
  dispatch(RequestActions.requestFailed({key, error: new RecordGone('API_ERROR')}));
  screen.getByText('Nothing found');
  expect(screen.queryByText('Retry')).toBeNull();
});
