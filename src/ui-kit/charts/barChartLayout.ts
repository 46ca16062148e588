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

const toBar = (amount?: MoneyAmount): Bar => ({
  value: Number(amount?.amount) || 0,
  label: amount?.formattedAmount ?? '',
});

/**
 * Returns a group of bars for each period, with a bar for each currency. If a period has no money in a currency, that
 * bar is empty, so that each currency has the same colour in all groups.
 */
export const layOutBars = (data: MoneyPeriod[], period: ChartPeriod): {groups: BarGroup[]; height: number} => {
  const currencies = [...new Set(data.flatMap(({amounts}) => amounts.map(({currency}) => currency)))].sort();
  const groups = data.map((row) => ({
    title: titleOf(row, period),
    bars: currencies.map((currency) => toBar(row.amounts.find((amount) => amount.currency === currency))),
  }));
  return {groups, height: groups.length * (currencies.length < 2 ? 70 : 30 * currencies.length)};
};
