import {setupConfig} from '#/core/config/setupConfig';
import type {PollQuestion} from '#/ui-kit/poll/types';

import {surveysConfig} from './config';
import {personalDataToSend, personalFields} from './personalData';
import {findLimit, limitsOf} from './reservingLimits';
import {respondentStatistics} from './respondentStatistics';
import type {Respondent} from './types';

beforeAll(() => setupConfig({modules: {surveys: surveysConfig}}));

describe('the personal data that goes along with an interview', () => {
  const question = (name: string, fields: Partial<PollQuestion> = {}): PollQuestion => ({
    field_id: name,
    name,
    html_type: 'Text',
    ...fields,
  });
  const asked = [
    question('first_name'),
    question('last_name'),
    question('job_title', {default_value: 'Farmer'}),
    question('birth_date', {html_type: 'Select Date'}),
    question('gender_id', {html_type: 'Select', options: [{value: '1', label: 'Female'}]}),
  ];
  const respondent = {contact_id: 5, display_name: 'Anna Maria Lopez', birth_date: '1990-05-17', job_title: ''};

  test.each([
    [
      'has the names of the contact’s record',
      respondent,
      {first_name: 'Anna Maria', last_name: 'Lopez'},
      'Anna Maria',
      'Lopez',
    ],
    ['has no guess at three words', respondent, undefined, undefined, undefined],
    ['takes two words for first and last name', {...respondent, display_name: 'Ann Lee'}, undefined, 'Ann', 'Lee'],
    [
      'doesn’t bring a former name back',
      {...respondent, display_name: 'Ann Lee'},
      {first_name: 'Ann', last_name: 'Reed'},
      'Ann',
      'Lee',
    ],
  ])('%s', (_, row: Respondent, contact, first_name, last_name) => {
    expect(personalDataToSend(personalFields(asked, row, contact))).toEqual({
      first_name,
      last_name,
      birth_date: '1990-05-17',
    });
  });

  test('has what the interviewer changed or emptied, dates as the site writes them', () => {
    const fields = personalFields(asked, {...respondent, job_title: 'Baker'});
    const changes = {last_name: 'Lopez', birth_date: new Date(1991, 0, 31).getTime(), job_title: ''};
    expect(personalDataToSend(fields, changes)).toEqual({
      last_name: 'Lopez',
      birth_date: '1991-01-31 00:00:00',
      job_title: '',
    });
  });
});

test('the chart tells those who were asked by what came of it', () => {
  const rows: [Respondent['survey_status'], string?][] = [
    ['Reserved'],
    ['Interviewed', 'Yes'],
    ['Interviewed', 'Yes'],
    ['GOTV', 'No'],
    ['Interviewed', 'a name, not a label'],
    ['Reserved'],
  ];
  const respondents = rows.map(([survey_status, result], contact_id) => ({contact_id, survey_status, result}));
  const results = ['Yes', 'No'].map((label) => ({value: label, name: label.toLowerCase(), label}));
  expect(respondentStatistics(respondents, results)).toEqual({
    interviewed: 4,
    slices: [
      {label: 'Reserved', amount: 2, color: '#007aff'},
      {label: 'Interviewed (Yes)', amount: 2, color: '#99019a'},
      {label: 'GO TV (No)', amount: 1, color: '#3467cc'},
      {label: 'Interviewed', amount: 1, color: '#11b556'},
    ],
  });
});

test.each([
  ['five at one time', {atOnce: '5'}, 5, '1', 'You can reserve only 5 contacts at one time'],
  ['a fifth beside four', {atOnce: '5'}, 4, '1', undefined],
  ['more than ten with the eight that are there', {total: 10}, 2, '1', /cannot exceed 10$/],
  ['the tenth', {total: 10}, 1, '1', undefined],
  ['ten for somebody who has none yet', {total: 10}, 9, '7', undefined],
  ['eleven for somebody who has none yet', {total: 10}, 10, '7', /cannot exceed 10$/],
  ['any number for whom only the site knows the count', {total: 10}, 50, '2', undefined],
  ['none at all', {atOnce: '0'}, 0, '1', 'You can reserve only 0 contacts at one time'],
  ['any number without limits', {atOnce: '', total: 0}, 50, '1', undefined],
])('reserving %s', (_, limits: {atOnce?: string; total?: number}, chosen, forWhom, expected) => {
  const known = {
    interviewerId: 1,
    interviewers: {1: {id: 1, display_name: 'Ann'}, 2: {id: 2, display_name: 'Bob'}},
    respondentsIds: Array.from({length: 8}, (__, i) => String(i)),
  };
  const inForce = limitsOf({default_number_of_contacts: limits.atOnce, max_number_of_contacts: limits.total});
  const message = findLimit(inForce, chosen, forWhom, known);
  if (expected === undefined) expect(message).toBeUndefined();
  else expect(message).toMatch(expected);
});
