import {toHtml, toPlainText} from '#/core/utils/htmlText';
import {isSet, sameId} from '#/core/utils/values';
import {answerToSend, getFilledDataFromProps, isCalendarDay, isDateKind, isTextKind} from '#/ui-kit/poll/answers';
import type {PollAnswer, PollQuestion} from '#/ui-kit/poll/types';
import {validateQuestionInput} from '#/ui-kit/poll/validateQuestionInput';

import type {CustomField, CustomGroup} from './types';

/** What only the web version can change. */
const UNSUPPORTED = ['StateProvince', 'Country', 'File', 'ContactReference'];
export const isSupported = ({data_type = ''}: Pick<PollQuestion, 'data_type'>) => !UNSUPPORTED.includes(data_type);

export const isShown = ({style, is_multiple, custom_fields = []}: CustomGroup) =>
  ['Inline', 'Tab'].includes(style) && !isSet(is_multiple) && custom_fields.some(isSupported);

const given = (value: CustomField['current_value']) => (value === 'NULL_VALUE' ? undefined : value);

const isFormatted = ({html_type}: Pick<PollQuestion, 'html_type'>) => html_type === 'RichTextEditor';

/** `isReadOnly`: shown, but changed elsewhere. */
export type FieldQuestion = PollQuestion & {isReadOnly: boolean};

/** A field as a question to the user, with what is stored as its answer. */
export const toQuestion = (field: CustomField): FieldQuestion => {
  const value = given(field.current_value);
  const options = Object.values(field.available_values ?? []);
  // An option that is no longer in use is offered only where it is the stored one.
  const isOffered = (option: (typeof options)[number]) =>
    typeof option !== 'object' || isSet(option.is_active) || sameId(option.value, value);
  return {
    field_id: String(field.id),
    name: `custom_${field.id}`,
    isReadOnly: isSet(field.is_view),
    title: field.label,
    html_type: field.html_type,
    data_type: field.data_type,
    is_required: field.is_required,
    options: field.html_type === 'Select' ? options.filter(isOffered) : options,
    // A field that was emptied stays so.
    default_value: value === undefined ? field.default_value : undefined,
    value: isFormatted(field) && typeof value === 'string' ? toPlainText(value) : value,
    attributes: {maxlength: field.text_length},
    date_format: field.date_format,
    time_format: field.time_format,
    start_date_years: field.start_date_years,
    end_date_years: field.end_date_years,
    default_currency_symbol: field.default_currency_symbol || field.default_currency,
  };
};

/** Without any choice there is nothing to ask, unless the answer is missed: then the user should know which it is. */
export const isAsked = ({html_type, options, is_required}: PollQuestion) =>
  !['Radio', 'CheckBox', 'Multi-Select'].includes(html_type ?? '') || Boolean(options?.length) || isSet(is_required);

/** Whether the form has a way to answer it. */
const isEditable = (question: FieldQuestion) =>
  !question.isReadOnly &&
  isSupported(question) &&
  (isTextKind(question.html_type) || isDateKind(question.html_type) || Boolean(question.options?.length));

/** Only for comparing: no answer, no date and no tick are the same. */
const asText = (answer: PollAnswer) => String(answer || '').trim();

/** Compared with what the form makes of the stored value: an option that is gone can't be shown, and has to stay all the same. */
const isChanged = (question: FieldQuestion, answer: PollAnswer) => {
  const stored = getFilledDataFromProps([{...question, default_value: undefined}])[question.field_id];
  return isEditable(question) && asText(answer) !== asText(stored);
};

/** What keeps the site from taking an answer; nothing when it will. What stands there already and stays is no fault of the user's. */
export const faultOf = (question: FieldQuestion, answer: PollAnswer): string | undefined => {
  if (!isEditable(question) || (asText(answer) && !isChanged(question, answer))) return undefined;
  const missing = 'customFields.customeFieldsForm.validation.requiredField';
  // The format matters more than the length, which comes before it.
  return validateQuestionInput(answer ?? null, question, missing).at(-1);
};

/** The answer as the site stores it, or undefined when that is what it has already. What `isMeant` is sent all the same. */
export const changeOf = (
  question: FieldQuestion,
  answer: PollAnswer,
  isMeant = false,
): string | string[] | undefined => {
  if (!isMeant && !isChanged(question, answer)) return undefined;
  const sent = answerToSend(question, typeof answer === 'string' ? answer.trim() : answer) ?? '';
  if (isFormatted(question)) return toHtml(String(sent));
  // The time at which the day was picked is none of its value: who looks for the day should find it.
  if (sent && isDateKind(question.html_type) && isCalendarDay(question)) return `${String(sent).slice(0, 10)} 00:00:00`;
  return sent as string | string[];
};
