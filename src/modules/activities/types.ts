import type {OptionValue} from '#/core/api/choicesOf';
import type {AnyRecord, Id} from '#/core/utils/values';

export type ActivityType = OptionValue;
export type ActivityStatus = OptionValue;
export type ActivityPriority = OptionValue;

/** Durations that the site offers, by minutes: `{30: '30 min'}`. */
export type ActivityDuration = Record<string, string>;

type Attachment = {id: Id; name: string; url: string};

/**
 * An activity, with the server's field names. Rows of lists have fewer fields: attachments and `relatedEvent` are only
 * fetched when an activity is opened.
 */
export type Activity = {
  id: Id;
  subject?: string;
  /** On the site's clock. */
  activity_date_time?: string;
  activity_type_id?: Id;
  'activity_type_id.label'?: string;
  status_id?: Id;
  'status_id.name'?: string;
  'status_id.label'?: string;
  /** The status' label. */
  status?: string;
  priority_id?: Id;
  'priority_id.name'?: string;
  'priority_id.label'?: string;
  /** HTML. */
  details?: string;
  /** The beginning of `details` as plain text. */
  short_description?: string;
  location?: string;
  /** In minutes. */
  duration?: Id;
  /** The contacts who created it, who have to do it, and with whom it is done. */
  source_contact_id?: Id;
  assignee_contact_id?: Id[];
  target_contact_id?: Id[];
  /** Flags, which the server sends as text or number. */
  case_type_is_active?: Id;
  can_edit?: Id;
  can_delete?: Id;
  can_edit_status?: Id;
  /** The case, or the participant record of an event, that the activity belongs to. */
  source_record_id?: Id;
  source_record_type?: string;
  source_record_title?: string;
  'api.Attachment.get'?: {values?: Attachment[]};
  /** Null if the activity belongs to no event that the user may see. */
  relatedEvent?: RelatedEvent | null;
};

export type RelatedEvent = {event_id?: Id; event_title?: string};

export type ActivityRole = 'assignee' | 'target' | 'source';

/** The activities list's filter. Empty lists and texts, and 0 for a date, mean no condition. */
export type ActivityFilter = {
  /** Names of activity types. */
  types: string[];
  /** Values of statuses. */
  statuses: string[];
  /** The user's roles in the activity, all of which must apply. */
  roles: Record<ActivityRole, boolean>;
  /** Words in the title. */
  term: string;
  /** Milliseconds since 1970. */
  startDate: number;
  endDate: number;
  /** Hides completed and cancelled activities. */
  statusActive: boolean;
};

/** The activity form's data. Types, statuses and priorities are names. Missing fields stay unchanged. */
export type ActivitySaveParams = {
  /** Empty for a new activity. */
  activityId: Id;
  /** Identifies the open form, so that saving again after a lost response doesn't create a second activity. */
  formId?: string;
  /** Empty outside a case. */
  caseId: Id;
  /** The contact to store as its creator. */
  contactId?: Id;
  assigneeContacts?: Id[];
  targetContacts?: Id[];
  statusId?: string;
  typeId?: string;
  priorityId?: string;
  subject?: string;
  details?: string;
  /** Minutes, digits only. */
  duration?: string;
  /** Milliseconds since 1970. */
  date?: number;
};

/** An activity's id, and the custom fields that the user has changed. */
export type ActivityCustomFields = AnyRecord & {activity_id: Id};
