import type {Id} from '#/core/utils/values';

/** A case, with the server's field names. Rows of lists lack the fields that only the case's page shows. */
export type Case = {
  id: Id;
  subject?: string;
  /** On the site's clock. */
  start_date?: string;
  'status_id.label'?: string;
  case_type_id?: Id;
  /** The clients' ids, keyed from 1. */
  contact_id?: Record<string, Id>;
  /** The first client. Sent with the list of all cases. */
  contact_type?: string;
  contact_first_name?: string;
  contact_last_name?: string;
  contact_display_name?: string;
  contact_image_URL?: string;
  is_active?: Id | boolean | null;

  // Only fetched for the case's page

  'status_id.name'?: string;
  'case_type_id.title'?: string;
  /** Ids of the past and planned activities. */
  activities?: Id[];
  details?: string;
  short_description?: string;
  /** Minutes. */
  duration?: Id;
  'priority_id.name'?: string;
  'priority_id.label'?: string;
  /** Files, if the configuration requests them. */
  'api.Attachment.get'?: {values?: {id: Id; name: string; url: string}[]};
  can_create_activity?: Id | boolean;
  can_add_all_roles?: Id | boolean;
  /** Newest first; null if the case has none. */
  relatedActivities?: CaseActivity[] | null;
  participants?: CaseParticipant[];
};

export type CaseActivity = {
  id: Id;
  subject?: string;
  activity_date_time?: string;
  'activity_type_id.label'?: string;
  'status_id.label'?: string;
  details?: string;
  short_description?: string;
};

/** A role in a case, with its holder if it has one. */
export type CaseParticipant = {
  contact_id?: Id;
  name?: string;
  image_URL?: string;
  contact_type?: string;
  /** The role's display name. */
  relation?: string;
  /** The relationship that assigns the role. */
  relation_id?: Id;
  /** The role's id and direction: `7_a_b`. */
  relation_type?: string;
};

export type CaseRole = {id: Id; label_a_b: string; contact_type_a?: string; contact_type_b?: string};
export type CaseType = {id: Id; title: string};
/** Filters use its `value`, records and forms its `name`. */
export type CaseStatus = {id: Id; label: string; name: string; value: Id};

/** The number of cases with a status; `id` is the status' value. */
export type CaseStatistic = {id: Id; status: string; amount: Id};

/** Empty texts and lists, and 0 for a date, mean no condition. */
export type CaseFilter = {
  /** Ids of case types. */
  types: Id[];
  /** Values of statuses. */
  status: Id[];
  /** Words in the title. */
  term: string;
  /** The client's name; only for the list of all cases. */
  display_name?: string;
  /** When the case started, in milliseconds since 1970. */
  dateFilter: {startDate: number; endDate: number};
};

/** The data that the case form saves. Missing fields stay unchanged. */
export type CaseUpdateParams = {
  /** Missing for a new case. */
  caseId?: Id;
  /** Identifies the open form, so that saving again after a lost response doesn't create a second case. */
  formId: string;
  /** The case's client. */
  contactId?: Id;
  /** The new client, if it changes. */
  reasignContactId?: Id;
  typeId?: Id;
  /** The status' name. */
  statusId?: string;
  subject?: string;
  details?: string;
  duration?: string;
  /** Milliseconds since 1970. */
  date?: number;
};
