import type {ChartPeriod, MoneyPeriod} from '#/ui-kit/barChartLayout';
import type {Id} from '#/core/utils/values';

/** Money that came in, as the site sends it. */
export type Contribution = {
  id: Id;
  receive_date?: string;
  total_amount?: Id;
  /** With its currency, as the site writes it. */
  format_total_amount?: string;
  financial_type_name?: string;
  contribution_status_id?: Id;
  contribution_status?: string;
  currency?: string;
  /** Who gave it. */
  contact_id?: Id;
  contact_type?: string;
  contact_display_name?: string;
  contact_first_name?: string;
  contact_last_name?: string;
  contact_image_URL?: string;
};

/** The site's answer for a page, with the largest amount that it knows. */
export type ContributionsAnswer = {values?: Contribution[]; max_total_amount?: Id};

export type ContributionStatistics = {
  /** One text for each currency. */
  all_time?: {total?: {amount?: string[] | null; avg?: string[] | null; count?: Id}};
  chart_bar?: MoneyPeriod[] | null;
  period?: ChartPeriod;
};

/** The filter sends the name. */
export type OptionValue = {id: Id; label: string; name: string; value: Id};
export type FinancialType = {id: Id; name: string};

type DateFilter = {
  /** The current year, in place of the two dates. */
  dateType: boolean;
  startDate: number;
  endDate: number;
};

/** Of a contact's own contributions. */
export type ContactFilter = {
  dateFilter: DateFilter;
  financial_type_id: string[];
  contribution_status_id: string[];
  payment_instrument_id: string[];
};

/** Of everybody's. An `endPrice` of -1 has no upper end. */
export type ContributionListFilter = ContactFilter & {
  contact_display_name: string;
  contact_type: string;
  contact_groups: Id[];
  contact_tags: Id[];
  priceFilter: {startPrice: number; endPrice: number};
};
