import {DateUtils} from '#/core/utils/DateUtils';
import {getFilledDataFromProps} from '#/ui-kit/poll/answers';
import type {PollAnswer} from '#/ui-kit/poll/types';

import {Actions} from './actions';
import {changeOf, errorOf, isShown, toQuestion} from './fields';
import {INITIAL_STATE, reducer} from './slice';
import type {CustomField, CustomGroup} from './types';

const field = (fields: Partial<CustomField>): CustomField => ({
  id: '7',
  label: 'Field',
  html_type: 'Text',
  data_type: 'String',
  current_value: 'NULL_VALUE',
  ...fields,
});
const option = (value: string, is_active = '1') => ({value, label: `Option ${value}`, is_active});

const required = 'This field is required';
const number = 'This field must be a number (with or without decimal point)';

test.each<[string, Partial<CustomField>, PollAnswer, string | undefined]>([
  ['a required field with only a space', {is_required: '1'}, ' ', required],
  [
    'required checkboxes without a tick',
    {html_type: 'CheckBox', is_required: '1', available_values: [option('1')]},
    [],
    required,
  ],
  [
    'required checkboxes with a tick',
    {html_type: 'CheckBox', is_required: '1', available_values: [option('1')]},
    ['1'],
    undefined,
  ],
  ['a required date that was cleared', {html_type: 'Select Date', data_type: 'Date', is_required: '1'}, 0, required],
  ['a text of 255 characters', {}, 'x'.repeat(255), undefined],
  ['a text that exceeds its limit', {text_length: '3'}, 'four', 'Please enter no more than 3 character(s)'],
  ['a text that exceeds its limit and is no number', {data_type: 'Float', text_length: '3'}, 'four', number],
  ['an amount with a decimal comma', {data_type: 'Money'}, '12,50', expect.stringContaining('Monetary value')],
  ['an unchanged text that exceeds its limit', {text_length: '3', current_value: 'four '}, 'four ', undefined],
  [
    'a required file, which only the web version can add',
    {html_type: 'File', data_type: 'File', is_required: '1'},
    undefined,
    undefined,
  ],
  ['a required field that is read-only', {is_view: '1', is_required: '1'}, '', undefined],
  ['a required choice without options', {html_type: 'Radio', is_required: '1'}, undefined, undefined],
])('the form checks %s', (_, fields, answer, error) => {
  expect(errorOf(toQuestion(field(fields)), answer)).toEqual(error);
});

describe('what a form sends', () => {
  const saved = (fields: Partial<CustomField>, answer?: PollAnswer) => {
    const question = toQuestion(field(fields));
    return changeOf(question, answer ?? getFilledDataFromProps([question])[question.field_id]);
  };
  const date = {html_type: 'Select Date', data_type: 'Date'};
  beforeAll(() => DateUtils.setServerOffset(DateUtils.getDeviceTimezoneOffset() + 9));
  afterAll(() => DateUtils.setServerOffset(undefined));

  test.each<[string, Partial<CustomField>]>([
    ['a text', {current_value: 'here'}],
    ['an empty field', {}],
    ['a date', {...date, current_value: '2020-05-01 00:00:00'}],
    ['a date with a time', {...date, current_value: '2020-05-01 23:30:00', time_format: '2'}],
    ['a formatted text', {html_type: 'RichTextEditor', data_type: 'Memo', current_value: '<p>One</p><p>Two</p>'}],
    ['a disabled option', {html_type: 'Select', current_value: '2', available_values: [option('2', '0')]}],
    ['a deleted option', {html_type: 'Select', current_value: '2', available_values: [option('1')]}],
    [
      'a tick for a deleted option',
      {html_type: 'CheckBox', current_value: ['1', '2'], available_values: [option('1')]},
    ],
    ['a country', {html_type: 'Select Country', data_type: 'Country', current_value: '1020'}],
  ])('has nothing for %s that was not changed', (_, fields) => {
    expect(saved(fields)).toBeUndefined();
  });

  test('has the selected day, whatever the time and the time zone, or an empty text if it was cleared', () => {
    expect(saved(date, new Date(2024, 0, 5, 23, 15).getTime())).toBe('2024-01-05 00:00:00');
    expect(saved({...date, current_value: '2020-05-01 00:00:00'}, 0)).toBe('');
  });
});

test.each<[string, CustomField['current_value']]>([
  ['one answer', '2'],
  ['several answers', ['2']],
])('a dropdown for %s offers disabled options only if they are chosen', (_, current_value) => {
  const available_values = [option('1'), option('2', '0'), option('3', '0')];
  const {options} = toQuestion(field({html_type: 'Select', current_value, available_values}));
  expect(options).toEqual([option('1'), option('2', '0')]);
});

test('groups are sorted by weight, then by age, and unsupported ones are hidden', () => {
  const group = (id: string, weight: string, fields: Partial<CustomGroup> = {}): CustomGroup => ({
    ...{id, weight, title: id, style: 'Inline', is_multiple: '0', custom_fields: [field({})]},
    ...fields,
  });
  const groups = [group('12', '10'), group('7', '10'), group('3', '9', {is_multiple: '1'}), group('4', '2')];
  const state = reducer(INITIAL_STATE, Actions.fetchCustomFieldsSuccess(groups, 5, 'Activity'));
  const {ids, customGroupsById} = state.customFieldsByActivityId[5];
  expect(ids).toEqual(['4', '3', '7', '12']);
  expect(ids.filter((id) => isShown(customGroupsById[id]))).toEqual(['4', '7', '12']);
  expect(state.customFieldsByContactId).toEqual({});
});
