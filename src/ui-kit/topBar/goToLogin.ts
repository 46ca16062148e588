import {NavigationService} from '#/core/navigation/NavigationService';
import {mayTakeAway} from '#/core/navigation/unsavedInput';

let isWaiting = false;

/** Leads a visitor out of the tabs. A form on one of them may be on its way to the site, or wait for more. */
export const goToLogin = async (props?: {toMainLogin: boolean}) => {
  if (isWaiting) return;
  isWaiting = true;
  const mayGo = await mayTakeAway();
  isWaiting = false;
  if (mayGo) await NavigationService.switchToScreen('auth.Login', props);
};
