import dayjs from 'dayjs';

export type ChartPeriod = 'months' | 'weeks' | 'days' | 'years' | (string & {});

export type MoneyAmount = {currency: string; amount: number | string; formattedAmount: string};

export type MoneyPeriod = {first_date: string; second_date?: string; amounts: MoneyAmount[]};

type Bar = {value: number; label: string};

export type BarGroup = {title: string; bars: Bar[]};

const titles: Record<string, (first: string, second?: string) => string> = {
  months: (first) => dayjs(first).format('MMM \nYYYY'),
  weeks: (first, second) => `${dayjs(first).format('DD.MM')}\n ${dayjs(second).format('DD.MM')}`,
  days: (first) => dayjs(first).format('DD.MM'),
  years: (first) => dayjs(first).format('YYYY'),
};

const titleOf = ({first_date, second_date}: MoneyPeriod, period: ChartPeriod) =>
  Object.hasOwn(titles, period) ? titles[period](first_date, second_date) : first_date;

const byCurrency = (a: MoneyAmount, b: MoneyAmount) => (a.currency < b.currency ? -1 : Number(a.currency > b.currency));

const toBar = (amount?: MoneyAmount): Bar => ({
  value: Number(amount?.amount) || 0,
  label: amount?.formattedAmount ?? '',
});

/**
 * Groups of bars in the order in which they stand, one group for a period and one bar for a currency. Every group has
 * as many bars as the period with most currencies, so that the first currency of each has the same place and colour, and
 * so on; the bars' labels name the currencies.
 */
export const layOutBars = (data: MoneyPeriod[], period: ChartPeriod): {groups: BarGroup[]; height: number} => {
  const series = Math.max(0, ...data.map(({amounts}) => amounts.length));
  const groups = data.map((row) => {
    const amounts = [...row.amounts].sort(byCurrency);
    return {title: titleOf(row, period), bars: Array.from({length: series}, (_, i) => toBar(amounts[i]))};
  });
  return {groups, height: groups.length * (series < 2 ? 70 : 30 * series)};
};
