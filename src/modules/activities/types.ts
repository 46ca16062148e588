import type {AnyRecord, Id} from '#/core/utils/values';

/** A row of an option list: its `value` stands in records, its `name` is what the site's own code knows it by. */
export type ActivityOption = {id: Id; label: string; name: string; value: string};
export type ActivityType = ActivityOption;
export type ActivityStatus = ActivityOption;
export type ActivityPriority = ActivityOption;

/** Durations that the site offers, by minutes: `{30: '30 min'}`. */
export type ActivityDuration = Record<string, string>;

type Attachment = {id: Id; name: string; url: string};

/**
 * An activity under the server's own field names. A row of a list knows less of it than a single read: attachments and
 * `relatedEvent` come with the latter only.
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
  /** Who created it, who has to do it, and with whom it is done. */
  source_contact_id?: Id;
  assignee_contact_id?: Id[];
  target_contact_id?: Id[];
  /** Flags, which the server sends as text or number. */
  case_type_is_active?: Id;
  can_edit?: Id;
  can_delete?: Id;
  can_edit_status?: Id;
  /** The case, or the participation in an event, that the activity belongs to. */
  source_record_id?: Id;
  source_record_type?: string;
  source_record_title?: string;
  'api.Attachment.get'?: {values?: Attachment[]};
  relatedEvent?: RelatedEvent | null;
};

export type RelatedEvent = {event_id?: Id; event_title?: string};

export type ActivityRole = 'assignee' | 'target' | 'source';

/** What the activities list shows. Empty lists and texts, and 0 for a date, stand for no condition. */
export type ActivityFilter = {
  /** Names of activity types. */
  types: string[];
  /** Values of statuses. */
  statuses: string[];
  /** What the user is in the activity; all that are set have to hold. */
  roles: Record<ActivityRole, boolean>;
  /** Words of the title. */
  term: string;
  /** Milliseconds since 1970. */
  startDate: number;
  endDate: number;
  /** Leaves out what is completed or cancelled. */
  statusActive: boolean;
};

/** What the activity form saves: types, statuses and priorities by their names. What is missing stays as the site has it. */
export type ActivitySaveParams = {
  /** Empty for a new activity. */
  activityId: Id;
  /** Names the open form: saved again after a lost answer, it changes what is there instead of adding it twice. */
  formId?: string;
  /** Empty outside a case. */
  caseId: Id;
  /** Who is to stand as its creator. */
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

/** Additional information of an activity: its id, and the fields that the user has changed. */
export type ActivityCustomFields = AnyRecord & {activity_id: Id};
