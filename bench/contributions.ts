import {startDemoSite, type DemoSite} from '../demo-site/server';
import {connect} from '../demo-site/testClient';
import {logIn} from '../e2e/logIn';
import {writeStored} from '../e2e/storedEntry';
import {setupConfig} from '../src/core/config/setupConfig';
import {Actions} from '../src/modules/contributions/actions';
import {contributionsConfig} from '../src/modules/contributions/config';
import {INITIAL_STATE, reducer} from '../src/modules/contributions/slice';
import type {Contribution, ContributionStatistics} from '../src/modules/contributions/types';
import {asStored} from './savedContacts';
import {ms, switchOnSlowPhone} from './slowPhone';

const COUNT = 5000;
const DASHBOARD = '[data-testid="ContributionsDashboard"]';
const ROW = `${DASHBOARD} [data-testid^="DashboardContributionRow."]`;

/** The contributions slice after staff have scrolled through `COUNT` of them, with totals and chart. */
const makeSavedContributions = async (site: DemoSite) => {
  setupConfig({modules: {contributions: contributionsConfig}});
  const api = connect(site);
  const page = await api.get('Contribution', {options: {limit: COUNT}});
  const values = page.values as Contribution[];
  if (values.length < COUNT) throw new Error(`The site has ${values.length} contributions only.`);
  const {values: totals} = await api.get('FernhopContributionStatistic');
  const [statistics] = totals as ContributionStatistics[];
  const actions = [
    Actions.fetchDataSuccess({data: {values}, reset: true}),
    Actions.fetchContributionsStatisticsSuccess({statistics}),
  ];
  return asStored(actions.reduce(reducer, INITIAL_STATE));
};

/** Measures the list of all contributions with thousands loaded, while a slow site is asked for the first page. */
export const measureContributions = async (): Promise<[string, string][]> => {
  const site = await startDemoSite({contacts: 2000, site: 'private'});
  const phone = await switchOnSlowPhone();
  const {page} = phone;
  try {
    await logIn(phone, site);
    await phone.toBackground();
    await page.waitForTimeout(1000);
    await writeStored(page, 'contributions-data', await makeSavedContributions(site));
    site.next({entity: 'Contribution', delayMs: 60_000, times: 0});

    await phone.open();
    await page.getByRole('tab', {name: 'More'}).click();
    const entry = page.getByTestId('MoreScreen.panel').getByText('Contributions');
    await entry.waitFor();
    await page.waitForTimeout(6000); // The start is measured elsewhere.
    await phone.longestTask();
    await entry.click();
    await phone.untilRendered(ROW);
    await page.waitForTimeout(1000);
    const opening = await phone.longestTask();

    await page.locator(`${DASHBOARD} [data-testid="ContributionsSummary.toggle"]`).click();
    await page.waitForTimeout(500);
    const totals = await phone.longestTask();
    return [
      [`Opening ${COUNT} contributions, longest task`, `${ms(opening)} (goal 100 ms)`],
      ['Opening their totals and chart, longest task', `${ms(totals)} (goal 100 ms)`],
    ];
  } finally {
    await phone.switchOff();
    await site.close();
  }
};
