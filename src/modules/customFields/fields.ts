import {isSet, sameId} from '#/core/utils/values';
import {answerToSend, canBeAnswered, getFilledDataFromProps} from '#/ui-kit/poll/answers';
import {isCalendarDay, isDateKind} from '#/ui-kit/poll/questions';
import type {PollAnswer, PollQuestion} from '#/ui-kit/poll/types';
import {validateQuestionInput} from '#/ui-kit/poll/validateQuestionInput';

import type {CustomField, CustomGroup} from './types';

/** Data types that can only be changed on the website. */
const UNSUPPORTED = ['StateProvince', 'Country', 'File', 'ContactReference'];
export const isSupported = ({data_type = ''}: Pick<PollQuestion, 'data_type'>) => !UNSUPPORTED.includes(data_type);

export const isShown = ({style, is_multiple, custom_fields = []}: CustomGroup) =>
  ['Inline', 'Tab'].includes(style) && !isSet(is_multiple) && custom_fields.some(isSupported);

const given = (value: CustomField['current_value']) => (value === 'NULL_VALUE' ? undefined : value);

/** A dropdown with several answers gets checkboxes, as choosing one in a dropdown would remove the others. */
const controlOf = ({html_type}: CustomField, value: CustomField['current_value']) =>
  html_type === 'Select' && Array.isArray(value) && value.length ? 'Multi-Select' : html_type;

/** `isReadOnly`: shown, but can't be changed in the app. */
export type FieldQuestion = PollQuestion & {isReadOnly: boolean};

/** Converts a field to a question, with the stored value as its answer. */
export const toQuestion = (field: CustomField): FieldQuestion => {
  const value = given(field.current_value);
  const options = Object.values(field.available_values ?? []);
  const chosen = [value].flat();
  const isReadOnly = isSet(field.is_view);
  // Dropdowns only offer disabled options that are already chosen.
  const isOffered = (option: (typeof options)[number]) =>
    typeof option !== 'object' || isSet(option.is_active) || chosen.some((one) => sameId(option.value, one));
  return {
    field_id: String(field.id),
    name: `custom_${field.id}`,
    isReadOnly,
    title: field.label,
    html_type: controlOf(field, value),
    data_type: field.data_type,
    is_required: field.is_required,
    options: field.html_type === 'Select' ? options.filter(isOffered) : options,
    // No default for a field that was emptied: its stored value is an empty text. Nor for one that is never sent.
    default_value: value === undefined && !isReadOnly ? field.default_value : undefined,
    value,
    attributes: {maxlength: field.text_length},
    date_format: field.date_format,
    time_format: field.time_format,
    start_date_years: field.start_date_years,
    end_date_years: field.end_date_years,
    default_currency_symbol: field.default_currency_symbol || field.default_currency,
  };
};

/** Whether the form shows a question. Choices without options are only shown if required, to say what is missing. */
export const isQuestionShown = ({html_type, options, is_required}: PollQuestion) =>
  !['Radio', 'CheckBox', 'Multi-Select'].includes(html_type ?? '') || Boolean(options?.length) || isSet(is_required);

const isEditable = (question: FieldQuestion) =>
  !question.isReadOnly && isSupported(question) && canBeAnswered(question);

/** For comparing answers: no text, no date and no ticked boxes are the same. */
const asText = (answer: PollAnswer) => String(answer || '').trim();

/** Compares with the stored value as the form shows it, since options that no longer exist must be kept. */
const isChanged = (question: FieldQuestion, answer: PollAnswer) => {
  const stored = getFilledDataFromProps([{...question, default_value: undefined}])[question.field_id];
  return isEditable(question) && asText(answer) !== asText(stored);
};

/** Returns why the site won't accept an answer, if it won't. Stored values that weren't changed are fine. */
export const errorOf = (question: FieldQuestion, answer: PollAnswer): string | undefined => {
  if (!isEditable(question) || (asText(answer) && !isChanged(question, answer))) return undefined;
  const missing = 'customFields.customeFieldsForm.validation.requiredField';
  // The last message: a wrong format matters more than the length, which is reported before it.
  return validateQuestionInput(answer ?? null, question, missing).at(-1);
};

/** Returns an answer as the site stores it; undefined if it is unchanged, unless the user has edited it (`isEdited`). */
export const changeOf = (
  question: FieldQuestion,
  answer: PollAnswer,
  isEdited = false,
): string | string[] | undefined => {
  if (!isEdited && !isChanged(question, answer)) return undefined;
  const sent = answerToSend(question, typeof answer === 'string' ? answer.trim() : answer) ?? '';
  // Drops the time at which the day was picked, so that a search for the day finds it.
  if (sent && isDateKind(question.html_type) && isCalendarDay(question)) return `${String(sent).slice(0, 10)} 00:00:00`;
  return sent as string | string[];
};
