import {createUnbuiltModule} from '#/core/modules/unbuiltModule';

import type {MoreState} from './types';

const initialState: MoreState = {startAppTab: null, enableNotifications: true};

export default createUnbuiltModule({
  key: 'more',
  storageKey: 'more-data',
  initialState,
  screens: {
    more: 'more.screenMore.screenTitle',
    moreModal: null,
    settingsScreen: null,
    webWorkplace: null,
    news: 'news.newsScreen.screenTitle',
    notifications: null,
    tabSelect: null,
    languageSelect: null,
    drawerMenu: null,
  },
});
