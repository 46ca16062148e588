import type {Id} from '#/core/utils/values';
import type {PollQuestion, SurveyResultStatus} from '#/ui-kit/poll/types';

/** A petition is a survey of this activity type. */
export const PETITION_ACTIVITY_TYPE_NAME = 'Petition';

/** A row of a list of surveys. */
export type Survey = {id: Id; title: string; activity_type_id?: Id; is_active?: Id};
export type Petition = Survey;

/** Questions by the key of their field, in the order in which they are asked. */
type ProfileFields = Record<string, PollQuestion>;

/** A survey or petition with its questions and the personal data that it asks for. */
export type SurveyStructure = {
  title?: string;
  activity_type_id?: Id;
  instructions?: string;
  short_instructions?: string;
  /** How many contacts an interviewer can reserve at one time, and have in total. */
  default_number_of_contacts?: Id;
  max_number_of_contacts?: Id;
  profiles?: {activity_profile?: {fields?: ProfileFields}; contact_profile?: {fields?: ProfileFields}};
  result_set?: SurveyResultStatus[] | Record<string, SurveyResultStatus>;
};

/** The response to a logged-in user's request for a structure, which is the first of the values. */
export type StructureReply = {values?: SurveyStructure[]};

/** The answers of one contact. */
export type SignedValues = {
  activity_profile?: ProfileFields;
  contact_profile?: ProfileFields;
  note?: string;
  result?: string;
};

export type RespondentStatus = 'Reserved' | 'Interviewed' | 'GOTV';

/** A contact that is to be interviewed, was interviewed or can be reserved. */
export type Respondent = {
  contact_id: Id;
  display_name?: string;
  image_URL?: string;
  contact_type?: string;
  street_address?: string;
  city?: string;
  survey_status?: RespondentStatus;
  /** Label of the status with which the interview ended. */
  result?: string;
  [field: string]: unknown;
};

export type Interviewer = {id: Id; display_name: string};

export type SurveyType = {value: Id; name: string; label: string};

export type SurveysFilter = {title: string; activity_type_id: Id[]};

export type ReservingCriteria = {
  display_name: string;
  contact_type: string;
  group: Id[];
  street_address: string;
  city: string;
};

/** An empty list of statuses stands for all. */
export type RespondentsFilter = ReservingCriteria & {survey_status: RespondentStatus[]};

export type StatusChange = 'reserve' | 'release' | 'gotv';

/** The open survey, with its questions (`survey`) and the personal data that it asks for (`profileData`). */
export type OpenSurvey = {
  surveyId: Id;
  surveyDetails: SurveyStructure;
  survey: PollQuestion[];
  profileData: PollQuestion[];
  surveyResultStatuses: SurveyResultStatus[];
};

/** An interview's questions with their answers. */
export type FinishedInterview = {
  surveyId: Id;
  contactId: Id;
  survey: PollQuestion[];
  profileData: PollQuestion[];
  surveyNote: string;
  surveyResultStatus: string;
};
