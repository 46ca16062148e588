import {t} from '#/core/i18n/t';
import {sameId, type Id} from '#/core/utils/values';

import type {SurveysState} from './slice';
import type {SurveyStructure} from './types';

type Limits = {
  /** How many contacts can be reserved at one time. */
  atOnce?: number;
  /** How many contacts an interviewer can have in total. */
  total?: number;
};

/** Without a limit the site sends nothing, an empty string or the number 0. The string "0" forbids reservations. */
const limitOf = (value?: Id) => (value ? Number(value) : undefined);

export const limitsOf = (survey: SurveyStructure = {}): Limits => ({
  atOnce: limitOf(survey.default_number_of_contacts),
  total: limitOf(survey.max_number_of_contacts),
});

type Known = Pick<SurveysState, 'interviewerId' | 'interviewers' | 'respondentsIds'>;

/**
 * Returns a message if the interviewer can't get one more contact. The total is only checked for the interviewer whose
 * respondents are shown and for new ones, as other totals aren't known here; the site checks it for all.
 */
export const findLimit = ({atOnce, total}: Limits, chosen: number, forWhom: Id, known: Known): string | undefined => {
  if (atOnce !== undefined && chosen >= atOnce) {
    return t('surveys.reservingRespondents.maxAtOnce', {count: atOnce});
  }
  const isShown = sameId(forWhom, known.interviewerId);
  const isNew = !(forWhom in known.interviewers);
  const stored = isShown ? known.respondentsIds.length : 0;
  if (total !== undefined && (isShown || isNew) && chosen + stored >= total) {
    return t('surveys.reservingRespondents.maxTotal', {count: total});
  }
  return undefined;
};
