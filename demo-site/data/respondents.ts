import type {Tables} from '../db/tables';
import type {Person} from './people';

/** The possible results of an interview. */
export const RESULTS = ['Supports us', 'Undecided', 'Is against it', 'Wants to help'].map((label, i) => ({
  id: String(i + 1),
  value: String(i + 1),
  label,
  name: label.toLowerCase().replaceAll(' ', '_'),
}));

interface Share {
  /** Index in the list of users. */
  interviewer: number;
  reserved: number;
  /** The result of each interview, undefined if the interviewer noted none. */
  interviewed: (string | undefined)[];
  /** Results of people who were interviewed before, and are now to be reminded to vote. */
  gotv: string[];
}

const SHARES: Record<string, Share[]> = {
  'How Riverbend gets about': [
    {interviewer: 0, reserved: 5, interviewed: ['Supports us', 'Undecided', undefined], gotv: ['Supports us']},
    {interviewer: 2, reserved: 2, interviewed: ['Is against it'], gotv: []},
  ],
  'Warm homes': [{interviewer: 0, reserved: 3, interviewed: [], gotv: []}],
};

const ANSWERS = {
  custom_201: 'Mill Lane',
  custom_202: '3',
  custom_204: '42.50',
  custom_205: '2',
  custom_207: ['1', '3'],
  custom_208: ['2', '4'],
  custom_209: '0',
};

/** Adds the people whom surveys ask, with their interviewers and answers. */
export function addRespondents(tables: Tables, users: Person[], people: Person[]): void {
  for (const [title, shares] of Object.entries(SHARES)) {
    const {id: surveyId} = tables.where('Survey', 'title', title)[0];
    // The first five can still be reserved.
    const asked = people.slice(5).values();
    for (const {interviewer, reserved, interviewed, gotv} of shares) {
      const add = (result?: string, isAnswered = true, isGotv = false) => {
        const person = asked.next().value?.row;
        if (!person) return;
        const key = {survey_id: surveyId, contact_id: person.id};
        tables.add('SurveyRespondent', {
          ...key,
          interviewer_id: users[interviewer].row.id,
          is_gotv: isGotv ? '1' : '0',
        });
        if (!isAnswered) return;
        const {first_name, last_name} = person;
        const values = JSON.stringify({first_name, last_name, ...ANSWERS});
        tables.add('SurveyAnswers', {...key, values, result, note: 'Asked at the door.'});
      };
      for (let i = 0; i < reserved; i++) add(undefined, false);
      for (const result of interviewed) add(result);
      for (const result of gotv) add(result, true, true);
    }
  }
}
