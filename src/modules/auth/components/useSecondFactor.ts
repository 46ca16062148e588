import {useScreenVisible} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {useStateChange} from '#/core/utils/useStateChange';

import {Selectors} from '../slice';
import type {LoginPayload} from '../types';

/**
 * Opens the page for the SMS code if the site asks for one after a login from this screen. The password is only passed
 * to that page as a property, and stored nowhere.
 */
export const useSecondFactor = (componentId: PageId, attempt: LoginPayload): void => {
  const isVisible = useScreenVisible(componentId);
  useStateChange(Selectors.state, (now, before) => {
    const needsCode = before.inProgress && !now.inProgress && now.error === 'SECOND_AUTH_NEEDED';
    // Covered screens get the state change too, but the login wasn't theirs.
    if (!needsCode || !isVisible) return;
    const {email, password, domain} = attempt;
    const passProps = {loginValue: email, passwordValue: password, domainValue: domain};
    void NavigationService.pushScreen(componentId, 'auth.SecondaryAuth', {passProps, isAutomatic: true});
  });
};
