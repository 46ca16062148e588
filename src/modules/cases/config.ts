import type {MessageKey} from '#/core/i18n/t';
import type {TopBarButton} from '#/core/navigation/types';
import type {ConfiguredRow} from '#/ui-kit/lists/ConfiguredList';

type CasesConfig = {
  /** Oldest version of the server extension that reports the roles in a case. */
  extVersion: string;
  apiAllCases: {
    fields: string[];
    fieldsDetail: string[];
    fieldsActivities: string[];
    /** Chained requests for one case, or functions of `{caseId}` that return them. */
    extraRequests: Record<string, unknown>;
    filters: Record<string, unknown>;
    pageLimit: number;
    /** Sort orders of both lists: a field, with `desc` for descending order. `start_date` is the default. */
    sort: {id: number; value: string; label: MessageKey}[];
  };
  /** Rows of the filters, of the form and of a case's page. */
  filterList: ConfiguredRow[];
  filterListForDashboard: ConfiguredRow[];
  addCaseList: ConfiguredRow[];
  detailsList: ConfiguredRow[];
  /** Whether comments on cases are fetched, and shown if `detailsList` has a `comments` row. */
  commentsEnabled: boolean;
  /** Colours of the dashboard's chart, in the order of the site's statistics. */
  chartColors: string[];
  /** Further top bar buttons of both lists. */
  rightButtons?: TopBarButton[];
};

const titleFilter = {type: 'search', name: 'term', placeholder: 'cases.filter.searchPlaceholder'};
const otherFilters = [
  {type: 'header', title: 'cases.filter.dateHeader'},
  {type: 'date'},
  {type: 'header', title: 'cases.filter.statusesHeader'},
  {type: 'statuses'},
  {type: 'header', title: 'cases.filter.typesHeader'},
  {type: 'types'},
];

export const casesConfig: CasesConfig = {
  extVersion: '2.0',
  apiAllCases: {
    fields: ['id', 'subject', 'start_date', 'status_id.label', 'case_type_id', 'contact_id', 'created_date'],
    fieldsDetail: [
      ...['id', 'subject', 'start_date', 'modified_date', 'case_type_id.title', 'status_id.label', 'status_id.name'],
      ...['contact_id', 'activities', 'short_description', 'can_create_activity', 'can_add_all_roles', 'case_type_id'],
      ...['created_date', 'details', 'duration'],
    ],
    fieldsActivities: [
      ...['id', 'subject', 'activity_date_time', 'status_id.label', 'priority_id.label', 'activity_type_id.label'],
      ...['details', 'short_description'],
    ],
    extraRequests: {},
    filters: {is_deleted: 0},
    pageLimit: 20,
    sort: [
      {id: 1, value: 'start_date', label: 'cases.casesDashboard.sortByDate'},
      {id: 2, value: 'start_date desc', label: 'cases.casesDashboard.sortEndDate'},
      {id: 3, value: 'contact_id.last_name asc', label: 'cases.casesDashboard.sortNameA-Z'},
      {id: 4, value: 'contact_id.last_name desc', label: 'cases.casesDashboard.sortNameZ-A'},
    ],
  },
  filterList: [titleFilter, ...otherFilters],
  filterListForDashboard: [
    titleFilter,
    {type: 'header', title: 'cases.filter.caseContact'},
    {type: 'search', name: 'display_name', placeholder: 'cases.filter.contactPlaceholder'},
    ...otherFilters,
  ],
  addCaseList: [
    {type: 'title'},
    {type: 'date'},
    {type: 'duration'},
    {type: 'type'},
    {type: 'status'},
    {type: 'contact'},
    {type: 'details'},
  ],
  detailsList: [
    {type: 'title'},
    {type: 'time'},
    {type: 'bigSeparator'},
    {type: 'type'},
    {type: 'separator'},
    {type: 'status'},
    {type: 'detailsHeader'},
    {type: 'summary'},
    {type: 'activitiesHeader'},
    {type: 'activities'},
    {type: 'participantsHeader'},
    {type: 'participants'},
  ],
  commentsEnabled: false,
  chartColors: [
    ...['#007aff', '#11b556', '#99019a', '#3467cc', '#2b971c', '#f79903', '#F4E717', '#db3813', '#C15EC8', '#FF6A4C'],
    ...['#5EC8C8', '#8F9090', '#C1BE15', '#C17C8A'],
  ],
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    cases: CasesConfig;
  }
}
