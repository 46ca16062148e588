import type {Contact} from '#/modules/contacts/types';
import {answerToSend, getFilledDataFromProps, isEmpty} from '#/ui-kit/poll/answers';
import type {PollAnswers, PollQuestion} from '#/ui-kit/poll/types';

import type {Respondent} from './types';

type Names = Pick<Contact, 'first_name' | 'last_name'>;

/** A held record may be older than the list, which knows the whole name only. */
const isUpToDate = ({first_name = '', last_name = ''}: Names, wholeName: string) =>
  wholeName.includes(first_name) && wholeName.includes(last_name);

/**
 * What a survey asks about the person, each field with the value that the CRM is known to have. Without the contact's own
 * record the whole name is taken apart at its blanks. Of three words that is a guess ("Anna Maria Lopez"), and so no more
 * than a preset.
 */
export const personalFields = (fields: PollQuestion[], respondent: Respondent, contact?: Names): PollQuestion[] => {
  const {display_name = ''} = respondent;
  const words = display_name.split(' ');
  const isKnown = contact && isUpToDate(contact, display_name);
  const names: Record<string, string | undefined> = isKnown
    ? {first_name: contact.first_name, last_name: contact.last_name}
    : {first_name: words[0], last_name: words[1]};
  return fields.map((question) => {
    const {name} = question;
    if (!(name in names)) return {...question, value: respondent[name]};
    return isKnown || words.length < 3 ? {...question, value: names[name]} : {...question, default_value: names[name]};
  });
};

/**
 * What goes along with an interview, by the site's names: it writes this into the person's record. So nothing is in it
 * that the interviewer hasn't changed and the CRM isn't known to have: no empty fields, no presets.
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
