import {useEffect, useState} from 'react';

import {AppFrame} from '#/core/frame/AppFrame';
import {loadCatalogue} from '#/core/i18n/catalogue';
import type {AppStore} from '#/core/store/AppStore';

import {startApp} from './startApp';

// Tab labels and the like are looked up while the app is put together, so its language comes first.
const starting = loadCatalogue().then(startApp);

export const App = () => {
  const [appStore, setAppStore] = useState<AppStore | null>(null);
  useEffect(() => {
    void starting.then(setAppStore);
  }, []);
  return appStore && <AppFrame store={appStore.reduxStore} />;
};
