import {AppConfig} from '#/core/config/AppConfig';
import type {TopBarButton} from '#/core/navigation/types';

import {goToLogin} from './goToLogin';

/**
 * Returns the buttons of a tab for visitors: at the left to another site, unless the app is for a single one, at the
 * right to the login. `name` distinguishes the login buttons of the tabs (`news.nav-login-button`).
 */
export const publicTabButtons = (name: string): {leftButtons: TopBarButton[]; rightButtons: TopBarButton[]} => ({
  // Without `onPress`, the back button asks whether to switch to another site.
  leftButtons: AppConfig.auth.showDomain ? AppConfig.publicEvents.leftButtons.slice(0, 1) : [],
  rightButtons: [
    {
      id: 'login-button',
      testID: `${name}.nav-login-button`,
      component: 'fernhop.LoginNavBarButton',
      passProps: {onPress: () => goToLogin({toMainLogin: true})},
    },
  ],
});
