import {startDemoSite} from '../demo-site/server';
import {logIn} from '../e2e/logIn';
import {median, ms, switchOnSlowPhone} from './slowPhone';

const OPTION = '[data-testid="AddGroupScreen"] [role="checkbox"]';

/** Measures typing in the search above a long list of groups. */
export const measureGroups = async (): Promise<[string, string][]> => {
  const site = await startDemoSite({contacts: 30, site: 'private'});
  for (let i = 0; i < 2000; i++) site.site.tables.add('Group', {title: `Group ${i} of the north`, is_hidden: '0'});
  const phone = await switchOnSlowPhone();
  const {page} = phone;
  try {
    await logIn(phone, site);
    await page.getByRole('tab', {name: 'Contacts'}).click();
    await page
      .getByTestId(/^ContactRow\./)
      .first()
      .click();
    await page.getByTestId('HeaderButtonsRow.more').click();
    await page.getByTestId('MoreFeaturesModal.groups').click();
    await page.getByTestId('GroupScreen.AddGroupButton').click();
    await phone.untilRendered(OPTION);
    await page.getByTestId('SearchTitle').click();

    const longestTasks: number[] = [];
    for (const key of 'group1') {
      await page.waitForTimeout(600);
      await phone.longestTask();
      await page.keyboard.press(key);
      longestTasks.push(await phone.longestTask());
    }
    return [['Key pressed above 2000 groups, longest task', `${ms(median(longestTasks))} (goal 50 ms)`]];
  } finally {
    await phone.switchOff();
    await site.close();
  }
};
