import {t} from '#/core/i18n/t';
import {leavePage} from '#/core/navigation/leavePage';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {answerToSend} from '#/ui-kit/poll/answers';
import {PollPage} from '#/ui-kit/poll/PollPage';
import type {PollAnswer} from '#/ui-kit/poll/types';
import {useRecord} from '#/ui-kit/record/useRecord';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import type {FinishedInterview, OpenSurvey} from '../types';

type SurveyProps = ScreenProps & {
  surveyId: Id;
  /** The respondent. */
  contactId: Id;
  display_name?: string;
  /**
   * Personal data that the site may write into the respondent's record, by field name. What isn't in it stays there as it
   * is, so leave out what nobody has asked or changed.
   */
  checkProfilePass?: Record<string, unknown>;
  /** The interview was held before: to be read only. */
  completed?: boolean;
  title?: string;
  /** Called after an interview, before the page goes. */
  onFinish?: () => void;
};

/** An interview: to be held, or to be read again. */
export default function Survey(props: SurveyProps) {
  const {surveyId, contactId, display_name, checkProfilePass = {}, completed, onFinish} = props;
  const survey = useAppSelector(Selectors.survey(surveyId));
  const held = useAppSelector(Selectors.interview(surveyId, contactId));
  const interview = completed ? held : undefined;
  const reading = useRecord<OpenSurvey | FinishedInterview>({
    ...props,
    held: completed ? interview : survey,
    // The pages that lead here have read it: at a doorstep nobody should wait for it again.
    isFresh: true,
    read: () => (completed ? Actions.fetchCompletedSurvey(surveyId, contactId) : Actions.fetchSurvey(surveyId)),
  });

  const asked = (survey?.profileData ?? []).filter(({name}) => name in checkProfilePass);
  const profileData = asked.map((question) => [
    question.name,
    answerToSend(question, checkProfilePass[question.name] as PollAnswer),
  ]);

  return (
    <PollPage
      {...props}
      reading={reading}
      notConfigured={t('surveys.surveyDetails.notConfiguredSurvey')}
      poll={reading.record?.survey ?? []}
      pollId={surveyId}
      profileData={Object.fromEntries(profileData)}
      participantrName={display_name}
      isSurvey
      surveyNote={interview?.surveyNote}
      surveyResultStatus={interview?.surveyResultStatus}
      surveyResultStatuses={survey?.surveyResultStatuses}
      submit={Actions.completeSurvey}
      onSubmitted={() => {
        onFinish?.();
        leavePage(props);
      }}
    />
  );
}
