import {setupConfig} from '#/core/config/setupConfig';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {getFilledDataFromProps} from '#/ui-kit/poll/answers';
import type {PollQuestion} from '#/ui-kit/poll/types';

import {surveysConfig} from './config';
import {campaignPermission} from './permissions';
import {personalDataToSend, personalFields} from './personalData';
import {findLimit, limitsOf} from './reservingLimits';
import {respondentStatistics} from './respondentStatistics';
import type {Respondent} from './types';

beforeAll(() => setupConfig({modules: {surveys: surveysConfig}}));

describe('the personal data sent with an interview', () => {
  const question = (name: string, fields: Partial<PollQuestion> = {}): PollQuestion => ({
    field_id: name,
    name,
    html_type: 'Text',
    ...fields,
  });
  const requests = [
    question('first_name'),
    question('last_name'),
    question('email-Primary'),
    question('job_title', {default_value: 'Farmer'}),
    question('birth_date', {html_type: 'Select Date'}),
    question('custom_7'),
  ];
  const respondent = {contact_id: 5, display_name: 'Dr. Ann Reed', job_title: 'Baker', custom_7: '41'};
  const contact = {
    first_name: 'Ann',
    last_name: 'Lee',
    email: 'ann@river.example',
    job_title: '',
    birth_date: '1990-05-17',
  };

  test("is what the contact's own record says now, not what the list said before", () => {
    expect(personalDataToSend(personalFields(requests, respondent, contact))).toEqual({
      first_name: 'Ann',
      last_name: 'Lee',
      'email-Primary': 'ann@river.example',
      birth_date: '1990-05-17',
    });
  });

  test('has only what the interviewer has changed if there is no such record', () => {
    const fields = personalFields(requests, respondent);
    expect(getFilledDataFromProps(fields)).toMatchObject({first_name: 'Dr.', last_name: 'Ann', job_title: 'Baker'});
    const changes = {last_name: 'Lee', birth_date: new Date(1991, 0, 31).getTime(), job_title: ''};
    expect(personalDataToSend(fields, changes)).toEqual({
      last_name: 'Lee',
      birth_date: '1991-01-31 00:00:00',
      job_title: '',
    });
  });

  test('has no first and last name for an organisation', () => {
    const museum = {contact_id: 6, display_name: 'River Museum', contact_type: 'Organization'};
    const fields = personalFields(requests, museum, {first_name: '', last_name: '', email: 'post@museum.example'});
    expect(fields.map(({name}) => name)).toEqual(['email-Primary', 'custom_7']);
  });
});

test.each([
  [{surveys: {gotv_campaign_contacts: '1'}}, true],
  [{profile: {view: '1', create: '1'}}, false],
])("with the permissions %j a survey's respondents are accessible: %p", (permission, isOpen) => {
  expect(QuilleryUtils.isPermission(campaignPermission({permission}), permission)).toBe(isOpen);
});

test('the chart groups the interviewed respondents by result', () => {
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
      {label: 'GOTV (No)', amount: 1, color: '#3467cc'},
      {label: 'Interviewed', amount: 1, color: '#11b556'},
    ],
  });
});

test.each([
  [
    'a sixth contact at one time if five are allowed',
    {atOnce: '5'},
    5,
    '1',
    'You can reserve only 5 contacts at one time',
  ],
  ['a fifth contact at one time if five are allowed', {atOnce: '5'}, 4, '1', undefined],
  ['an eleventh contact if ten are allowed', {total: 10}, 2, '1', /cannot exceed 10$/],
  ['a tenth contact if ten are allowed', {total: 10}, 1, '1', undefined],
  ['a tenth contact for a new interviewer if ten are allowed', {total: 10}, 9, '7', undefined],
  ['an eleventh contact for a new interviewer if ten are allowed', {total: 10}, 10, '7', /cannot exceed 10$/],
  ['any number for an interviewer whose contacts only the site can count', {total: 10}, 50, '2', undefined],
  ['a contact if none are allowed', {atOnce: '0'}, 0, '1', 'You can reserve only 0 contacts at one time'],
  ['any number if there are no limits', {atOnce: '', total: 0}, 50, '1', undefined],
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
