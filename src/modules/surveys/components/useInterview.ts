import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {useRecord} from '#/ui-kit/record/useRecord';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import type {FinishedInterview, OpenSurvey} from '../types';

type InterviewProps = ScreenProps & {
  surveyId: Id;
  contactId: Id;
  /** The interview is finished. */
  completed?: boolean;
  /** The previous page has just fetched the answers. */
  isFresh?: boolean;
  /** Fetches other data that the page shows. */
  readMore?: () => void;
};

/** Returns the questions for a respondent or, if the interview is finished, the answers, and fetches them if needed. */
export const useInterview = ({surveyId, contactId, completed, isFresh, ...screen}: InterviewProps) => {
  const survey = useAppSelector(Selectors.survey(surveyId));
  const stored = useAppSelector(Selectors.interview(surveyId, contactId));
  const interview = completed ? stored : undefined;
  const page = useRecord<OpenSurvey | FinishedInterview>({
    ...screen,
    stored: completed ? interview : survey,
    // The survey's page has fetched the questions, so that the interview can start without waiting.
    isFresh: !completed || isFresh,
    read: () => (completed ? Actions.fetchCompletedSurvey(surveyId, contactId) : Actions.fetchSurvey(surveyId)),
  });
  return {survey, interview, page};
};
