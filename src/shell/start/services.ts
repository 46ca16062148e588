import {AppState} from '#/core/services/AppState';
import {DeepLinks} from '#/core/services/DeepLinks';
import {GlobalErrors} from '#/core/services/GlobalErrors';
import {NetInfo} from '#/core/services/NetInfo';
import {Notifications} from '#/core/services/Notifications';
import type {ReduxStore} from '#/core/store/AppStore';
import {describeError} from '#/core/utils/describeError';
import {analytics} from '#/platform/analytics';
import {appInfo} from '#/platform/appInfo';
import {crashLog} from '#/platform/crashLog';

import {followLinksWithoutTab} from './recordsWithoutTab';

const reportVersions = () => {
  const versions = {app_version: appInfo.version, build_version: appInfo.buildNumber};
  for (const [name, value] of Object.entries(versions)) {
    crashLog.setAttribute(name, value);
    analytics.setUserProperty(name, value);
  }
};

export const Services = {
  /**
   * Connects the phone's events to the store, in this order. Network and push finish starting later. A service that
   * fails stays off, so that it doesn't hold up the first screen.
   */
  init(reduxStore: ReduxStore) {
    const steps = [
      reportVersions,
      () => AppState.init(reduxStore),
      () => GlobalErrors.init(reduxStore),
      () => NetInfo.init(reduxStore),
      () => void Notifications.init(reduxStore),
      () => DeepLinks.init(),
      () => void followLinksWithoutTab(),
      () => AppState.reportAppLaunch(),
    ];
    for (const start of steps) {
      try {
        start();
      } catch (error) {
        console.error(`START SERVICE ERROR: ${describeError(error)}`);
      }
    }
  },
};
