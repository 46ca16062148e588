/*
 * Tests layOutBars, which turns money per period into groups of bars. Small builders make the
 * periods, and labels reduces the result to strings so that the order, text and value of the bars
 * are compared at once. The other tests check the chart's height and the title of a group.
 */
import {layOutBars, type MoneyAmount, type MoneyPeriod} from './barChartLayout';

const amount = (currency: string, value: number | string): MoneyAmount => ({
  currency,
  amount: value,
  formattedAmount: `${currency} ${value}`,
});

const month = (first_date: string, ...amounts: MoneyAmount[]): MoneyPeriod => ({
  first_date,
  second_date: '2027-02-09',
  amounts,
});

/**
 * A currency missing from a period gives an empty label and the value 0, so its bar appears here
 * as "=0".
 */
const labels = (data: MoneyPeriod[]) =>
  layOutBars(data, 'days').groups.map(({bars}) => bars.map(({label, value}) => `${label}=${value}`));

test('each currency has the same place in every period, in alphabetical order', () => {
  // The two periods list their currencies in opposite orders, so bars that kept the order of the
  // input would fail.
  const data = [
    month('2027-01-01', amount('USD', '5.5'), amount('EUR', 3)),
    month('2027-02-01', amount('EUR', 4), amount('USD', 'n/a')),
  ];
  // The text '5.5' is read as a number, while 'n/a' counts as 0 but keeps its formatted label.
  expect(labels(data)).toEqual([
    ['EUR 3=3', 'USD 5.5=5.5'],
    ['EUR 4=4', 'USD n/a=0'],
  ]);
});

test('no amount is lost or moved, whichever period has the most currencies', () => {
  const most = month('2027-01-01', amount('EUR', 1), amount('UAH', 2), amount('USD', 3));
  const one = month('2027-02-01', amount('UAH', 4));
  expect(labels([most, one])[0]).toEqual(['EUR 1=1', 'UAH 2=2', 'USD 3=3']);
  // With the smaller period first, this fails if the currencies are taken from the first period
  // only.
  expect(labels([one, most])).toEqual([
    ['=0', 'UAH 4=4', '=0'],
    ['EUR 1=1', 'UAH 2=2', 'USD 3=3'],
  ]);
});

test.each([
  ['one currency', 1, 280],
  ['three currencies', 3, 360],
])('four periods of %s', (_name, currencies, height) => {
  // One currency takes 70 per period, 4 * 70 = 280. Three take 30 each, 4 * 3 * 30 = 360.
  const amounts = ['EUR', 'UAH', 'USD'].slice(0, currencies).map((code) => amount(code, 1));
  const data = Array.from({length: 4}, () => month('2027-01-01', ...amounts));
  expect(layOutBars(data, 'months').height).toBe(height);
});

test.each([
  ['months', 'Jan \n2027'],
  ['weeks', '01.01\n 09.02'],
  ['days', '01.01'],
  ['years', '2027'],
])('a period of %s is labelled by its dates', (period, title) => {
  expect(layOutBars([month('2027-01-01', amount('EUR', 1))], period).groups[0].title).toBe(title);
});
