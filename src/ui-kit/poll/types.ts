import type {Id} from '#/core/utils/values';

/** A choice of a question. A yes-or-no question has plain values instead: "1" and "0". */
export type PollOption = {id?: Id; value: Id; label?: string; name?: string; is_active?: Id};

/** One field of a profile on the site: a question of a petition or survey, or a person's own data. */
export type PollQuestion = {
  field_id: string;
  /** The key under which the answer is sent. */
  name: string;
  title?: string;
  /** The kind of question: "Text", "Radio", "Select Date" … Without one it can't be asked. */
  html_type?: string;
  /** The kind of value: "Int", "Money", "Boolean" … */
  data_type?: string;
  is_required?: Id;
  options?: (PollOption | Id)[];
  default_value?: string | string[];
  /** The answer that is stored on the site. */
  value?: unknown;
  attributes?: {maxlength?: Id};
  /** The CRM's codes. A date without a code for the time is a calendar day. */
  date_format?: string;
  time_format?: Id;
  /** How many years back and ahead a date may lie. */
  start_date_years?: Id;
  end_date_years?: Id;
  default_currency_symbol?: string;
};

/** A text, the value of a choice or several of them, or a date in milliseconds (0 for none). */
export type PollAnswer = string | number | string[] | undefined;

/** By the questions' `field_id`. */
export type PollAnswers = Record<string, PollAnswer>;

/** A possible result of an interview, as the interviewer sees it. */
export type SurveyResultStatus = {id?: Id; value: Id; label: string; name: string};

/** A signed petition or a finished interview, as it is sent. */
export type PollSubmission = {
  survey_id: Id;
  /** Null for a visitor. */
  contact_id: number | null;
  /** The answers and the personal data, by `name`. */
  values: Record<string, unknown>;
  /** Surveys only. */
  note?: string;
  result?: string;
};
