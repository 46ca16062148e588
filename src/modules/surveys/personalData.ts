import type {Contact} from '#/modules/contacts/types';
import {answerToSend, getFilledDataFromProps, isUnanswered} from '#/ui-kit/poll/answers';
import type {PollAnswers, PollQuestion} from '#/ui-kit/poll/types';

import type {Respondent} from './types';

/** Only asked of individuals: the site would write the answers into an organisation's record, too. */
const OF_PEOPLE = [
  'prefix_id',
  'first_name',
  'middle_name',
  'last_name',
  'suffix_id',
  'gender_id',
  'birth_date',
  'job_title',
  'current_employer',
];

const isPerson = ({contact_type}: Respondent) => !contact_type || contact_type === 'Individual';

/**
 * Returns the survey's questions about the respondent, filled in. The fields of `contact`, their current record,
 * become values. Those of `respondent`, their row in the list, only become presets: they may be outdated, and first
 * and last name are guessed from the display name, which is wrong for "Dr. Ann Lee".
 */
export const personalFields = (fields: PollQuestion[], respondent: Respondent, contact?: Contact): PollQuestion[] => {
  const [first_name, last_name] = (respondent.display_name ?? '').split(' ');
  const row: Record<string, unknown> = {first_name, last_name, ...respondent};
  return fields
    .filter(({name}) => isPerson(respondent) || !OF_PEOPLE.includes(name))
    .map((question) => {
      const {name} = question;
      const column = name.replace(/-Primary$/, '');
      if (contact && column in contact) return {...question, value: contact[column]};
      const preset = isUnanswered(row[name]) ? question.default_value : (row[name] as string);
      return {...question, value: undefined, default_value: preset};
    });
};

/**
 * Returns the personal data to send with an interview, by field name. The site writes it into the respondent's record,
 * so it only contains the interviewer's changes and the record's own current values, no presets.
 */
export const personalDataToSend = (fields: PollQuestion[], changes: PollAnswers = {}): Record<string, unknown> => {
  const answers = {...getFilledDataFromProps(fields), ...changes};
  const known = fields.filter(
    ({field_id, value}) => field_id in changes || !(isUnanswered(value) || isUnanswered(answers[field_id])),
  );
  return Object.fromEntries(
    known.map((question) => [question.name, answerToSend(question, answers[question.field_id])]),
  );
};

/**
 * Returns the questions of a finished interview, with the data from the respondent's row in the list where it has no
 * answers: unchanged data may not have been sent, and contacts can be marked for the vote without an interview.
 */
export const withKnownData = (fields: PollQuestion[], respondent: Respondent): PollQuestion[] =>
  fields.map((question) => (isUnanswered(question.value) ? {...question, value: respondent[question.name]} : question));
