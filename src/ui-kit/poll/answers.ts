import {DateUtils} from '#/core/utils/DateUtils';
import {toHtml, toPlainText} from '#/core/utils/htmlText';
import {isRecord, sameId, type Id} from '#/core/utils/values';

import {
  FORMATTED_KIND,
  isCalendarDay,
  isDateKind,
  isMoney,
  isOneOfMany,
  isSeveralOfMany,
  isTextKind,
  readDate,
} from './questions';
import type {PollAnswer, PollAnswers, PollOption, PollQuestion, PollSubmission, SurveyResultStatus} from './types';

/** The site may send a list as a record. */
const listOf = (value: unknown): unknown[] => (isRecord(value) || Array.isArray(value) ? Object.values(value) : []);

export const isUnanswered = (value: unknown) =>
  value === undefined || value === null || value === '' || (typeof value === 'object' && !listOf(value).length);

/** Returns the options of a question that has records for them. */
export const optionsOf = ({options}: PollQuestion) => listOf(options).filter(isRecord) as PollOption[];

/** Whether the app has a control for a question. It has none for unknown kinds and for choices without options. */
export const canBeAnswered = ({html_type, options}: PollQuestion) =>
  isTextKind(html_type) ||
  isDateKind(html_type) ||
  ((isOneOfMany(html_type) || isSeveralOfMany(html_type)) && !isUnanswered(options));

/** Returns an option's value. An option is either the plain value or a record with it. */
export const valueOf = (option: unknown) => (isRecord(option) ? option.value : option) as Id;

export const getLabelOfSelectedOption = (options: PollQuestion['options'], value: unknown): string =>
  (listOf(options) as PollOption[]).find((option) => sameId(option.value, value))?.label ?? '';

/** Converts a stored or default value from the site into an answer to a question of this kind. */
export const getActiveSelectedValues = (
  options: PollQuestion['options'],
  value: unknown,
  html_type?: string,
  isDay = false,
): PollAnswer => {
  if (html_type === FORMATTED_KIND && typeof value === 'string') return toPlainText(value);
  // Sites may send false for no text.
  if (isTextKind(html_type)) return value === false ? '' : (value as PollAnswer);
  if (isDateKind(html_type)) return readDate(value, isDay);
  // Sites may send true and false for yes-or-no questions, whose options are "1" and "0".
  const given = typeof value === 'object' ? listOf(value) : [typeof value === 'boolean' ? Number(value) : value];
  const chosen = listOf(options)
    .map(valueOf)
    .filter((option) => given.some((one) => sameId(one, option)));
  return isSeveralOfMany(html_type) ? (chosen as string[]) : (chosen[0] ?? '');
};

export const readAnswer = (question: PollQuestion, value: unknown): PollAnswer =>
  getActiveSelectedValues(question.options, value, question.html_type, isCalendarDay(question));

/** Returns the initial answers of a poll. For a completed one, these are the given answers, never default values. */
export const getFilledDataFromProps = (poll: PollQuestion[], completed = false): PollAnswers => {
  const answers: PollAnswers = {};
  for (const question of poll) {
    const {field_id, html_type, value, default_value} = question;
    if (isUnanswered(value)) {
      const isPreset = !completed && !isUnanswered(default_value);
      answers[field_id] = isPreset ? readAnswer(question, default_value) : completed ? '' : default_value;
    } else if (isMoney(question) && value !== false) {
      answers[field_id] = value as PollAnswer;
    } else if (!(isOneOfMany(html_type) || isSeveralOfMany(html_type)) || listOf(question.options).length) {
      answers[field_id] = readAnswer(question, value);
    }
  }
  return answers;
};

/** Returns the answer after the user has entered or pressed `value`, which toggles one of several choices. */
export const normalizeValue = (current: PollAnswer, value: PollAnswer, html_type?: string): PollAnswer => {
  if (!isSeveralOfMany(html_type)) return value;
  const values = listOf(current) as string[];
  if (Array.isArray(value)) return [...values, ...value];
  const position = values.findIndex((one) => sameId(one, value));
  return position < 0 ? [...values, value as string] : values.filter((_, i) => i !== position);
};

/** Returns an answer in the format that the site expects. */
export const answerToSend = (question: PollQuestion, answer: PollAnswer): unknown => {
  const {html_type, value} = question;
  const isFormatted = html_type === FORMATTED_KIND;
  if (!isFormatted && !isDateKind(html_type)) return answer;
  if (!answer) return '';
  // An unchanged answer is sent back as it was received.
  if (!isUnanswered(value) && answer === readAnswer(question, value)) return value;
  if (isFormatted) return toHtml(String(answer));
  if (typeof answer === 'string') return answer; // A date as text is already in the site's format.
  const time = Number(answer);
  return isCalendarDay(question)
    ? `${DateUtils.formatDate(time, 'YYYY-MM-DD')} 00:00:00`
    : DateUtils.formatDateToServer(time, DateUtils.getServerOffset());
};

type Completion = {
  poll: PollQuestion[];
  answers: PollAnswers;
  pollId: Id;
  contactId?: Id | null;
  /** Personal data by field name. It takes precedence over an answer with the same name. */
  profileData?: Record<string, unknown>;
  /** Surveys only. */
  survey?: {note: string; resultValue: Id; resultStatuses: SurveyResultStatus[]};
};

export const prepareDataForSubmit = ({
  poll,
  answers,
  pollId,
  contactId,
  profileData,
  survey,
}: Completion): PollSubmission => {
  const answered = poll.filter(({field_id}) => field_id in answers);
  const values = answered.map((question) => [question.name, answerToSend(question, answers[question.field_id])]);
  return {
    survey_id: pollId,
    contact_id: contactId ? Number(contactId) : null,
    values: {...Object.fromEntries(values), ...profileData},
    ...(survey && {
      note: survey.note,
      result: survey.resultStatuses.find(({value}) => sameId(value, survey.resultValue))?.name ?? '',
    }),
  };
};
