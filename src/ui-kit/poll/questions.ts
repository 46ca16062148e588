import {normalizeRecord, recordsIn} from '#/core/api/siteRows';
import {DateUtils} from '#/core/utils/DateUtils';
import {isSet} from '#/core/utils/values';

import type {PollQuestion} from './types';

// Used by workers, and so part of the browser app's start file. The conversion of HTML, which is large, is needed only
// by `answers.ts`.

/** The site stores such a text as HTML. */
export const FORMATTED_KIND = 'RichTextEditor';
const TEXT_KINDS = ['Text', 'TextArea', FORMATTED_KIND, 'Link'];
const ONE_OF_MANY_KINDS = ['Select', 'Autocomplete-Select', 'Radio'];
const SEVERAL_OF_MANY_KINDS = ['Multi-Select', 'CheckBox'];
const DATE_KIND = 'Select Date';

const among =
  (kinds: string[]) =>
  (html_type = '') =>
    kinds.includes(html_type);
export const isTextKind = among(TEXT_KINDS);
export const isOneOfMany = among(ONE_OF_MANY_KINDS);
export const isSeveralOfMany = among(SEVERAL_OF_MANY_KINDS);
export const isDateKind = among([DATE_KIND]);

export const isMoney = ({data_type}: PollQuestion) => data_type?.toLowerCase() === 'money';

/** Whether it is a yes-or-no question, whose options are plain values without labels. */
export const isYesOrNo = ({html_type, data_type}: PollQuestion) => html_type === 'Radio' && data_type === 'Boolean';

/** Whether a date has no time. It is then the same calendar day everywhere, regardless of time zones. */
export const isCalendarDay = ({time_format}: PollQuestion) => !isSet(time_format);

/**
 * Returns the questions among the fields of a profile, in their order. Sites may send false for a missing value. In a
 * completed poll (`isCompleted`), it is the answer No to a yes-or-no question.
 */
export const questionsIn = (fields: unknown, isCompleted = false): PollQuestion[] =>
  recordsIn(fields).map((field) => {
    const isNo = isCompleted && field.data_type === 'Boolean' && field.value === false;
    return normalizeRecord(isNo ? {...field, value: '0'} : field) as PollQuestion;
  });

/** Used instead of 0 for the first moment of 1970, as 0 means "no date". */
export const FIRST_INSTANT = 1;

/** Dates are converted as in all other forms: 10:00 in July, entered in January, stays 10:00. */
export const readDate = (value: unknown, isDay: boolean): number => {
  if (typeof value !== 'string') return Number(value) || 0;
  const text = isDay ? value.slice(0, 10) : value;
  const time = DateUtils.createMomentTimeByServerOffset(text, DateUtils.getServerOffset()).valueOf();
  return time || (value.startsWith('1970-01-01') ? FIRST_INSTANT : 0);
};
