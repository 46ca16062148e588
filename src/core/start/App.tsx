import {useEffect, useState} from 'react';

import {AppFrame} from '#/core/frame/AppFrame';
import {loadCatalogue} from '#/core/i18n/catalogue';
import type {ReduxStore} from '#/core/store/AppStore';

import {startApp} from './startApp';

// Titles and tab labels are looked up while the app is put together, also when a module's record loads: that happens at
// the first use of `startApp`, so it has to stand inside this function.
const starting = loadCatalogue().then(() => startApp());

export const App = () => {
  const [store, setStore] = useState<ReduxStore | null>(null);
  useEffect(() => {
    void starting.then(setStore);
  }, []);
  return store && <AppFrame store={store} />;
};
