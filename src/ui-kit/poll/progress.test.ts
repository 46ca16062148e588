import {setupConfig} from '#/core/config/setupConfig';

import {checkAll, goBack, goForward, goTo, goToSummary, startProgress, withAnswer} from './progress';
import type {PollQuestion} from './types';

beforeAll(() => setupConfig({modules: {}}));

const REQUIRED = ['Please fill in the required fields'];
const text = (field_id: string, fields: Partial<PollQuestion> = {}): PollQuestion => ({
  field_id,
  name: `custom_${field_id}`,
  html_type: 'Text',
  ...fields,
});
const name = text('name', {is_required: '1'});
const age = text('age', {data_type: 'Int'});
const town = text('town', {is_required: '1', default_value: 'Leeds'});
const poll = [name, age, town];

test('leads from question to question and past the last one to the summary', () => {
  let progress = withAnswer(startProgress(poll), name, 'Ann');
  for (const number of [2, 3]) {
    progress = goForward(progress, poll);
    expect(progress).toMatchObject({number, isSummary: false});
  }
  progress = goForward(progress, poll);
  expect(progress).toMatchObject({isSummary: true, answers: {name: 'Ann', age: '', town: 'Leeds'}, errors: {}});
});

test('keeps a refused answer on its page until it is changed', () => {
  const refused = goForward(startProgress(poll), poll);
  expect(refused).toMatchObject({number: 1, isRefused: true, errors: {name: REQUIRED}});
  expect(withAnswer(refused, name, 'A')).toMatchObject({isRefused: false, errors: {}});
});

test.each([
  ['of an unknown kind', {html_type: 'File'}],
  ['that has no options', {html_type: 'Select', options: []}],
])('passes a required question %s', (_, fields) => {
  const unanswerable = [text('1', {is_required: '1', ...fields})];
  expect(goForward(startProgress(unanswerable), unanswerable)).toMatchObject({isSummary: true, errors: {}});
});

test('goes back from a wrong answer, whose error the summary then shows', () => {
  const progress = goBack(withAnswer(goTo(startProgress(poll), poll, 2), age, 'old'), poll);
  expect(progress).toMatchObject({number: 1, answers: {age: 'old'}, errors: {age: [expect.any(String)]}});
});

test('checks skipped questions at the end, and changes made from the summary at once', () => {
  const typed = goToSummary(withAnswer(goTo(startProgress(poll), poll, 2), age, '41'));
  expect(typed.answers.age).toBe('41');
  const whole = checkAll(typed, poll);
  expect(whole.errors).toEqual({name: REQUIRED});

  const changing = {...goTo(whole, poll, 1), isChanging: true};
  const changed = withAnswer(changing, name, 'Ann');
  expect(changed.errors).toEqual({});
  expect(withAnswer(changed, name, ' ').errors).toEqual({name: REQUIRED});
});

test('restores a preset when its answer is empty, unless there was an error', () => {
  const emptied = withAnswer(goTo(startProgress(poll), poll, 3), town, '');
  expect(goTo(goTo(emptied, poll, 1), poll, 3).answers.town).toBe('Leeds');
  expect(goTo(goBack(emptied, poll), poll, 3).answers.town).toBe('');
});
