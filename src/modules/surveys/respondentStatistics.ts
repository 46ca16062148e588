import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import type {SurveyResultStatus} from '#/ui-kit/poll/types';
import type {RingSlice} from '#/ui-kit/RingChart';

import type {Respondent} from './types';

/** How many respondents stand where, those who were asked by what came of it. */
export const respondentStatistics = (respondents: Respondent[], resultStatuses: SurveyResultStatus[]) => {
  const {statusesData, resultStatusColors} = AppConfig.surveys;
  const slices = new Map<string, RingSlice>();
  let interviewed = 0;
  let results = 0;

  for (const {survey_status: status = 'Reserved', result} of respondents) {
    const wasAsked = status !== 'Reserved';
    if (wasAsked) interviewed += 1;
    const hasResult = wasAsked && resultStatuses.some(({label}) => label === result);
    const known = statusesData[status];
    const statusLabel = known ? t(known.label) : status;
    const label = hasResult ? `${statusLabel} (${result})` : statusLabel;
    const slice = slices.get(label);
    if (slice) slice.amount += 1;
    else {
      const color = hasResult || !known ? resultStatusColors[results++ % resultStatusColors.length] : known.color;
      slices.set(label, {label, amount: 1, color});
    }
  }
  return {slices: [...slices.values()], interviewed};
};
