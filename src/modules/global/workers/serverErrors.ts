import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import {whenSent} from '#/core/navigation/unsavedInput';
import {call, delay, put, select, spawn} from '#/core/store/effects';
import type {GlobalActions, ServerApiErrorPayload} from '#/core/store/globalActions';
import type {Steps} from '#/core/store/moduleSaga';
import {AlertUtils} from '#/core/utils/AlertUtils';
import {crashLog} from '#/platform/crashLog';

import {Actions} from '../actions';
import {Selectors} from '../slice';

/** The error message of a site whose public area was switched off meanwhile. */
const PUBLIC_AREA_REFUSED = 'Not allow api with public info.';

const PAUSE_BEFORE_QUESTION = 300;

/** Code and message are always added to the crash report, response and request only with the user's consent. */
const record = ({code = 0, message = '', data = {}, request = {}}: ServerApiErrorPayload, isFull: boolean) => {
  let text = `Code: ${code}. Message: ${message}.`;
  if (isFull) {
    const [dataText, requestText] = [JSON.stringify(data), JSON.stringify(request)];
    text += ` Data: ${dataText}. Request: ${requestText}.`;
    crashLog.setAttribute('last-error-response-data', dataText);
    crashLog.setAttribute('last-error-request', requestText);
  }
  crashLog.recordError(typeof code === 'number' ? code : 1, text);
};

/** Otherwise they would be part of the next user's reports. */
export const forgetLastError = () => {
  crashLog.setAttribute('last-error-response-data', '');
  crashLog.setAttribute('last-error-request', '');
};

export const createServerErrors = () => {
  let isAsking = false;
  let briefOperations = 0;

  function* askThenRecord(error: ServerApiErrorPayload) {
    isAsking = true;
    try {
      // Waits until the user has seen what has failed.
      yield* call(whenSent);
      yield* delay(PAUSE_BEFORE_QUESTION);
      const isAllowed = yield* call(
        AlertUtils.alertQuestionAsync,
        t('global.serverApiErrorTitle'),
        t('global.serverApiErrorMessage'),
        {no: t('common.no'), yes: t('common.yes'), yesDefault: true},
      );
      if (isAllowed !== undefined) {
        yield* put(Actions.setKeyValue({key: 'sendServerApiFullError', value: isAllowed ? 'yes' : 'no'}));
      }
      record(error, isAllowed === true);
    } finally {
      isAsking = false;
    }
  }

  return {
    /** Runs steps whose errors are reported by code and message only, without asking the user. */
    *reportingBriefly(steps: Steps) {
      briefOperations += 1;
      try {
        yield* steps();
      } finally {
        briefOperations -= 1;
      }
    },

    *reportServerError({payload = {}}: Partial<GlobalActions['ON_SERVER_API_ERROR']>) {
      const {alertOpen, sendServerApiFullError: mode} = yield* select(Selectors.state);

      if (payload.message === PUBLIC_AREA_REFUSED && !alertOpen) {
        yield* put(Actions.alertIsOpen(true));
        yield* call(
          AlertUtils.alertNoteAsync,
          t('global.publicApiDisabledTitle'),
          t('global.publicApiDisabledMessage'),
          {
            ok: t('global.noPublicDisabled'),
            onPressOk: () => void NavigationService.switchToScreen('auth.Login'),
            cancelable: false,
          },
        );
        return;
      }
      // Spawned, so that a newer error doesn't cancel the question.
      if (briefOperations) record(payload, false);
      else if (mode === 'ask' && !isAsking && !alertOpen) yield* spawn(askThenRecord, payload);
      else record(payload, mode === 'yes');
    },
  };
};
