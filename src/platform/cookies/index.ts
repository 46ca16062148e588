import CookieManager from '@preeternal/react-native-cookie-manager';

import type {Cookies} from './types';

/** Sites are given as an address or as a host name. */
const toAddress = (site: string) => (/^https?:/i.test(site) ? site : `https://${site.replace(/^\./, '')}`);

export const cookies: Cookies = {
  set: async (site, name, value, isSecure) => {
    // WebKit's store is the one that web pages inside the app read; Android has one store for all.
    await CookieManager.set(toAddress(site), {name, value, path: '/', secure: isSecure}, {iosCookieStore: 'webKit'});
  },
  clearAll: async () => {
    await CookieManager.clearAllStores();
  },
};
