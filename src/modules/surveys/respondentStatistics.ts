import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import type {RingSlice} from '#/ui-kit/charts/RingChart';
import type {SurveyResultStatus} from '#/ui-kit/poll/types';

import type {Respondent} from './types';

/** Counts the respondents by status and, after an interview, by its result. */
export const respondentStatistics = (respondents: Respondent[], resultStatuses: SurveyResultStatus[]) => {
  const {statusesData, resultStatusColors} = AppConfig.surveys;
  const slices = new Map<string, RingSlice>();
  let interviewed = 0;
  let results = 0;

  for (const {survey_status: status = 'Reserved', result} of respondents) {
    const wasInterviewed = status !== 'Reserved';
    if (wasInterviewed) interviewed += 1;
    const hasResult = wasInterviewed && resultStatuses.some(({label}) => label === result);
    const known = hasResult ? undefined : statusesData[status];
    // Results come in the site's language, so the status in front of one isn't translated either.
    const label = known ? t(known.label) : hasResult ? `${status} (${result})` : status;
    const slice = slices.get(label);
    if (slice) slice.amount += 1;
    else {
      const color = known?.color ?? resultStatusColors[results++ % resultStatusColors.length];
      slices.set(label, {label, amount: 1, color});
    }
  }
  return {slices: [...slices.values()], interviewed};
};
