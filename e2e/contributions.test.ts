/*
 * Compares the totals on the contributions screen with sums computed from the site's own tables. A
 * member sees a personal total; staff see one for each currency, which has to follow the date and
 * status filters. The expected text is built here with the same currency sign and digits as on the
 * screen, so a difference of one penny fails.
 */
import {usePhone} from './usePhone';

const stage = usePhone({site: {contacts: 60}});
const {shown, text, press} = stage;

/** The site's completed contributions in a currency, in pence: everybody's or one contact's. */
const penceOf = (currency: string, contactId?: string, fits: (date: string) => boolean = () => true) =>
  stage.site.site.tables
    .all('Contribution')
    .filter((row) => row.contribution_status_id === '1' && row.currency === currency)
    .filter((row) => (!contactId || row.contact_id === contactId) && fits(String(row.receive_date)))
    .reduce((sum, row) => sum + Math.round(Number(row.total_amount) * 100), 0);

/**
 * Sums stay in whole pence until this division, so adding fractions leaves no rounding error. For
 * example, 123450 pence become "£ 1,234.50".
 */
const written = (sign: string, pence: number) =>
  `${sign} ${(pence / 100).toLocaleString('en-GB', {minimumFractionDigits: 2})}`;

/**
 * Fills in one end of the range as year-month-day. The filter must be open, and the range takes
 * effect only when its done button is pressed.
 */
const pickDate = async (side: 'start' | 'end', day: string) => {
  await press(`ContributionFilter.dates.${side}`);
  await shown('DateTimePicker.input').fill(day);
  await shown('DateTimePicker.confirm').click();
};

it('shows users their own total, to the penny', async () => {
  const page = await stage.logIn('member', {width: 360});
  await page.getByRole('button', {name: 'Menu'}).click();
  await text('Contributions').click();
  await press('ContributionsSummary.toggle');
  const {contactId} = stage.site.site.accounts.find(({login}) => login === 'member')!;
  await text(written('£', penceOf('GBP', contactId))).waitFor();
  // Counting doesn't wait, so this comes after the total has appeared; before that, a missing
  // chart would prove nothing.
  expect(await page.getByText('Contributions Chart').count()).toBe(0);
});

it("shows staff everybody's totals in each currency, for the selected dates and status", async () => {
  const page = await stage.logIn('staff', {os: 'ios'});
  await page.getByRole('tab', {name: 'More'}).click();
  await page.getByTestId('MoreScreen.panel').getByText('Contributions').click();
  await press('ContributionsSummary.toggle');
  await text(written('£', penceOf('GBP'))).waitFor();
  await text(written('€', penceOf('EUR'))).waitFor();
  await text('Contributions Chart').waitFor();

  // Midnight on the phone is 5:30 at the site. The last day counts whole.
  const year = new Date().getFullYear() - 2;
  await press('contributions.filterButton');
  await pickDate('start', `${year}-01-01`);
  await pickDate('end', `${year}-12-31`);
  await press('ContributionFilter.doneButton');
  // Dates written as year, month, day and time sort correctly as text. The upper bound is
  // excluded: 05:29:59 on 1 January still belongs to the last selected day, 05:30:00 doesn't.
  const isAsked = (date: string) => date >= `${year}-01-01 05:30:00` && date < `${year + 1}-01-01 05:30:00`;
  await text(written('£', penceOf('GBP', undefined, isAsked))).waitFor();
  await text(`Start date: 01/01/${year}, End date: 12/31/${year}`).waitFor();
  const rows = await page.locator('[data-testid^="DashboardContributionRow."]').allInnerTexts();
  expect(rows.every((row) => row.includes(`/${year},`))).toBe(true);

  await press('contributions.filterButton');
  await text('Pending').click();
  await press('ContributionFilter.doneButton');
  await shown('ContributionsSummary').waitFor({state: 'detached'}); // The totals only cover completed contributions.
  await press('contributions.filterButton');
  await press('ContributionFilter.clearButton');
  // Clearing applies at once, without the done button, and returns to completed contributions.
  await shown('ContributionsSummary').waitFor();
});
