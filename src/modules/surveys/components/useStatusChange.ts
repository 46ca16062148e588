import {QuilApiError} from '#/core/api/RestApi';
import {siteMessage} from '#/core/api/siteMessage';
import {t} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useOwnRequest} from '#/core/store/useOwnRequest';
import type {Id} from '#/core/utils/values';
import {dialogs} from '#/platform/dialogs';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import type {StatusChange} from '../types';

type Options = {
  /** By default the current interviewer. */
  interviewerId?: Id;
  updateInterviewersList?: boolean;
  /** Called on success, and also on a timeout, as the site may still finish the change. */
  onDone: () => void;
};

const isTimeout = (error: unknown) => error instanceof QuilApiError && error.message === 'TIMEOUT_ERROR';
const isLimit = (error: unknown) => error instanceof QuilApiError && error.code === 'too_much_contacts_per_interviewer';

/** Reserves respondents, releases them or marks them for the vote, and shows an alert if that fails. */
export const useStatusChange = (surveyId: Id) => {
  const {isRunning, run} = useOwnRequest();
  const limit = useAppSelector(Selectors.survey(surveyId))?.surveyDetails.max_number_of_contacts;

  const texts = {
    reserve: {title: t('surveys.reservingRespondents.alertTitle'), timeout: t('surveys.alert.timeoutReserve')},
    release: {title: t('surveys.respondent.release'), timeout: t('surveys.alert.timeoutRelease')},
    gotv: {title: t('surveys.respondent.gotv'), timeout: t('surveys.alert.timeoutGOTV')},
  };

  const messageOf = (error: unknown) =>
    isLimit(error) ? t('surveys.reservingRespondents.maxTotal', {count: Number(limit)}) : siteMessage(error);

  const change = (status: StatusChange, contactIds: Id[], {onDone, ...options}: Options) =>
    run(Actions.changeStatus({status, surveyId, respondentsIds: contactIds, ...options}), onDone, {
      onFailure: (error) => {
        if (isTimeout(error)) onDone();
        dialogs.alert(texts[status].title, isTimeout(error) ? texts[status].timeout : messageOf(error));
      },
    });

  return {isChanging: isRunning, change};
};
