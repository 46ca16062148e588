import {t, type MessageKey} from '#/core/i18n/t';
import type {ScreenEntry} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';

import {Actions} from './actions';
import {moreConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const titled = (title: MessageKey, load: ScreenEntry['load'], leadsTo?: string[]): ScreenEntry => ({
  load,
  leadsTo,
  options: () => ({topBar: {title: {text: t(title)}}}),
});

const more: FeatureModule = {
  key: 'more',
  reducer,
  Actions,
  createSaga,
  config: moreConfig,
  screens: {
    more: titled('more.screenMore.appPreferences', () => import('./screens/More')),
    moreModal: {load: () => import('./screens/MoreModal')},
    settingsScreen: titled('more.screenMore.settings', () => import('./screens/SettingsScreen'), [
      'more.TabSelect',
      'more.LanguageSelect',
      'global.RadioButtonsScreen',
    ]),
    webWorkplace: titled('more.screenMore.workplaceByFacebook', () => import('./screens/WebWorkplace')),
    news: titled('more.screenMore.news', () => import('./screens/News')),
    notifications: titled('more.screenMore.notifications', () => import('./screens/Notifications')),
    tabSelect: titled('more.screenMore.selectDefaultTab', () => import('./screens/TabSelect')),
    languageSelect: titled('more.screenMore.selectAppLanguage', () => import('./screens/LanguageSelect')),
    drawerMenu: {
      load: () => import('./screens/DrawerMenu'),
      leadsTo: ['more.SettingsScreen', 'contacts.UserProfile'],
      options: {topBar: {visible: false}},
    },
  },
};

export default more;
