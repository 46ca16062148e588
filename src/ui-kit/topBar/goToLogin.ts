import {NavigationService} from '#/core/navigation/NavigationService';
import {confirmClosing} from '#/core/navigation/unsavedInput';

let isWaiting = false;

/** Takes a visitor from the tabs to the login. Waits for forms being sent, and asks before unsaved input is lost. */
export const goToLogin = async (props?: {toMainLogin: boolean}) => {
  if (isWaiting) return;
  isWaiting = true;
  const isConfirmed = await confirmClosing();
  isWaiting = false;
  if (isConfirmed) await NavigationService.switchToScreen('auth.Login', props);
};
