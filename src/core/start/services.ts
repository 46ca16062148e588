import {AppState} from '#/core/services/AppState';
import {DeepLinks} from '#/core/services/DeepLinks';
import {GlobalErrors} from '#/core/services/GlobalErrors';
import {NetInfo} from '#/core/services/NetInfo';
import {Notifications} from '#/core/services/Notifications';
import type {ReduxStore} from '#/core/store/AppStore';
import {analytics} from '#/platform/analytics';
import {appInfo} from '#/platform/appInfo';
import {crashLog} from '#/platform/crashLog';

/** Connects the phone's events to the store, in this order. Network and push go on starting by themselves. */
export const startServices = (reduxStore: ReduxStore) => {
  const versions = {app_version: appInfo.version, build_version: appInfo.buildNumber};
  for (const [name, value] of Object.entries(versions)) {
    crashLog.setAttribute(name, String(value));
    analytics.setUserProperty(name, String(value));
  }
  AppState.init(reduxStore);
  GlobalErrors.init(reduxStore);
  void NetInfo.init(reduxStore);
  void Notifications.init(reduxStore);
  DeepLinks.init();
  AppState.reportAppLaunch();
};
