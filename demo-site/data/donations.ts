import {SITE_ADDRESS} from '../site/address';
import {timeOn, type Making} from './context';

/** The title, and the first and last day, counted from now, on which the page accepts donations. */
const PAGES: [title: string, from: number, to?: number][] = [
  ['A new roof for the hall', -60, 120],
  ['Food bank', -400],
  ['Instruments for the youth band', -10, 30],
  ['Last winter: heating fund', -200, -20],
  ['Summer camp', 20, 60],
];

export function addDonationPages(making: Making): void {
  for (const [title, from, to] of PAGES) {
    making.tables.add('ContributionPage', {
      title,
      intro_text: `<p>${title}: every pound helps.</p>`,
      is_active: '1',
      financial_type_id: '1',
      start_date: timeOn(making, from, 0),
      end_date: to === undefined ? undefined : timeOn(making, to, 23, 59),
      currency: 'GBP',
    });
  }
  // A page for which no payment has been set up yet.
  making.tables.add('ContributionPage', {
    title: 'Orchard (in preparation)',
    is_active: '1',
    financial_type_id: '1',
    start_date: timeOn(making, -5, 0),
    page_URL: `${SITE_ADDRESS}/pay/unfinished?reset=1`,
  });
}
