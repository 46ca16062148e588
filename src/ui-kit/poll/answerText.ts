import {t} from '#/core/i18n/t';
import {DateUtils} from '#/core/utils/DateUtils';
import {isSet} from '#/core/utils/values';

import {getLabelOfSelectedOption} from './answers';
import {isDateKind, isMoney, isOneOfMany, isSeveralOfMany, isYesOrNo} from './questions';
import type {PollAnswer, PollQuestion} from './types';

/** Returns a question's text. The site separates its lines with HTML line breaks. */
export const questionText = ({title = ''}: PollQuestion) => title.replaceAll('<br />', '\n');

/** Returns "Yes" or "No" in the user's language, for a value of a yes-or-no question. */
export const yesOrNo = (value: unknown) => t(isSet(value) ? 'common.yes' : 'common.no');

/** Returns an answer as text. A date has the question's own format, unless another one is given. */
export const answerText = (question: PollQuestion, answer: PollAnswer, dateFormat?: string): string => {
  const {html_type, options, date_format, time_format, default_currency_symbol = ''} = question;
  if (isSeveralOfMany(html_type)) {
    return [answer ?? []]
      .flat()
      .map((value) => getLabelOfSelectedOption(options, value))
      .filter(Boolean)
      .join(', ');
  }
  if (answer === undefined || answer === null || answer === '') return '';
  if (isDateKind(html_type)) {
    if (!answer) return '';
    const date = answer as string | number;
    return dateFormat
      ? DateUtils.formatDate(date, dateFormat)
      : DateUtils.formatDate(date, date_format || 'L', time_format);
  }
  if (isYesOrNo(question)) return yesOrNo(answer);
  if (isOneOfMany(html_type)) return getLabelOfSelectedOption(options, answer);
  return isMoney(question) ? `${default_currency_symbol}${answer}` : String(answer);
};
