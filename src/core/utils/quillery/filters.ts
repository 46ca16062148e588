import {formatDateToServer, getFirstDateOfNextYear, getFirstDateOfYear, type Offset} from '#/core/utils/DateUtils';
import type {AnyRecord, Id} from '#/core/utils/values';

/** Milliseconds since 1970, or 0 if no date was chosen. */
type DateRange = {startDate?: number; endDate?: number};

type MembershipsFilter = {
  contact_display_name?: string;
  dateFilter?: DateRange;
  memberSince?: number;
  contact_type?: string;
  memberships_types?: Id[];
  /** Ids, and the word "renew" for memberships that were renewed. */
  memberships_statuses?: Id[];
  contact_groups?: Id[];
  contact_tags?: Id[];
};

type ContributionsFilter = {
  contact_display_name?: string;
  /** `dateType` stands for the current year. */
  dateFilter?: DateRange & {dateType?: boolean};
  contact_type?: string;
  financial_type_id?: Id[];
  contribution_status_id?: Id[];
  payment_instrument_id?: Id[];
  contact_groups?: Id[];
  contact_tags?: Id[];
  priceFilter?: {startPrice?: number; endPrice?: number};
};

type CasesFilter = {
  types?: Id[];
  status?: Id[];
  term?: string;
  display_name?: string;
  dateFilter?: DateRange;
};

/** Filters of a REST read: a value, or an operator with its operand. */
export type ServerFilters = AnyRecord;

const SECOND = 1000;

const startOfDay = (time: number) => new Date(time).setHours(0, 0, 0, 0);
const startOfNextDay = (time: number) => new Date(time).setHours(24, 0, 0, 0);

/**
 * The filter for a range of days, from the first second of the first day to the last second of the last one, whatever
 * time of day the values have. Open ranges use `>` and `<`, which work for all entities and exclude their operand.
 */
export const spanOfDays = ({startDate, endDate}: DateRange = {}, serverOffset: Offset): ServerFilters | undefined => {
  const write = (time: number) => formatDateToServer(time, serverOffset);
  if (startDate && endDate) {
    return {BETWEEN: [write(startOfDay(startDate)), write(startOfNextDay(endDate) - SECOND)]};
  }
  if (startDate) return {'>': write(startOfDay(startDate) - SECOND)};
  return endDate ? {'<': write(startOfNextDay(endDate))} : undefined;
};

const oneOf = (values?: Id[]) => (values?.length ? {IN: values} : undefined);

/** Removes the filters that the user hasn't set. */
const chosen = (filters: AnyRecord): ServerFilters =>
  Object.fromEntries(Object.entries(filters).filter(([, value]) => value !== undefined && value !== ''));

export const constructFilterForMemberships = (filter: MembershipsFilter, serverOffset: Offset): ServerFilters => {
  const statuses = filter.memberships_statuses ?? [];
  return chosen({
    receive_date: spanOfDays(filter.dateFilter, serverOffset),
    // A day without a time isn't converted to the site's time zone.
    join_date: filter.memberSince ? {'>': formatDateToServer(startOfDay(filter.memberSince) - SECOND)} : undefined,
    activity_type_id: statuses.includes('renew') ? 'renew' : undefined,
    status_id: oneOf(statuses.filter((status) => status !== 'renew')),
    membership_type_id: oneOf(filter.memberships_types),
    contact_groups: oneOf(filter.contact_groups),
    contact_tags: oneOf(filter.contact_tags),
    contact_type: filter.contact_type,
    contact_display_name: filter.contact_display_name,
  });
};

/**
 * The current year. It isn't converted to the site's time, as it begins and ends by the site's clock. Totals are
 * filtered by days, and lists (`yearToDate`) by the same days with times, so that both include the same contributions.
 */
const currentYear = (yearToDate: boolean) => {
  const [first, next] = [getFirstDateOfYear(), getFirstDateOfNextYear()];
  return {BETWEEN: yearToDate ? [`${first} 00:00:00`, `${first.slice(0, 4)}-12-31 23:59:59`] : [first, next]};
};

/**
 * With a `contactId`, the filter is for that contact's own contributions, which can't be filtered by amount. A range of
 * amounts needs an upper limit, as the site would find nothing without one.
 */
export const constructFilterForContributions = (
  filter: ContributionsFilter,
  serverOffset: Offset,
  contactId?: Id | null,
  yearToDate = false,
): ServerFilters => {
  const {startPrice = 0, endPrice = 0} = filter.priceFilter ?? {};
  const hasAmounts = !contactId && endPrice > 0;
  return chosen({
    receive_date: filter.dateFilter?.dateType ? currentYear(yearToDate) : spanOfDays(filter.dateFilter, serverOffset),
    contact_type: oneOf(filter.contact_type ? [filter.contact_type] : []),
    contact_groups: oneOf(filter.contact_groups),
    contact_tags: oneOf(filter.contact_tags),
    payment_instrument_id: oneOf(filter.payment_instrument_id),
    financial_type_id: oneOf(filter.financial_type_id),
    contribution_status_id: oneOf(filter.contribution_status_id),
    contact_display_name: filter.contact_display_name,
    total_amount: hasAmounts ? {BETWEEN: [startPrice > 0 ? startPrice : 0.01, endPrice]} : undefined,
  });
};

export const constructFilterForCases = (filter: CasesFilter, serverOffset: Offset): ServerFilters =>
  chosen({
    start_date: spanOfDays(filter.dateFilter, serverOffset),
    status_id: oneOf(filter.status),
    case_type_id: oneOf(filter.types),
    subject: filter.term ? {LIKE: `%${filter.term.replace(/\s/g, '%')}%`} : undefined,
    contact_display_name: filter.display_name,
    activity_type: '2',
  });
