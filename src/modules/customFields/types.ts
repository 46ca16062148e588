import type {Id} from '#/core/utils/values';

/** A choice of a field; a yes-or-no field has plain texts instead: "1" and "0". */
type CustomFieldOption = {id?: Id; value: Id; label: string; is_active?: Id};

/** A field that the organisation has defined for its contacts or activities. */
export type CustomField = {
  id: Id;
  label: string;
  /** How it is asked for: "Text", "Radio", "Select Date" … */
  html_type: string;
  /** What it holds: "Int", "Money", "Boolean" … */
  data_type: string;
  /** A text, or the values of several choices; "NULL_VALUE" for none. */
  current_value?: string | string[];
  default_value?: string | string[];
  available_values?: (CustomFieldOption | Id)[];
  is_required?: Id;
  /** Shown, but changed elsewhere. */
  is_view?: Id;
  text_length?: Id;
  /** The CRM's codes. A date without a code for the time is a calendar day. */
  date_format?: string;
  time_format?: string;
  start_date_years?: Id;
  end_date_years?: Id;
  default_currency?: string;
  default_currency_symbol?: string;
};

export type CustomGroup = {
  id: Id;
  title?: string;
  /** Groups of style "Inline" and "Tab" are shown. */
  style: string;
  /** A record may have several sets of values: the app doesn't show such groups. */
  is_multiple: Id;
  weight: Id;
  custom_fields?: CustomField[];
};

/** The groups of custom fields that a record has, lightest first. */
export type CustomFieldGroups = {ids: string[]; customGroupsById: Record<string, CustomGroup>};

/** Whose fields they are. `type` is the server's: `Individual` … or `Activity`, then with the id of its type. */
export type FieldsOwner = {id: Id; type: string; activityType?: Id};
