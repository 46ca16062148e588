import type {ReactNode} from 'react';
import type {Action} from 'redux';

import {siteWrites} from '#/core/api/siteWrites';
import {setupConfig} from '#/core/config/setupConfig';
import type {PageId} from '#/core/navigation/types';
import {openTestPage} from '#/testing/openTestPage';

import cases, {Actions as CasesActions} from './cases';
import CasesDashboard from './cases/screens/CasesDashboard';
import contacts from './contacts';
import contributions from './contributions';
import {Actions as ContributionsActions} from './contributions/actions';
import ContributionsDashboard from './contributions/screens/ContributionsDashboard';
import {reducer as global} from './global/slice';
import memberships, {Actions as MembershipsActions} from './memberships';
import Memberships from './memberships/screens/Memberships';
import MembershipsDashboard from './memberships/screens/MembershipsDashboard';

// Jest can't load the packages that these use.
jest.mock('#/ui-kit/charts/BarChart', () => ({}));
jest.mock('#/ui-kit/charts/LineChart', () => ({}));
jest.mock('#/ui-kit/charts/RingChart', () => ({}));
// Its rows have timers that never end.
jest.mock('#/ui-kit/lists/LongList', () => ({LongList: () => null}));
jest.useFakeTimers();

const modules = {cases, contacts, contributions, memberships};
const partsOf = (part: 'config' | 'reducer') =>
  Object.fromEntries(Object.entries(modules).map(([key, module]: any) => [key, module[part]]));
beforeAll(() => void setupConfig({modules: partsOf('config')}));

const row = {id: '1'};

it.each<[string, (page: PageId) => ReactNode, Action, Action[]]>([
  [
    'all contributions',
    (page) => <ContributionsDashboard componentId={page} />,
    ContributionsActions.fetchDataSuccess({data: {values: [row]}, reset: true}),
    [ContributionsActions.refetchContributions(), ContributionsActions.fetchContributionsStatistics()],
  ],
  [
    'a contact’s memberships',
    (page) => <Memberships componentId={page} contactId="9" />,
    MembershipsActions.fetchDataSuccess({data: [row], contactId: '9', shouldReset: true}),
    [MembershipsActions.refetchUserMemberships('9')],
  ],
  [
    'all memberships',
    (page) => <MembershipsDashboard componentId={page} />,
    MembershipsActions.fetchDataSuccess({data: [row], contactId: 'all', shouldReset: true}),
    [MembershipsActions.refetchUserMemberships(), MembershipsActions.fetchMembershipsStatistics()],
  ],
  [
    'all cases',
    (page) => <CasesDashboard componentId={page} />,
    CasesActions.fetchCasesPageSuccess([row], true, true),
    [CasesActions.fetchCasesSnapshotRequest(true), CasesActions.fetchCasesStatistics()],
  ],
])('%s are refreshed after a payment or a change elsewhere in the app', (_, renderPage, rows, expected) => {
  const {pageActions, dispatch, covered} = openTestPage({...partsOf('reducer'), global}, renderPage);
  dispatch(rows);
  pageActions.length = 0;
  covered(siteWrites.add);
  expect(pageActions).toEqual(expected);
});
