import type {Id} from '#/core/utils/values';

/** An option of a field. Yes-or-no fields have plain texts instead: "1" and "0". */
type CustomFieldOption = {id?: Id; value: Id; label: string; is_active?: Id};

/** A field that the organisation has defined for its contacts or activities. */
export type CustomField = {
  id: Id;
  label: string;
  /** Type of the input: "Text", "Radio", "Select Date" … */
  html_type: string;
  /** Type of the value: "Int", "Money", "Boolean" … */
  data_type: string;
  /** A text, or the values of several choices; "NULL_VALUE" for none. */
  current_value?: string | string[];
  default_value?: string | string[];
  available_values?: (CustomFieldOption | Id)[];
  is_required?: Id;
  /** Shown, but can't be changed in the app. */
  is_view?: Id;
  text_length?: Id;
  /** The CRM's format codes. A date without a code for the time is a calendar day. */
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
  /** Set if a record may have several sets of values. The app doesn't show such groups. */
  is_multiple: Id;
  weight: Id;
  custom_fields?: CustomField[];
};

/** A record's groups of custom fields, ordered by weight. */
export type CustomFieldGroups = {ids: string[]; customGroupsById: Record<string, CustomGroup>};

/** The record that the fields belong to. `type` is `Individual` …, or `Activity` with the id of the activity's type. */
export type FieldsOwner = {id: Id; type: string; activityType?: Id};
