import type {Id} from '#/core/utils/values';
import type {ChartPeriod, MoneyPeriod} from '#/ui-kit/charts/barChartLayout';

/** A contribution as the site returns it. */
export type Contribution = {
  id: Id;
  receive_date?: string;
  total_amount?: Id;
  /** The amount with its currency, formatted by the site. */
  format_total_amount?: string;
  financial_type_name?: string;
  contribution_status_id?: Id;
  contribution_status?: string;
  currency?: string;
  /** The donor. */
  contact_id?: Id;
  contact_type?: string;
  contact_display_name?: string;
  contact_first_name?: string;
  contact_last_name?: string;
  contact_image_URL?: string;
};

/** The response for one page of a list, with the largest amount that the site knows. */
export type ContributionsResponse = {values?: Contribution[]; max_total_amount?: Id};

export type ContributionStatistics = {
  /** One string for each currency. */
  all_time?: {total?: {amount?: string[] | null; avg?: string[] | null; count?: Id}};
  chart_bar?: MoneyPeriod[] | null;
  period?: ChartPeriod;
};

/** Filters are sent with the `name`. */
export type FinancialType = {id: Id; name: string};

type DateFilter = {
  /** Whether the current year replaces the two dates. */
  dateType: boolean;
  startDate: number;
  endDate: number;
};

/** The filter for contacts' own lists. */
export type ContactFilter = {
  dateFilter: DateFilter;
  financial_type_id: string[];
  contribution_status_id: string[];
  payment_instrument_id: string[];
};

/** The filter for everybody's contributions. An `endPrice` of -1 means no upper limit. */
export type ContributionListFilter = ContactFilter & {
  contact_display_name: string;
  contact_type: string;
  contact_groups: Id[];
  contact_tags: Id[];
  priceFilter: {startPrice: number; endPrice: number};
};
