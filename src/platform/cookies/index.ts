import CookieManager from '@preeternal/react-native-cookie-manager';

import type {Cookies} from './types';

export const cookies: Cookies = {
  set: async (site, name, value) => {
    // WebKit's store is the one that web pages inside the app read; Android has one store for all.
    await CookieManager.set(site, {name, value, path: '/'}, {iosCookieStore: 'webKit'});
  },
  clearAll: async () => {
    await CookieManager.clearAllStores();
  },
};
