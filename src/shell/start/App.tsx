import {useEffect, useState} from 'react';

import {loadCatalogue} from '#/core/i18n/catalogue';
import type {AppStore} from '#/core/store/AppStore';
import {sharedCode} from '#/platform/sharedCode';
import {AppFrame} from '#/shell/frame/AppFrame';

import {startApp} from './startApp';

// The texts have to be loaded first, since titles and tab labels are looked up as soon as the modules are loaded. That
// happens at the first use of `startApp`, so it must only be used inside this callback.
//
// Exported, so that an edited slice or worker reloads the page during development. If this file exported only the
// component, Fast Refresh would run it again and start a second app in the same page.
export const starting = loadCatalogue().then(() => {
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
