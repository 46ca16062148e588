import type {MessageKey} from '#/core/i18n/t';
import type {ConfiguredRow} from '#/ui-kit/lists/ConfiguredList';

type ContributionsConfig = {
  userContributions: {
    apiFields: string[];
    filters: Record<string, unknown>;
    /** The first one is the default order. */
    sort: {id: number; value: string; label: MessageKey}[];
    pageLimit: number;
  };
  filterList: ConfiguredRow[];
  filterListForOneContact: ConfiguredRow[];
  /** Colours of the chart's bars, used after the three that it always has. */
  chartColors: string[];
};

const dates: ConfiguredRow[] = [{type: 'header', title: 'contributions.filter.dateHeader'}, {type: 'date'}];
const kinds: ConfiguredRow[] = [
  {type: 'header', title: 'contributions.filter.financialType'},
  {type: 'financial_statuses'},
  {type: 'header', title: 'contributions.filter.contributionStatus'},
  {type: 'statuses'},
  {type: 'header', title: 'contributions.filter.paymentMethod'},
  {type: 'payment_method'},
];

export const contributionsConfig: ContributionsConfig = {
  userContributions: {
    apiFields: [
      'id',
      'receive_date',
      'total_amount',
      'financial_type_name',
      'contribution_status_id',
      'contribution_status',
      'currency',
    ],
    filters: {is_active: 1},
    sort: [
      {id: 1, value: 'receive_date', label: 'memberships.membershipDashboard.sortByDate'},
      {id: 2, value: 'receive_date desc', label: 'cases.casesDashboard.sortEndDate'},
      {id: 3, value: 'display_name asc', label: 'memberships.membershipDashboard.sortNameA-Z'},
      {id: 4, value: 'display_name desc', label: 'memberships.membershipDashboard.sortNameZ-A'},
    ],
    pageLimit: 20,
  },
  filterList: [
    {type: 'search'},
    ...dates,
    {type: 'header', title: 'contacts.filter.contactType'},
    {type: 'contact_types'},
    {type: 'space'},
    {type: 'contribution_groups'},
    {type: 'contribution_tags'},
    {type: 'range'},
    ...kinds,
  ],
  filterListForOneContact: [...dates, ...kinds],
  chartColors: [
    '#007aff',
    '#11b556',
    '#616161',
    '#99019a',
    '#3467cc',
    '#2b971c',
    '#f79903',
    '#F4E717',
    '#db3813',
    '#C15EC8',
    '#FF6A4C',
    '#5EC8C8',
    '#8F9090',
    '#C1BE15',
    '#C17C8A',
  ],
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    contributions: ContributionsConfig;
  }
}
