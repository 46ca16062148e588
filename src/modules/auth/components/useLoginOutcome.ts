import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {names} from '#/core/i18n/names';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {useStateChange} from '#/core/utils/useStateChange';
import {Actions as PinCodeActions} from '#/modules/pinCode/actions';

import {Actions} from '../actions';
import {getLoginMessage, getOnlySiteMessage} from '../errorMessages';
import {getSetupErrorScreen} from '../setupErrors';
import {Selectors} from '../slice';

type Options = {
  componentId: PageId;
  /** The site that the user connects to. */
  domain: string;
  /** Whether to open the site's public tabs, if it has any. */
  leadsToPublic: boolean;
  showForm: () => void;
  showError: (message: string, field?: 'domain') => void;
};

/** Opens the next screen, or shows the error, when a site check, a request for public settings or a login has ended. */
export const useLoginOutcome = ({componentId, domain, leadsToPublic, showForm, showError}: Options): void => {
  const dispatch = useDispatch();
  const {showDomain} = AppConfig.auth;

  const showProblem = (kind: string) => {
    if (kind !== 'WRONG_SITE_URL') {
      void NavigationService.pushScreen(componentId, getSetupErrorScreen(kind), {isAutomatic: true});
    } else if (showDomain) {
      showError(t('auth.connectionErrors.wrongSite', names), 'domain');
    } else {
      void NavigationService.switchToScreen('auth.NoInternet');
    }
  };

  const enterApp = async () => {
    await NavigationService.switchToTabs('main');
    dispatch(PinCodeActions.askUsePinCode());
  };

  useStateChange(Selectors.state, (now, before) => {
    const hasCheckEnded = before.checkInstallInProgress && !now.checkInstallInProgress;
    const hasRequestEnded = before.inProgress && !now.inProgress;
    const hasNewProblem = now.checkInstallErrorMessage !== before.checkInstallErrorMessage;

    if (now.apiKey && !before.apiKey) {
      void enterApp();
    } else if (hasCheckEnded && now.checkInstallSuccess) {
      dispatch(Actions.publicAccessRequest({domain}));
    } else if (hasRequestEnded && now.publicAccess && leadsToPublic && !hasNewProblem && !now.error) {
      void NavigationService.switchToTabs('public');
    } else if ((hasCheckEnded || hasRequestEnded) && hasNewProblem) {
      showProblem(now.checkInstallErrorMessage || now.error);
    } else if (hasRequestEnded) {
      showForm();
    }
  });

  useStateChange(
    ({auth}) => auth.error,
    (error) => showError(showDomain ? getLoginMessage(error) : getOnlySiteMessage(error)),
  );
};
