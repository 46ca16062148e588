import globalModule from '#/modules/global';
import {setUpTestSite} from '#/testing/setUpTestSite';

import {Actions} from './actions';
import {contributionsConfig} from './config';
import {INITIAL_FILTER, INITIAL_FILTER_FOR_CONTACT, lists} from './slice';

import contributions from '.';

jest.mock('#/core/navigation/NavigationService', () => ({NavigationService: {}}));

const site = setUpTestSite([globalModule, contributions]);

const start = async () => {
  const app = await site.startApp();
  const list = (key: string) => lists.shown(key)(app.getState());
  return {
    ...app,
    list,
    read: async (contactId: string | undefined, reset: boolean) => {
      app.dispatch(Actions.fetchContributionsRequest(contactId, reset));
      await app.until(() => !list(contactId ?? 'all').isFetching);
    },
  };
};

const rows = (from: number, count: number) => Array.from({length: count}, (_, i) => ({id: String(from + i)}));
const requests = () => site.requests.map(({json}) => json);

it('knows for each list whether all rows are loaded', async () => {
  const {read, list} = await start();
  site.answer('Contribution.get', {values: rows(1, 20), max_total_amount: '1200.50'});
  site.answer('Contribution.get', {values: rows(50, 3), max_total_amount: '5000'});
  site.answer('Contribution.get', {values: rows(21, 20), max_total_amount: '1200.50'});
  await read(undefined, true);
  await read('7', true);
  expect([list('all').isLastPage, list('7').isLastPage]).toEqual([false, true]);
  await read(undefined, false);
  expect(list('all').ids).toHaveLength(40);

  const fields = contributionsConfig.userContributions.apiFields.join(',');
  const page = {sequential: 1, is_active: 1, return: fields, options: {limit: 20, sort: 'receive_date ASC'}};
  expect(requests()).toEqual([page, {...page, contact_id: '7'}, {...page, options: {...page.options, offset: 20}}]);
});

it('ends when the site sends the same page again and again', async () => {
  const {read, list} = await start();
  site.answer('Contribution.get', {values: rows(1, 20)});
  await read(undefined, true);
  await read(undefined, false);
  // Known as soon as the request has ended, as the screen would otherwise ask for the next page.
  expect(list('all')).toMatchObject({ids: {length: 20}, isLastPage: true});
});

it("refreshes all loaded rows in one request, which doesn't grow each time", async () => {
  const {read, dispatch, list, until} = await start();
  for (const from of [1, 21, 0, 0]) site.answer('Contribution.get', {values: rows(from, from ? 20 : 40)});
  await read(undefined, true);
  await read(undefined, false);
  for (const count of [3, 4]) {
    dispatch(Actions.refetchContributions());
    await until(() => requests().length === count && list('all').ids[0] === '0');
  }
  expect(requests().map(({options}) => options.limit)).toEqual([20, 20, 40, 40]);
  expect(list('all')).toMatchObject({ids: {length: 40}, isLastPage: false});
});

it('keeps a page that arrives while the earlier rows are refreshed', async () => {
  const {read, dispatch, list, until} = await start();
  site.answer('Contribution.get', {values: rows(1, 20)});
  const sendRefreshed = site.answerLate('Contribution.get', {values: rows(1, 20)});
  site.answer('Contribution.get', {values: rows(21, 20)});
  site.answer('Contribution.get', {values: rows(0, 40)});
  await read(undefined, true);
  dispatch(Actions.refetchContributions());
  await until(() => requests().length === 2);
  await read(undefined, false);
  sendRefreshed();
  await until(() => list('all').ids[0] === '0');
  expect(list('all').ids).toHaveLength(40);
});

it('offers amounts up to the largest contribution, without excluding larger ones that follow', async () => {
  const {read, dispatch, getState} = await start();
  site.answer('Contribution.get', {values: [], max_total_amount: '1200.50'});
  site.answer('Contribution.get', {values: [], max_total_amount: '30'});
  dispatch(Actions.applyFilter(INITIAL_FILTER));
  await read(undefined, true);
  await read('7', true);
  expect(getState().contributions.maxTotalAmount).toBe(1200.5);
  const [all, own] = requests();
  expect(all.total_amount.BETWEEN[0]).toBe(0.01);
  expect(all.total_amount.BETWEEN[1]).toBeGreaterThan(1200.5);
  expect(own.total_amount).toBeUndefined();
});

it("fetches a contact's list and everybody's in parallel", async () => {
  const {dispatch, read, list, until} = await start();
  const sendOfContact = site.answerLate('Contribution.get', {values: rows(1, 1)});
  site.answer('Contribution.get', {values: rows(2, 1)});
  site.answer('FernhopContributionStatistic.get', {}, {status: 500});
  dispatch(Actions.fetchContributionsRequest('7', true));
  await until(() => site.requests.length === 1);
  dispatch(Actions.fetchContributionsStatistics());
  await read(undefined, true);
  sendOfContact();
  await until(() => !list('7').isFetching);
  expect(list('7')).toMatchObject({ids: ['1'], hasFailed: false});
  // A failed request for the totals doesn't affect the rows.
  expect(list('all')).toMatchObject({ids: ['2'], isFetching: false, hasFailed: false});
});

it("doesn't show totals for another filter when the new ones can't be fetched", async () => {
  const {dispatch, until, getState, statusOf} = await start();
  site.answer('FernhopContributionStatistic.get', {values: [{all_time: {total: {count: 3}}}]});
  for (const contactId of [undefined, '7', '8']) {
    const request = Actions.fetchContributionsStatistics(contactId);
    dispatch(request);
    await until(() => statusOf(request.requestKey) === 'success');
  }
  const stored = () => Object.keys(getState().contributions.statisticsByContactId).sort();
  dispatch(Actions.applyFilter(INITIAL_FILTER_FOR_CONTACT, '7')); // Shared by all contacts' own lists.
  expect(stored()).toEqual(['all']);
  dispatch(Actions.clearFilter()); // None was applied.
  expect(stored()).toEqual(['all']);
  dispatch(Actions.applyFilter(INITIAL_FILTER));
  expect(stored()).toEqual([]);
});

it("keeps the filter's options when the site breaks down", async () => {
  const {dispatch, getState, until, statusOf} = await start();
  const request = Actions.fetchContributionsDependencies();
  for (const entity of ['OptionValue', 'FinancialType'])
    site.answer(`${entity}.get`, {values: [{id: '1', name: 'One'}]});
  dispatch(request);
  await until(() => statusOf(request.requestKey) === 'success');
  site.reset();
  site.answer('*', {is_error: 1, error_message: 'A fatal error was triggered'});
  dispatch(request);
  await until(() => statusOf(request.requestKey) === 'failed');
  const {contributionStatuses, financialStatuses, paymentMethods} = getState().contributions;
  expect([contributionStatuses, financialStatuses, paymentMethods].map(({length}) => length)).toEqual([1, 1, 1]);
});
