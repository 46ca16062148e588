import {buildSettings} from '#/core/config/buildSettings';
import {ImageAssets} from '#/core/assets/ImageAssets';
import {featureModules, globalModule, storeModules} from '#/core/modules';
import {NavigationService} from '#/core/navigation/NavigationService';
import {AppStore, type ReduxStore} from '#/core/store/AppStore';
import {getFlavourImage} from '#/fernhop/assets/getFlavourImage';
import {navigationSettings} from '#/fernhop/navigationSettings';
import {setupFlavourConfig} from '#/fernhop/setupFlavourConfig';
import {crashLog} from '#/platform/crashLog';
import {topBarComponents} from '#/ui-kit/topBar';

import {createDependencies} from './createDependencies';
import {loadFonts, loadOtherFonts} from './fonts';
import {chooseFirstScreen} from './launch';
import {Services} from './services';

const registerAppModules = (reduxStore: ReduxStore) => {
  NavigationService.setSettings(navigationSettings());
  NavigationService.setReduxStore(reduxStore);
  NavigationService.registerModules(featureModules, globalModule);
  NavigationService.registerComponents(topBarComponents);
};

/** Puts the app together. The texts are loaded by now; the first screen follows when the app's view stands. */
export const startApp = (): ReduxStore => {
  crashLog.start(buildSettings.crashReportKey);
  ImageAssets.addGetter(getFlavourImage);
  setupFlavourConfig();
  const appStore = new AppStore(storeModules);
  const {reduxStore} = appStore;
  registerAppModules(reduxStore);
  // Both are read while the app's view is being put on the screen.
  const fonts = loadFonts();
  const loading = appStore.load(createDependencies());
  NavigationService.registerAppLaunchedListener(
    async () => {
      await loading;
      Services.init(reduxStore);
      await fonts;
    },
    () => chooseFirstScreen(reduxStore),
  );
  void NavigationService.firstScreen.then(loadOtherFonts);
  return reduxStore;
};
