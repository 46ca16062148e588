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
  /** The interview was held before. */
  completed?: boolean;
  /** The page before has just read what was answered. */
  isFresh?: boolean;
  /** Asks for what the page shows besides. */
  readMore?: () => void;
};

/** What a respondent is asked or, once that is done, has answered. */
export const useInterview = ({surveyId, contactId, completed, isFresh, ...page}: InterviewProps) => {
  const survey = useAppSelector(Selectors.survey(surveyId));
  const held = useAppSelector(Selectors.interview(surveyId, contactId));
  const interview = completed ? held : undefined;
  const reading = useRecord<OpenSurvey | FinishedInterview>({
    ...page,
    held: completed ? interview : survey,
    // The questions came with the survey's page: at a doorstep nobody should wait for them again.
    isFresh: !completed || isFresh,
    read: () => (completed ? Actions.fetchCompletedSurvey(surveyId, contactId) : Actions.fetchSurvey(surveyId)),
  });
  return {survey, interview, reading};
};
