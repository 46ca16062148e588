import {siteWrites} from '#/core/api/siteWrites';
import {setupConfig} from '#/core/config/setupConfig';
import {reducer as global} from '#/modules/global/slice';
import {openTestPage} from '#/testing/openTestPage';

import {Actions} from '../actions';
import {contributionsConfig} from '../config';
import {reducer as contributions} from '../slice';
import Contributions from './Contributions';

jest.mock('../components/ContributionsSummary', () => ({ContributionsSummary: () => null}));
jest.useFakeTimers();
beforeAll(() => void setupConfig({modules: {contributions: contributionsConfig}}));

it('refreshes after a contribution was made on a page above it', () => {
  const {pageActions, dispatch, covered} = openTestPage({contributions, global}, (id) => (
    <Contributions componentId={id} />
  ));
  dispatch(Actions.fetchDataSuccess({data: {values: []}, contactId: '7', reset: true}));
  pageActions.length = 0;
  covered(() => siteWrites.add());
  expect(pageActions).toEqual([
    Actions.fetchContributionsRequest('7', true),
    Actions.fetchContributionsStatistics('7'),
  ]);
});
