import {t, type MessageKey} from '#/core/i18n/t';
import {isWebAddress} from '#/core/utils/isWebAddress';
import {isSet} from '#/core/utils/values';

import {canBeAnswered} from './answers';
import {isTextKind} from './questions';
import type {PollAnswer, PollAnswers, PollQuestion} from './types';

const DEFAULT_MAX_LENGTH = 255;

const isAmount = (text: string) => /^-?\d+(\.\d+)?$/.test(text);
const isWholeNumber = (text: string) => /^(-?[1-9]\d*|0)$/.test(text);

type Format = {fits: (answer: string) => boolean; message: MessageKey; isFor: (html_type?: string) => boolean};

const FORMATS: Record<string, Format | undefined> = {
  Money: {
    fits: isAmount,
    message: 'customFields.customeFieldsForm.validation.errorTypeMoney',
    isFor: (html_type) => isTextKind(html_type) || html_type === 'Radio',
  },
  Float: {
    fits: isAmount,
    message: 'customFields.customeFieldsForm.validation.errorTypeNumeric',
    isFor: isTextKind,
  },
  Int: {
    fits: isWholeNumber,
    message: 'customFields.customeFieldsForm.validation.errorTypeNumericInt',
    isFor: isTextKind,
  },
  Link: {
    fits: isWebAddress,
    message: 'customFields.customeFieldsForm.validation.errorTypeLink',
    isFor: (html_type) => html_type === 'Link',
  },
};

/** Returns an answer's errors in the user's language, none if it is valid. `missing`: the error for no answer. */
export const validateQuestionInput = (
  given: PollAnswer | null,
  question: PollQuestion,
  missing: MessageKey = 'customFields.customeFieldsForm.validation.fillRequired',
): string[] => {
  const {data_type = '', html_type, is_required, attributes} = question;
  const isDate = data_type === 'Date' || data_type === 'Timestamp';
  const answer = typeof given === 'string' && !isDate ? given.trim() : (given ?? '');
  const length = typeof answer === 'number' ? 0 : answer.length;
  const isMissing = typeof answer === 'number' ? isDate && !answer : !length;

  const messages: string[] = [];
  if (isMissing && isSet(is_required)) messages.push(t(missing));

  const limit = Number(attributes?.maxlength) || DEFAULT_MAX_LENGTH;
  if (length > limit) messages.push(t('customFields.customeFieldsForm.validation.maxLengthLimit', {value: limit}));

  const format = FORMATS[data_type];
  if (!isMissing && format?.isFor(html_type) && !format.fits(String(answer))) messages.push(t(format.message));
  return messages;
};

/**
 * Returns the errors of a form's answers, by the questions' `field_id`. Valid answers aren't included, nor are questions
 * without a control, which would keep the user from ever sending the form.
 */
export const findProblems = (questions: PollQuestion[], answers: PollAnswers): Record<string, string[]> => {
  const checked = questions.filter(canBeAnswered).map((question): [string, string[]] => {
    const {field_id} = question;
    return [field_id, validateQuestionInput(answers[field_id] ?? null, question)];
  });
  return Object.fromEntries(checked.filter(([, messages]) => messages.length));
};
