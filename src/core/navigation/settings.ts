import {AppConfig} from '#/core/config/AppConfig';

import type {NavigationSettings} from './types';

/** The core's settings; the edition adds the tabs. */
export const coreSettings = (): NavigationSettings => ({
  options: {
    layout: {backgroundColor: AppConfig.colors.background},
    topBar: {visible: true, backButton: {visible: true}, background: {color: AppConfig.colors.main}},
  },
  topBarTextButtonDefaults: {
    fontFamily: AppConfig.fonts.family,
    color: AppConfig.colors.navBarMain,
    fontSize: 14,
    fontWeight: '600',
  },
  mainTabsScreensConfig: [],
  publicTabScreensConfig: [],
});
