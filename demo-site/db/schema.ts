/**
 * Describes the site's entities as data: their stored columns, how these lead to other rows, and
 * which contacts own a row. `hasField` and `readField` walk the entries one name at a time: the
 * first part of a dotted path is looked up in `refs`, then in `options`, and the rest is read from
 * the entity found there. For `loc_block_id.address_id.city` on an Event, the walk goes from Event
 * to LocBlock to Address, where `city` is a column. `filterTest` skips fields that `hasField`
 * doesn't accept, and turns option names into stored values through `options`. Entity names are
 * plain strings, so the type checker doesn't notice a misspelt one.
 */
interface EntitySchema {
  /** The stored columns. Other parameters of a write are ignored. */
  columns: string[];
  /** Columns with the id of another entity's row, whose fields can be read as in `contact_id.display_name`. */
  refs?: Record<string, string>;
  /** Columns with a value of an option group. Writes and filters can also contain the option's name or label. */
  options?: Record<string, string>;
  /**
   * Names of stored columns, each of them also listed in `columns`. `id` isn't among them because
   * `Tables.add` assigns one when it is given none. `Tables.add` doesn't look at this list and
   * stores a row with whatever columns it gets, so code that calls it directly has to supply these
   * itself. A column left out reads as undefined, and such a row then fails each filter on that
   * column except `IS NULL`, even a negated one such as `!=`.
   */
  required?: string[];
  /** Fields that are returned with each row, whichever are requested. */
  always?: string[];
  /** Fields that are returned if the caller names none; by default all columns. */
  defaultFields?: string[];
  /** One row in each group of rows with the same `contact_id` is the primary one. */
  hasPrimary?: boolean;
  /** Deleted rows are only marked as deleted. */
  hasTrash?: boolean;
  /**
   * The section of the permission map for these rows. Without one, only their owners can access them; rows without
   * owners can be read by every user.
   */
  section?: string;
  /** Columns with the contacts that a row belongs to. Users with "my" permissions must be one of them. */
  owners?: string[];
}

/**
 * Shared by the entities that hold one piece of a contact's details, which puts them in the same
 * permission section as the contact itself. It is spread first in each entry, so that a key
 * written after it wins; spread last, it would undo the entry's own `required`. The spread
 * replaces whole lists and doesn't merge them, which is why Email has to repeat `contact_id`
 * beside `email`, while Website, with no list of its own, keeps `['contact_id']`. The `owners`
 * array is one object in all four entries, so changing it in place would change each of them.
 */
const contactPart = {section: 'contact', owners: ['contact_id'], required: ['contact_id']};

/**
 * Keys double as table names in `Tables`. `SCHEMA[entity]` is read unchecked, so a path through a
 * ref to a missing key throws in `hasField`. `OptionValue` must keep its name, since `readField`
 * continues there for columns in `options`. A Participant's `status_id` is a ref, so filters take
 * its id, or a name through `status_id.name`; a Case's is an option, so `byValue` also accepts the
 * name or label. An Activity's assignees have no ref: `find` returns undefined for a list of ids.
 * `id` is left out because `hasField` accepts it anyway. Inner lists are spread because
 * `columns.includes` needs one flat list.
 */
export const SCHEMA: Record<string, EntitySchema> = {
  Contact: {
    columns: [
      ...['contact_type', 'contact_sub_type', 'display_name', 'sort_name', 'first_name', 'middle_name', 'last_name'],
      ...['prefix_id', 'suffix_id', 'organization_name', 'legal_name', 'household_name', 'job_title', 'employer_id'],
      ...['gender_id', 'birth_date', 'image_URL', 'is_deleted', 'created_date', 'modified_date'],
    ],
    refs: {employer_id: 'Contact'},
    options: {prefix_id: 'individual_prefix', suffix_id: 'individual_suffix', gender_id: 'gender'},
    required: ['contact_type'],
    always: ['contact_id', 'contact_type'],
    hasTrash: true,
    section: 'contact',
    owners: ['id'],
  },
  Email: {
    ...contactPart,
    columns: ['contact_id', 'email', 'location_type_id', 'is_primary'],
    refs: {contact_id: 'Contact', location_type_id: 'LocationType'},
    required: ['contact_id', 'email'],
    hasPrimary: true,
  },
  Phone: {
    ...contactPart,
    columns: ['contact_id', 'phone', 'phone_ext', 'phone_type_id', 'location_type_id', 'is_primary'],
    refs: {contact_id: 'Contact', location_type_id: 'LocationType'},
    options: {phone_type_id: 'phone_type'},
    required: ['contact_id', 'phone'],
    hasPrimary: true,
  },
  Address: {
    ...contactPart,
    columns: [
      ...['contact_id', 'street_address', 'supplemental_address_1', 'supplemental_address_2', 'supplemental_address_3'],
      ...['city', 'postal_code', 'country_id', 'state_province_id', 'geo_code_1', 'geo_code_2'],
      ...['location_type_id', 'is_primary'],
    ],
    refs: {
      contact_id: 'Contact',
      country_id: 'Country',
      state_province_id: 'StateProvince',
      location_type_id: 'LocationType',
    },
    required: ['contact_id', 'location_type_id'],
    hasPrimary: true,
  },
  Website: {
    ...contactPart,
    columns: ['contact_id', 'url', 'website_type_id'],
    refs: {contact_id: 'Contact'},
    options: {website_type_id: 'website_type'},
  },
  ContactType: {columns: ['name', 'label', 'parent_id', 'is_active']},
  LocationType: {columns: ['name', 'display_name', 'is_active', 'is_default']},
  Country: {columns: ['name', 'iso_code']},
  StateProvince: {columns: ['name', 'abbreviation', 'country_id'], refs: {country_id: 'Country'}},
  OptionGroup: {columns: ['name', 'title']},
  OptionValue: {
    columns: [
      'option_group_id',
      'label',
      'name',
      'value',
      'weight',
      'is_active',
      'is_default',
      'color',
      'component_id',
    ],
    refs: {option_group_id: 'OptionGroup'},
  },
  RelationshipType: {
    columns: [
      'name_a_b',
      'label_a_b',
      'name_b_a',
      'label_b_a',
      'contact_type_a',
      'contact_type_b',
      'type',
      'is_active',
    ],
  },
  Relationship: {
    columns: [
      ...['contact_id_a', 'contact_id_b', 'relationship_type_id', 'is_active', 'start_date', 'end_date', 'description'],
      ...['is_permission_a_b', 'is_permission_b_a', 'case_id'],
    ],
    refs: {contact_id_a: 'Contact', contact_id_b: 'Contact', relationship_type_id: 'RelationshipType'},
    required: ['contact_id_a', 'contact_id_b', 'relationship_type_id'],
    section: 'relationship',
    owners: ['contact_id_a', 'contact_id_b'],
  },
  Group: {columns: ['name', 'title', 'description', 'is_active', 'is_hidden', 'visibility', 'saved_search_id']},
  GroupContact: {
    columns: ['group_id', 'contact_id', 'status', 'in_date', 'in_method', 'out_date', 'out_method'],
    refs: {group_id: 'Group', contact_id: 'Contact'},
    required: ['group_id', 'contact_id'],
    always: [
      ...['group_id', 'title', 'description', 'in_date', 'in_method', 'out_date', 'out_method', 'group_contact_status'],
    ],
    section: 'group',
    owners: ['contact_id'],
  },
  Tag: {
    columns: ['name', 'description', 'color', 'parent_id', 'is_selectable', 'is_tagset', 'used_for'],
    refs: {parent_id: 'Tag'},
  },
  EntityTag: {
    columns: ['tag_id', 'entity_table', 'entity_id'],
    refs: {tag_id: 'Tag', entity_id: 'Contact'},
    required: ['tag_id', 'entity_id'],
    section: 'tags',
    owners: ['entity_id'],
  },
  Activity: {
    columns: [
      ...['subject', 'activity_type_id', 'activity_date_time', 'status_id', 'priority_id', 'details', 'duration'],
      ...['location', 'source_contact_id', 'assignee_contact_id', 'target_contact_id', 'source_record_id'],
      ...['is_deleted', 'is_test', 'is_current_revision', 'case_id', 'created_date', 'modified_date'],
    ],
    refs: {source_contact_id: 'Contact'},
    options: {activity_type_id: 'activity_type', status_id: 'activity_status', priority_id: 'priority'},
    required: ['activity_type_id'],
    always: ['can_edit_status', 'source_record_id', 'source_record_type', 'source_record_title'],
    section: 'activity',
    owners: ['source_contact_id', 'assignee_contact_id', 'target_contact_id'],
  },
  CaseType: {columns: ['title', 'name', 'is_active']},
  Case: {
    columns: [
      ...['subject', 'case_type_id', 'status_id', 'start_date', 'end_date', 'details', 'duration', 'contact_id'],
      ...['is_deleted', 'created_date', 'modified_date'],
    ],
    refs: {contact_id: 'Contact', case_type_id: 'CaseType'},
    options: {status_id: 'case_status'},
    required: ['subject', 'case_type_id', 'contact_id'],
    always: [
      ...['is_active', 'contact_type', 'contact_first_name', 'contact_last_name', 'contact_display_name'],
      'contact_image_URL',
    ],
    hasTrash: true,
    section: 'case',
    owners: ['contact_id'],
  },
  Note: {
    columns: ['subject', 'note', 'privacy', 'contact_id', 'entity_table', 'entity_id', 'modified_date'],
    refs: {contact_id: 'Contact', entity_id: 'Contact'},
    options: {privacy: 'note_privacy'},
    required: ['entity_id', 'note'],
    section: 'note',
    owners: ['contact_id', 'entity_id'],
  },
  Attachment: {
    columns: ['name', 'mime_type', 'url', 'entity_table', 'entity_id', 'description', 'upload_date'],
    required: ['entity_table', 'entity_id'],
  },
  Event: {
    columns: [
      ...['title', 'summary', 'description', 'event_type_id', 'start_date', 'end_date', 'is_public', 'is_active'],
      ...['is_online_registration', 'is_monetary', 'max_participants', 'currency', 'loc_block_id', 'is_template'],
      ...['is_show_location', 'is_map', 'is_share', 'registration_link_text', 'registration_start_date'],
      ...['registration_end_date', 'event_full_text', 'default_role_id', 'is_allow_mobile_registration'],
    ],
    refs: {loc_block_id: 'LocBlock'},
    options: {event_type_id: 'event_type'},
    required: ['title', 'event_type_id', 'start_date'],
    always: ['is_allow_mobile_registration', 'url'],
    section: 'event',
  },
  LocBlock: {
    columns: ['address_id', 'email_id', 'email_2_id', 'phone_id', 'phone_2_id'],
    refs: {address_id: 'Address', email_id: 'Email', email_2_id: 'Email', phone_id: 'Phone', phone_2_id: 'Phone'},
  },
  Participant: {
    columns: [
      ...['event_id', 'contact_id', 'status_id', 'role_id', 'register_date', 'source', 'fee_level', 'fee_amount'],
      ...['fee_currency', 'is_test'],
    ],
    refs: {event_id: 'Event', contact_id: 'Contact', status_id: 'ParticipantStatusType'},
    options: {role_id: 'participant_role'},
    required: ['event_id', 'contact_id'],
    always: ['contact_id', 'event_id'],
    defaultFields: [
      ...['participant_id', 'display_name', 'contact_type', 'event_title', 'event_start_date', 'participant_role'],
      ...['participant_status', 'participant_status_id', 'participant_register_date'],
    ],
    section: 'participant',
    owners: ['contact_id'],
  },
  ParticipantStatusType: {columns: ['name', 'label', 'class', 'is_active', 'is_counted', 'weight']},
  ContributionPage: {
    columns: [
      ...['title', 'intro_text', 'is_active', 'financial_type_id', 'start_date', 'end_date', 'currency', 'page_URL'],
    ],
  },
  FinancialType: {columns: ['name', 'is_active']},
  Contribution: {
    columns: [
      ...['contact_id', 'financial_type_id', 'contribution_status_id', 'payment_instrument_id', 'receive_date'],
      ...['total_amount', 'currency', 'source', 'is_test'],
    ],
    refs: {contact_id: 'Contact', financial_type_id: 'FinancialType'},
    options: {contribution_status_id: 'contribution_status', payment_instrument_id: 'payment_instrument'},
    required: ['contact_id', 'financial_type_id', 'total_amount'],
    always: [
      ...['contact_id', 'contact_type', 'contact_display_name', 'contact_first_name', 'contact_last_name'],
      ...['contact_image_URL', 'format_total_amount'],
    ],
    section: 'contribution',
    owners: ['contact_id'],
  },
  MembershipType: {
    columns: [
      ...['name', 'description', 'member_of_contact_id', 'minimum_fee', 'duration_unit', 'duration_interval'],
      ...['is_active', 'weight'],
    ],
    refs: {member_of_contact_id: 'Contact'},
  },
  MembershipStatus: {columns: ['name', 'label', 'is_active', 'is_current_member', 'weight']},
  Membership: {
    columns: [
      ...['contact_id', 'membership_type_id', 'join_date', 'start_date', 'end_date', 'source', 'status_id', 'is_test'],
      ...['by_relationship_contact_id', 'by_relationship_label'],
    ],
    refs: {
      contact_id: 'Contact',
      membership_type_id: 'MembershipType',
      status_id: 'MembershipStatus',
      by_relationship_contact_id: 'Contact',
    },
    required: ['contact_id', 'membership_type_id'],
    always: ['last_payment_receive_date', 'payment_instrument', 'organization_name', 'expiration_date', 'qrCode'],
    section: 'membership',
    owners: ['contact_id'],
  },
  /** Petitions and surveys. Both profiles are lists of fields, stored as text. */
  Survey: {
    columns: [
      ...['title', 'activity_type_id', 'is_active', 'instructions', 'short_instructions', 'questions', 'personal_data'],
      ...['default_number_of_contacts', 'max_number_of_contacts'],
    ],
    options: {activity_type_id: 'activity_type'},
  },
  SurveyAnswers: {
    columns: ['survey_id', 'contact_id', 'values', 'note', 'result'],
    refs: {survey_id: 'Survey', contact_id: 'Contact'},
    owners: ['contact_id'],
  },
  /** The people whom a survey asks, with their interviewers. */
  SurveyRespondent: {
    columns: ['survey_id', 'contact_id', 'interviewer_id', 'is_gotv'],
    refs: {survey_id: 'Survey', contact_id: 'Contact', interviewer_id: 'Contact'},
    owners: ['interviewer_id'],
  },
  PushNotification: {
    columns: ['contact_id', 'token', 'platform', 'is_active', 'modified_date'],
    refs: {contact_id: 'Contact'},
    required: ['contact_id', 'token'],
    owners: ['contact_id'],
  },
  PushNotificationMessages: {
    columns: [
      ...['contact_id', 'message', 'message_title', 'entity_table', 'entity_id', 'send_date', 'invoke_contact_id'],
      'is_deleted',
    ],
    refs: {contact_id: 'Contact', invoke_contact_id: 'Contact'},
    owners: ['contact_id'],
  },
};
