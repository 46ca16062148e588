/*
 * Checks how personal data is cleaned, validated and turned into the values that go with a
 * signature. A sample person is varied field by field, and `ask` builds the petition's request for
 * a single field, so that each case exercises one rule.
 */
import {setupConfig} from '#/core/config/setupConfig';

import {askedFields, cleanProfile, findProblems, profileToSend, type ProfileInput} from './profileInput';

beforeAll(() => setupConfig({modules: {}}));

/**
 * The fields left empty here let the `birth_date` and `gender_id` cases fail without any input of
 * their own.
 */
const ann: ProfileInput = {
  first_name: 'Ann',
  last_name: 'Lee',
  email: 'ann@river.example',
  birth_date: '',
  current_employer: '',
  job_title: '',
  gender: '',
};
/**
 * Each field is asked for as required. Without a limit the spread adds nothing, so the question
 * has no `attributes`.
 */
const ask = (name: string, maxlength?: string) =>
  askedFields([{field_id: name, name, is_required: '1', ...(maxlength && {attributes: {maxlength}})}]);

const REQUIRED = 'This field is required';

// "Maximiliane" has 11 letters, one above the limit of 10. Blanks inside an email are removed
// before the check, so the third case passes. `custom_7` is required but not supported by the
// form, so it is dropped and causes no problem.
test.each<[string, Partial<ProfileInput>, string | undefined]>([
  ['first_name', {first_name: '  '}, REQUIRED],
  ['first_name', {first_name: 'Maximiliane'}, 'Please enter no more than 10 character(s)'],
  ['email-1', {email: ' ann @river.example '}, undefined],
  ['email-Primary', {email: 'ann@river'}, 'This e-mail address is not valid'],
  ['job_title', {job_title: 'Deputy head'}, undefined],
  ['job_title', {job_title: 'Teacher, 2nd'}, 'Job title not valid'],
  ['birth_date', {}, REQUIRED],
  ['current_employer', {current_employer: 'River Transport Authority'}, undefined],
  ['gender_id', {}, REQUIRED],
  ['custom_7', {}, undefined],
])('%s with %j', (name, input, problem) => {
  const maxlength = name === 'first_name' ? '10' : undefined;
  expect(Object.values(findProblems(cleanProfile({...ann, ...input}), ask(name, maxlength)))).toEqual(
    problem ? [problem] : [],
  );
});

test('accepts what the site already has', () => {
  // The dots would be refused in a newly typed job title. They pass only while the value equals
  // the known one, as the second expectation shows.
  const doctor = {...ann, job_title: 'Dr. rer. nat.'};
  expect(findProblems(doctor, ask('job_title'), doctor)).toEqual({});
  expect(findProblems(doctor, ask('job_title'), ann)).toEqual({job_title: 'Job title not valid'});
});

test('sends the requested fields, without those that are not loaded yet', () => {
  // `custom_7` disappears, and `email-1` is sent under the name `email-Primary`.
  const requests = ['first_name', 'email-1', 'birth_date', 'job_title', 'custom_7'].flatMap((name) => ask(name));
  const input = {...ann, birth_date: '1990-05-17'};
  expect(profileToSend(input, requests)).toEqual({
    first_name: 'Ann',
    'email-Primary': 'ann@river.example',
    birth_date: '1990-05-17 00:00:00',
    job_title: '',
  });
  expect(profileToSend(input, requests, false)).not.toHaveProperty('job_title');
});
