import Bugsnag from '@bugsnag/expo';
import {
  getCrashlytics,
  log,
  recordError,
  setAttribute,
  setUserId,
  type Crashlytics,
} from '@react-native-firebase/crashlytics';

import {isInThisBuild} from '../firebase';
import type {CrashLog} from './types';

let client: Crashlytics | null | undefined;

const send = (run: (crashlytics: Crashlytics) => unknown) => {
  if (client === undefined) client = isInThisBuild('Crash log') ? getCrashlytics() : null;
  if (client) run(client);
};

export const crashLog: CrashLog = {
  start: (apiKey) => {
    if (!apiKey) return console.log('Crash reports: off, this build has no key for them');
    // Requests and console output are left out of the reports, as their addresses contain the user's keys.
    Bugsnag.start({apiKey, enabledBreadcrumbTypes: ['error', 'manual', 'navigation', 'state']});
  },
  log: (line) => send((to) => log(to, line)),
  setAttribute: (name, value) => send((to) => setAttribute(to, name, value)),
  setUserId: (id) => send((to) => setUserId(to, id)),
  recordError: (code, message) =>
    send((to) => recordError(to, Object.assign(new Error(message), {code}), `Server error ${code}`)),
};
