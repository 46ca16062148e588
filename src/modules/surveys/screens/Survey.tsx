import {t} from '#/core/i18n/t';
import {leavePage} from '#/core/navigation/leavePage';
import type {ScreenProps} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';
import {PollPage} from '#/ui-kit/poll/PollPage';

import {Actions} from '../actions';
import {useInterview} from '../components/useInterview';

type SurveyProps = ScreenProps & {
  surveyId: Id;
  /** The respondent. */
  contactId: Id;
  display_name?: string;
  /**
   * Personal data that the site may write into the respondent's record, as `personalDataToSend` gives it. What isn't in
   * it stays there as it is.
   */
  checkProfilePass?: Record<string, unknown>;
  /** The interview was held before: to be read only. */
  completed?: boolean;
  /** The page before has just read what was answered. */
  isFresh?: boolean;
  title?: string;
  /** Called after an interview, before the page goes. */
  onFinish?: () => void;
};

/** An interview: to be held, or to be read again. */
export default function Survey(props: SurveyProps) {
  const {surveyId, display_name, checkProfilePass = {}, onFinish} = props;
  const {survey, interview, reading} = useInterview(props);
  return (
    <PollPage
      {...props}
      reading={reading}
      notConfigured={t('surveys.surveyDetails.notConfiguredSurvey')}
      poll={reading.record?.survey ?? []}
      pollId={surveyId}
      profileData={checkProfilePass}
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
