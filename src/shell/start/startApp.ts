import {ImageAssets} from '#/core/assets/ImageAssets';
import {buildSettings} from '#/core/config/buildSettings';
import {NavigationService} from '#/core/navigation/NavigationService';
import {whenSent} from '#/core/navigation/unsavedInput';
import type {AppStore} from '#/core/store/AppStore';
import {featureModules, globalModule} from '#/modules';
import {crashLog} from '#/platform/crashLog';
import {otherWindows} from '#/platform/otherWindows';
import {getFlavourImage} from '#/shell/fernhop/assets/getFlavourImage';
import {navigationSettings} from '#/shell/fernhop/navigationSettings';
import {setupFlavourConfig} from '#/shell/fernhop/setupFlavourConfig';
import {topBarComponents} from '#/ui-kit/topBar';

import {createAppStore} from './createAppStore';
import {loadFirstFaces, loadFonts, loadOtherFonts} from './fonts';
import {chooseFirstScreen} from './launch';
import {Services} from './services';

const registerAppModules = ({reduxStore}: AppStore) => {
  NavigationService.setSettings(navigationSettings());
  NavigationService.setReduxStore(reduxStore);
  NavigationService.registerModules(featureModules, globalModule);
  NavigationService.registerComponents(topBarComponents);
};

/** Sets up the app. The texts are already loaded; the first screen is shown once the app's view is mounted. */
export const startApp = (): AppStore => {
  crashLog.start(buildSettings.crashReportKey);
  ImageAssets.addGetter(getFlavourImage);
  setupFlavourConfig();
  const appStore = createAppStore();
  registerAppModules(appStore);
  otherWindows.watch(() => whenSent());
  // Both are loaded while the app's view is being mounted.
  const fonts = loadFonts();
  const loading = appStore.load();
  NavigationService.registerAppLaunchedListener(
    async () => {
      await loading;
      await loadFirstFaces(appStore.reduxStore.getState());
      Services.init(appStore.reduxStore);
      await fonts;
    },
    () => chooseFirstScreen(appStore.reduxStore),
  );
  void NavigationService.firstScreenShown.then(loadOtherFonts);
  return appStore;
};
