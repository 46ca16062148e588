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
   * Personal data from `personalDataToSend`. The site writes it into the respondent's record, whose other fields stay
   * unchanged.
   */
  checkProfilePass?: Record<string, unknown>;
  /** The interview is finished, and shown read-only. */
  completed?: boolean;
  /** The previous page has just fetched the answers. */
  isFresh?: boolean;
  title?: string;
  /** Called when the interview has been sent, before the page closes. */
  onFinish?: () => void;
};

/** An interview, either new or finished. */
export default function Survey(props: SurveyProps) {
  const {surveyId, display_name, checkProfilePass = {}, onFinish} = props;
  const {survey, interview, page} = useInterview(props);
  return (
    <PollPage
      {...props}
      request={page}
      notConfigured={t('surveys.surveyDetails.notConfiguredSurvey')}
      poll={page.record?.survey ?? []}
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
