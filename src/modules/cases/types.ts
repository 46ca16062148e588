import type {Id} from '#/core/utils/values';

/**
 * A case under the server's own field names. Which of them a record has depends on how it came: a list's row lacks what
 * only the case's page shows.
 */
export type Case = {
  id: Id;
  subject?: string;
  /** On the site's clock. */
  start_date?: string;
  'status_id.label'?: string;
  case_type_id?: Id;
  /** The clients, counted from 1. */
  contact_id?: Record<string, Id>;
  /** The first client. Everybody's cases come with this. */
  contact_type?: string;
  contact_first_name?: string;
  contact_last_name?: string;
  contact_display_name?: string;
  contact_image_URL?: string;
  is_active?: Id | boolean | null;

  // What the case's page brings

  'status_id.name'?: string;
  'case_type_id.title'?: string;
  /** Ids of what was and is to be done. */
  activities?: Id[];
  details?: string;
  short_description?: string;
  /** Minutes. */
  duration?: Id;
  'priority_id.name'?: string;
  'priority_id.label'?: string;
  /** Files, where the configuration has them asked for. */
  'api.Attachment.get'?: {values?: {id: Id; name: string; url: string}[]};
  can_create_activity?: Id | boolean;
  can_add_all_roles?: Id | boolean;
  /** Newest first; null where the case has none. */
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

/** Somebody in a role of a case, or a role that nobody has. */
export type CaseParticipant = {
  contact_id?: Id;
  name?: string;
  image_URL?: string;
  contact_type?: string;
  /** The role, as it is shown. */
  relation?: string;
  /** The relationship that gives the role. */
  relation_id?: Id;
  /** The role's id and direction: `7_a_b`. */
  relation_type?: string;
};

export type CaseRole = {id: Id; label_a_b: string; contact_type_a?: string; contact_type_b?: string};
export type CaseType = {id: Id; title: string};
/** Filters go by its `value`, records and forms by its `name`. */
export type CaseStatus = {id: Id; label: string; name: string; value: Id};

/** How many cases stand at a status; `id` is the status' value. */
export type CaseStatistic = {id: Id; status: string; amount: Id};

/** Empty texts and lists, and 0 for a date, stand for no condition. */
export type CaseFilter = {
  /** Ids of case types. */
  types: Id[];
  /** Values of statuses. */
  status: Id[];
  /** Words of the title. */
  term: string;
  /** The client's name: for everybody's cases only. */
  display_name?: string;
  /** When the case started, in milliseconds since 1970. */
  dateFilter: {startDate: number; endDate: number};
};

/** What the case form saves. What is missing stays as the site has it. */
export type CaseUpdateParams = {
  /** Without it a case is created. */
  caseId?: Id;
  /** Names the open form: saved again after a lost answer, it changes what is there instead of adding it twice. */
  formId: string;
  /** The client that the case has … */
  contactId?: Id;
  /** … and the one that it is to have. */
  reasignContactId?: Id;
  typeId?: Id;
  /** The status' name. */
  statusId?: string;
  subject?: string;
  details?: string;
  duration?: string;
  /** A point in time, or the site's own text, which goes back as it came. */
  date?: number | string;
};
