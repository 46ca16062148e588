import {useScreenVisible} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {useTransition} from '#/core/utils/useTransition';

import {Selectors} from '../slice';
import type {LoginPayload} from '../types';

/**
 * Goes on to the code by SMS when the site asks for one after a login that this screen started. The attempt's password
 * travels as a property of that page and stands nowhere else.
 */
export const useSecondFactor = (componentId: PageId, attempt: LoginPayload): void => {
  const isVisible = useScreenVisible(componentId);
  useTransition(Selectors.state, (now, before) => {
    const isAsked = before.inProgress && !now.inProgress && now.error === 'SECOND_AUTH_NEEDED';
    // The screens below hear it too, but the login wasn't theirs.
    if (!isAsked || !isVisible) return;
    const {email, password, domain} = attempt;
    const passProps = {loginValue: email, passwordValue: password, domainValue: domain};
    void NavigationService.pushScreen(componentId, 'auth.SecondaryAuth', {passProps, isAnswer: true});
  });
};
