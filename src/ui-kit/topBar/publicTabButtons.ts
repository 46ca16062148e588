import {AppConfig} from '#/core/config/AppConfig';
import type {TopBarButton} from '#/core/navigation/types';

import {goToLogin} from './goToLogin';

/**
 * The buttons of a tab that visitors see: at the left the way to another site, unless the app knows one only, at the
 * right the login. `name` tells the login buttons of the tabs apart (`news.nav-login-button`).
 */
export const publicTabButtons = (name: string): {leftButtons: TopBarButton[]; rightButtons: TopBarButton[]} => ({
  // Without a press of its own the back button asks whether to change the server.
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
