import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {moreConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const more = {
  key: 'more',
  reducer,
  Actions,
  createSaga,
  config: moreConfig,
  screens: {
    more: {load: () => import('./screens/More'), options: titled('more.screenMore.appPreferences')},
    moreModal: {load: () => import('./screens/MoreModal')},
    settingsScreen: {
      load: () => import('./screens/SettingsScreen'),
      options: titled('more.screenMore.settings'),
      leadsTo: ['more.TabSelect', 'more.LanguageSelect', 'global.RadioButtonsScreen'],
    },
    webWorkplace: {
      load: () => import('./screens/WebWorkplace'),
      options: titled('more.screenMore.workplaceByFacebook'),
    },
    news: {load: () => import('./screens/News'), options: titled('more.screenMore.news')},
    notifications: {load: () => import('./screens/Notifications'), options: titled('more.screenMore.notifications')},
    tabSelect: {load: () => import('./screens/TabSelect'), options: titled('more.screenMore.selectDefaultTab')},
    languageSelect: {
      load: () => import('./screens/LanguageSelect'),
      options: titled('more.screenMore.selectAppLanguage'),
    },
    drawerMenu: {
      load: () => import('./screens/DrawerMenu'),
      leadsTo: ['more.SettingsScreen', 'contacts.UserProfile'],
      options: {topBar: {visible: false}},
    },
  },
} satisfies FeatureModule;

export default more;
