import {t} from '#/core/i18n/t';
import {sameId, type Id} from '#/core/utils/values';

import type {SurveysState} from './slice';
import type {SurveyStructure} from './types';

type Limits = {
  /** How many contacts one reservation may hold. */
  atOnce?: number;
  /** How many an interviewer may have in all. */
  total?: number;
};

/** A site that sets no limit sends nothing, an empty text or the number 0. Its text "0" forbids reservations. */
const limitOf = (value?: Id) => (value ? Number(value) : undefined);

export const limitsOf = (survey: SurveyStructure = {}): Limits => ({
  atOnce: limitOf(survey.default_number_of_contacts),
  total: limitOf(survey.max_number_of_contacts),
});

type Known = Pick<SurveysState, 'interviewerId' | 'interviewers' | 'respondentsIds'>;

/**
 * What keeps the interviewer from getting one more contact, in words. How many somebody has is known of the one whose
 * list is open, and of whoever has none yet; the site checks it again.
 */
export const findLimit = ({atOnce, total}: Limits, chosen: number, forWhom: Id, known: Known): string | undefined => {
  if (atOnce !== undefined && chosen >= atOnce) {
    return t('surveys.reservingRespondents.maxAtOnce', {count: atOnce});
  }
  const isShown = sameId(forWhom, known.interviewerId);
  const isNew = !(forWhom in known.interviewers);
  const held = isShown ? known.respondentsIds.length : 0;
  if (total !== undefined && (isShown || isNew) && chosen + held >= total) {
    return t('surveys.reservingRespondents.maxTotal', {count: total});
  }
  return undefined;
};
