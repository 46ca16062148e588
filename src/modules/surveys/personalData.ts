import type {Contact} from '#/modules/contacts/types';
import {answerToSend, getFilledDataFromProps, isEmpty} from '#/ui-kit/poll/answers';
import type {PollAnswers, PollQuestion} from '#/ui-kit/poll/types';

import type {Respondent} from './types';

/** Who is no person has none of these, and isn't asked for them: whatever was made up would stand in the record. */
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
 * What a survey asks about the respondent. `contact` is their own record as the site has it now: its fields are values.
 * What only the list of respondents tells may be older, and first and last name are guessed from the whole one there, which
 * is wrong for "Dr. Ann Lee". So these are no more than presets.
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
      const preset = isEmpty(row[name]) ? question.default_value : (row[name] as string);
      return {...question, value: undefined, default_value: preset};
    });
};

/**
 * What goes along with an interview, by the site's names: it writes this into the respondent's record. So nothing is in it
 * but what the interviewer has changed and what the site has just told: no empty fields, no presets.
 */
export const personalDataToSend = (fields: PollQuestion[], changes: PollAnswers = {}): Record<string, unknown> => {
  const answers = {...getFilledDataFromProps(fields), ...changes};
  const told = fields.filter(
    ({field_id, value}) => field_id in changes || !(isEmpty(value) || isEmpty(answers[field_id])),
  );
  return Object.fromEntries(
    told.map((question) => [question.name, answerToSend(question, answers[question.field_id])]),
  );
};
