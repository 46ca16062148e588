import {useEffect, useState} from 'react';

import {loadCatalogue} from '#/core/i18n/catalogue';
import type {AppStore} from '#/core/store/AppStore';
import {sharedCode} from '#/platform/sharedCode';
import {AppFrame} from '#/shell/frame/AppFrame';

import {startApp} from './startApp';

// Titles and tab labels are looked up while the app is put together, also when a module's record loads: that happens at
// the first use of `startApp`, so it has to stand inside this function.
const starting = loadCatalogue().then(() => {
  sharedCode.fetchWithNextScreen();
  return startApp();
});

export const App = () => {
  const [appStore, setAppStore] = useState<AppStore | null>(null);
  useEffect(() => {
    void starting.then(setAppStore);
  }, []);
  return appStore && <AppFrame store={appStore.reduxStore} />;
};
