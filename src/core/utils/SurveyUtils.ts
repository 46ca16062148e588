import {t} from '#/core/i18n/t';

import type {Id} from './values';

type Interviewer = {id: Id; display_name: string};
type InterviewerItem = {id: Id; value: Id; label: string};

/** The options by id, beginning with one for all interviewers. */
const getInterviewerListItems = (
  interviewers?: Interviewer[] | Record<string, Interviewer> | null,
): Record<string, InterviewerItem> => {
  if (!interviewers) return {};
  const items = Object.values(interviewers).map(({id, display_name: label}): [Id, InterviewerItem] => [
    id,
    {id, value: id, label},
  ]);
  return Object.fromEntries([[0, {id: 0, value: '0', label: t('surveys.interviewer.selectAll')}], ...items]);
};

export const SurveyUtils = {getInterviewerListItems};
