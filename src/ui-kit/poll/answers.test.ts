import {setupConfig} from '#/core/config/setupConfig';
import {DateUtils} from '#/core/utils/DateUtils';

import {
  getActiveSelectedValues,
  getFilledDataFromProps,
  getLabelOfSelectedOption,
  normalizeValue,
  prepareDataForSubmit,
} from './answers';
import {questionsIn} from './questions';
import type {PollAnswer, PollQuestion} from './types';
import {validateQuestionInput} from './validateQuestionInput';

const question = (fields: Partial<PollQuestion>): PollQuestion => ({field_id: '1', name: 'custom_1', ...fields});
const options = ['a', 'b', 'c'].map((value) => ({id: value, value, label: `Option ${value}`, is_active: '1'}));

const REQUIRED = 'Please fill in the required fields';
const WHOLE = 'This field must be an integer (whole number)';
const NUMBER = 'This field must be a number (with or without decimal point)';
const MONEY = 'Monetary value must be in proper format. (decimal point/comma/space is allowed)';
const URL = 'Please enter a valid URL';
const tooLong = (limit: number) => `Please enter no more than ${limit} character(s)`;

beforeAll(() => setupConfig({modules: {}}));

describe('validateQuestionInput', () => {
  const required = {is_required: '1'};
  test.each<[string, Partial<PollQuestion>, PollAnswer | null, string[]]>([
    ['only spaces for a required number', {data_type: 'Int', ...required}, '  ', [REQUIRED]],
    ['no tick for required checkboxes', {data_type: 'String', html_type: 'CheckBox', ...required}, [], [REQUIRED]],
    ['no date in a required field', {data_type: 'Date', html_type: 'Select Date', ...required}, 0, [REQUIRED]],
    ['a date in a required field', {data_type: 'Date', html_type: 'Select Date', ...required}, 1_700_000_000_000, []],
    ['an empty field that is not required', {html_type: 'Link', data_type: 'Link'}, null, []],
    ...['0', '7', '-12', ' 5 '].map((answer) => [`a whole number: ${answer}`, {data_type: 'Int'}, answer, []] as any),
    ...['007', '+5', '1.0', '-0'].map(
      (answer) => [`not a whole number: ${answer}`, {data_type: 'Int'}, answer, [WHOLE]] as any,
    ),
    ...['-1.25', '3'].map((answer) => [`a number: ${answer}`, {data_type: 'Float'}, answer, []] as any),
    ...['1.', '.5', '1,5'].map((answer) => [`not a number: ${answer}`, {data_type: 'Float'}, answer, [NUMBER]] as any),
    ...['1,50', '1 000'].map((answer) => [`not an amount: ${answer}`, {data_type: 'Money'}, answer, [MONEY]] as any),
    ['a text that exceeds the default limit', {}, 'x'.repeat(256), [tooLong(255)]],
    ['a text at its own limit', {attributes: {maxlength: '10'}}, 'x'.repeat(10), []],
    ['a text that exceeds its own limit', {attributes: {maxlength: '10'}}, 'x'.repeat(11), [tooLong(10)]],
    ['a text whose limit is "0", which means none', {attributes: {maxlength: '0'}}, 'x', []],
    ['a long text instead of an amount', {data_type: 'Money'}, 'x'.repeat(300), [tooLong(255), MONEY]],
    ['a web address', {data_type: 'Link', html_type: 'Link'}, 'https://river.community/a?b=c', []],
    ['a web address with another scheme', {data_type: 'Link', html_type: 'Link'}, 'ftp://river.example', [URL]],
    ['a web address without a domain', {data_type: 'Link', html_type: 'Link'}, 'http://localhost', [URL]],
  ])('%s', (_, fields, answer, messages) => {
    expect(validateQuestionInput(answer, question({html_type: 'Text', ...fields}))).toEqual(messages);
  });
});

test.each<[PollAnswer, PollAnswer, PollAnswer]>([
  [['a', 'b'], 'a', ['b']],
  [['a', 'b'], 'c', ['a', 'b', 'c']],
  [
    ['a', 'b'],
    ['c', 'd'],
    ['a', 'b', 'c', 'd'],
  ],
  [undefined, 'a', ['a']],
])('checkboxes %j and a press on %j give %j', (current, touched, expected) => {
  expect(normalizeValue(current, touched, 'CheckBox')).toEqual(expected);
  expect(normalizeValue(current, touched, 'Radio')).toEqual(touched);
});

test.each<[string, unknown, PollAnswer]>([
  ['Select', 'b', 'b'],
  ['Select', 'gone', ''],
  ['Select', undefined, ''],
  ['CheckBox', ['c', 'a', 'gone'], ['a', 'c']],
  ['CheckBox', {1: 'b'}, ['b']],
  ['CheckBox', 'b', ['b']],
  ['Text', 'anything', 'anything'],
  ['Text', false, ''],
  ['Select Date', '', 0],
])('a %s with the value %j has %j selected', (html_type, value, expected) => {
  expect(getActiveSelectedValues(options, value, html_type)).toEqual(expected);
});

test('plain options are compared directly, and a label is found among records', () => {
  const answers = ['0', 0, false, true].map((value) => getActiveSelectedValues(['1', '0'], value, 'Radio'));
  expect(answers).toEqual(['0', '0', '0', '1']);
  expect(getLabelOfSelectedOption(options, 'b')).toBe('Option b');
  expect(getLabelOfSelectedOption(options, 'gone')).toBe('');
});

test('starts with the stored answers, or else with presets, which a completed poll never shows', () => {
  const poll = [
    question({field_id: 'stored', html_type: 'Radio', options, value: 'c', default_value: 'a'}),
    question({field_id: 'preset', html_type: 'Radio', options, default_value: 'a'}),
    question({field_id: 'amount', html_type: 'Text', data_type: 'money', value: '12.50'}),
    question({field_id: 'none', html_type: 'Text', data_type: 'Money', value: false}),
    question({field_id: 'optionless', html_type: 'Select', value: 'a'}),
  ];
  expect(getFilledDataFromProps(poll)).toEqual({stored: 'c', preset: 'a', amount: '12.50', none: ''});
  expect(getFilledDataFromProps(poll, true)).toEqual({stored: 'c', preset: '', amount: '12.50', none: ''});
});

test.each([
  ['the answer No', true, '0'],
  ['a question that nobody has answered yet', false, undefined],
])('a site may send false for %s', (_, isCompleted, answer) => {
  const yesOrNo = question({html_type: 'Radio', data_type: 'Boolean', options: ['1', '0'], value: false});
  const poll = questionsIn([yesOrNo], isCompleted);
  expect(getFilledDataFromProps(poll, isCompleted)).toEqual({1: answer});
});

describe('a submission', () => {
  const poll = [
    question({field_id: '1', name: 'first_name', html_type: 'Text'}),
    question({field_id: '2', name: 'custom_2', html_type: 'Text'}),
    question({field_id: '3', name: 'custom_3', html_type: 'Select Date'}),
  ];

  test('uses the names of fields, prefers the personal data to answers, and has no id for a visitor', () => {
    const answers = {1: 'Ann', 3: 0};
    expect(prepareDataForSubmit({poll, answers, pollId: '7', profileData: {first_name: 'Anna'}})).toEqual({
      survey_id: '7',
      contact_id: null,
      values: {first_name: 'Anna', custom_3: ''},
    });
  });

  test('has a formatted text as HTML, and an unchanged one with its formatting', () => {
    const formatted = question({html_type: 'RichTextEditor', value: '<p>More <b>buses</b></p>'});
    const answers = getFilledDataFromProps([formatted]);
    expect(answers).toEqual({1: 'More buses'});
    const send = (all: typeof answers) => prepareDataForSubmit({poll: [formatted], answers: all, pollId: 1}).values;
    expect(send(answers)).toEqual({custom_1: formatted.value});
    expect(send({1: 'Trams\n& buses'})).toEqual({custom_1: 'Trams<br />\n&amp; buses'});
  });

  test('of a survey has a note and a result', () => {
    const resultStatuses = [{value: '1', name: 'supports', label: 'Supports'}];
    const complete = (resultValue: string) =>
      prepareDataForSubmit({
        poll,
        answers: {},
        pollId: 7,
        contactId: '5',
        survey: {note: '', resultValue, resultStatuses},
      });
    expect(complete('1')).toEqual({survey_id: 7, contact_id: 5, values: {}, note: '', result: 'supports'});
    expect(complete('').result).toBe('');
  });

  describe('for a site in a distant time zone', () => {
    const farOffset = DateUtils.getDeviceTimezoneOffset() + 9;
    beforeAll(() => DateUtils.setServerOffset(farOffset));
    afterAll(() => DateUtils.setServerOffset(undefined));
    const send = (fields: Partial<PollQuestion>, change?: number) => {
      const date = question({html_type: 'Select Date', ...fields});
      const answers = getFilledDataFromProps([date]);
      if (change) answers[date.field_id] = change;
      return prepareDataForSubmit({poll: [date], answers, pollId: 1}).values.custom_1;
    };

    test('an unchanged date is sent back as it came', () => {
      expect(send({value: '2024-03-05'})).toBe('2024-03-05');
      expect(send({value: '2024-03-05 23:30:00', time_format: '2'})).toBe('2024-03-05 23:30:00');
    });

    test('a date without a time stays the same day, one with a time the same instant', () => {
      const evening = new Date(2024, 0, 5, 20, 15).getTime();
      expect(send({value: '2023-03-05'}, evening)).toBe('2024-01-05 00:00:00');
      expect(send({time_format: '2'}, evening)).toBe('2024-01-06 05:15:00');
      expect(send({default_value: '2024-07-01 00:00:00'})).toBe('2024-07-01 00:00:00');
    });

    test("a time in the other half of the year isn't shifted by summer time", () => {
      jest.useFakeTimers({now: Date.UTC(2024, 0, 15)});
      jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
        return this.getUTCMonth() === 6 ? -60 : 0;
      });
      DateUtils.setServerOffset(0);
      const tenInJuly = Date.UTC(2024, 6, 1, 9);
      expect(send({time_format: '2'}, tenInJuly)).toBe('2024-07-01 10:00:00');
      const stored = question({html_type: 'Select Date', time_format: '2', value: '2024-07-01 10:00:00'});
      expect(getFilledDataFromProps([stored])).toEqual({1: tenInJuly});
      jest.restoreAllMocks();
      jest.useRealTimers();
    });
  });
});
