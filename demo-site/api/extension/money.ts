/*
 * Answers requests about contributions and memberships, both as plain records and as figures for
 * charts. All of them pass through conditions, which turns the app's filters into ones on the
 * stored fields. For the charts, allRows fetches every match, divide chooses the periods, and
 * groupBy sorts the rows into them.
 */
import {formatMoney} from '../../db/computed';
import type {Row} from '../../db/tables';
import {runAction} from '../actions';
import {findRows, type Output, type Params} from '../read';
import {answerRows, type Call, type Result} from './call';

/** Names that the app uses for filters on the contact of a contribution or membership. */
const OF_CONTACT: Record<string, string> = {
  contact_type: 'contact_id.contact_type',
  contact_groups: 'contact_id.group',
  contact_tags: 'contact_id.tag',
};

/**
 * Renames the filters on the contact, and replaces the names of financial types by their ids.
 * Fields that need neither pass through unchanged, options included.
 */
function conditions({site, params}: Call): Params {
  const {contact_display_name: name, financial_type_id: types, ...others} = params;
  const found = Object.entries(others).map(([field, condition]) => [OF_CONTACT[field] ?? field, condition] as const);
  // A name that isn't found is kept as given, so ids can be used as well as names.
  const typeIds = (names: string[]) =>
    names.map((given) => site.tables.where('FinancialType', 'name', given)[0]?.id ?? given);
  // financial_type_id may be a single value or `{IN: [...]}`; both end up as an IN list of ids.
  return {
    ...Object.fromEntries(found),
    ...(name ? {'contact_id.display_name': {LIKE: `%${String(name)}%`}} : {}),
    ...(types ? {financial_type_id: {IN: typeIds([(types as {IN?: string[]}).IN ?? String(types)].flat())}} : {}),
  };
}

/**
 * The entries in more come after the request's conditions and win over them. The options are
 * replaced too, because a statistic has to count all matches and not one page.
 */
const allRows = (call: Call, entity: string, more: Params = {}): Row[] =>
  findRows(call.site.viewOf(call.user), entity, {...conditions(call), ...more, options: {limit: 0}}).rows;

// Charts

const DAY = 86_400_000;
/**
 * The order matters: divide takes the first entry whose longest, in days, is enough, and years
 * fits any length. Weeks start on Monday. For Wednesday 2027-03-10, getUTCDay is 3 and (3 + 6) % 7
 * is 2, so the week starts on 2027-03-08.
 */
const PERIODS = {
  days: {longest: 31, start: (day: string) => day},
  weeks: {longest: 112, start: (day: string) => addDays(day, -((new Date(day).getUTCDay() + 6) % 7))},
  months: {longest: 800, start: (day: string) => `${day.slice(0, 7)}-01`},
  years: {longest: Infinity, start: (day: string) => `${day.slice(0, 4)}-01-01`},
};
type Period = keyof typeof PERIODS;

/**
 * A date without a time is parsed as UTC and written back as UTC, so changes to summer time can't
 * shift the day.
 */
const addDays = (day: string, days: number): string =>
  new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10);

const dayOf = (row: Row, column: string): string => String(row[column]).slice(0, 10);

/** Returns the shortest kind of period that keeps the chart readable, and the first day of each period. */
function divide(days: string[]): {period: Period; starts: string[]} {
  // Dates written as year, month and day sort correctly as text.
  const [first, last] = [days.toSorted()[0], days.toSorted().at(-1)];
  // Without rows there is nothing to measure, and the chart stays empty.
  if (!first || !last) return {period: 'months', starts: []};
  const length = (Date.parse(last) - Date.parse(first)) / DAY;
  // The length is a difference: 1 January to 1 February is 31 and still gives days, one day more
  // gives weeks.
  const period = (Object.keys(PERIODS) as Period[]).find((name) => length <= PERIODS[name].longest)!;
  const starts = new Set<string>();
  // Going day by day also yields periods without any rows, which the chart shows as gaps. The set
  // drops repeats and keeps the order of time.
  for (let day = first; day <= last; day = addDays(day, 1)) starts.add(PERIODS[period].start(day));
  return {period, starts: [...starts]};
}

const groupBy = <T>(items: T[], keyOf: (item: T) => string): Map<string, T[]> => {
  const groups = new Map<string, T[]>();
  for (const item of items) {
    const group = groups.get(keyOf(item));
    if (group) group.push(item);
    else groups.set(keyOf(item), [item]);
  }
  return groups;
};

// Contributions

const sum = (rows: Row[]): number =>
  rows.reduce((total, row) => total + Math.round(Number(row.total_amount) * 100), 0) / 100;

const byCurrency = (rows: Row[]): [string, Row[]][] =>
  [...groupBy(rows, (row) => String(row.currency))].sort(([a], [b]) => a.localeCompare(b));

const contributionStatistic: Result = (call) => {
  const rows = allRows(call, 'Contribution', {contribution_status_id: '1'});
  const {period, starts} = divide(rows.map((row) => dayOf(row, 'receive_date')));
  // The keys come from the same start function as starts, so that each period finds its rows.
  const byPeriod = groupBy(rows, (row) => PERIODS[period].start(dayOf(row, 'receive_date')));
  // A period ends the day before the next one starts: with starts on 2027-03-01 and 2027-04-01,
  // the first ends on 2027-03-31.
  const chart = starts.map((first, i) => ({
    first_date: first,
    second_date: starts[i + 1] ? addDays(starts[i + 1], -1) : addDays(first, period === 'weeks' ? 6 : 0),
    amounts: byCurrency(byPeriod.get(first) ?? []).map(([currency, own]) => ({
      currency,
      amount: sum(own),
      formattedAmount: formatMoney(sum(own), currency),
    })),
  }));
  const currencies = byCurrency(rows);
  // Amounts in different currencies are never added up. The average can't divide by zero, since
  // groupBy creates a group only along with its first row.
  const total = {
    amount: currencies.map(([currency, own]) => formatMoney(sum(own), currency)),
    avg: currencies.map(([currency, own]) => formatMoney(sum(own) / own.length, currency)),
    count: rows.length,
  };
  // Only sequential is passed on. The request's sorting and paging are meant for records, not for
  // this single row.
  return answerRows([{all_time: {total}, chart_bar: chart, period}], {sequential: call.params.sequential});
};

// Memberships

const membershipStatistic: Result = (call) => {
  const rows = allRows(call, 'Membership', {is_test: '0'});
  const {period, starts} = divide(rows.map((row) => dayOf(row, 'start_date')));
  const withStatus = (...ids: string[]) => rows.filter(({status_id}) => ids.includes(String(status_id))).length;
  // The periods were chosen from all types together, so each type's series has the same dates,
  // with 0 where it has no memberships.
  const chart = [...groupBy(rows, (row) => String(row.membership_type_id))].map(([type, own]) => {
    const byPeriod = groupBy(own, (row) => PERIODS[period].start(dayOf(row, 'start_date')));
    return [type, starts.map((first) => ({first_date: first, count: byPeriod.get(first)?.length ?? 0}))];
  });
  const row = {
    current: withStatus('1', '2', '3'),
    new: withStatus('1'),
    renew: rows.filter(({join_date, start_date}) => join_date !== start_date).length,
    chart_bar: Object.fromEntries(chart) as Output,
    period,
  };
  return answerRows([row], {sequential: call.params.sequential});
};

const table =
  (entity: string): Result =>
  (call) =>
    runAction(call.site.viewOf(call.user), entity, call.action, conditions(call));

export const MONEY_ENTITIES: Record<string, Result> = {
  Contribution: (call) => {
    const reply = table('Contribution')(call);
    if (call.action !== 'get') return reply;
    // The maximum is taken over the whole table and doesn't change with the request's filters.
    // Without contributions it is 0.00.
    const largest = call.site.tables
      .all('Contribution')
      .reduce((most, row) => Math.max(most, Number(row.total_amount)), 0);
    return {...reply, max_total_amount: largest.toFixed(2)};
  },
  FernhopContributionStatistic: contributionStatistic,
  Membership: table('Membership'),
  FernhopMembershipStatistic: membershipStatistic,
};
