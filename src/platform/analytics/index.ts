import {
  getAnalytics,
  logScreenView,
  setUserId,
  setUserProperty,
  type Analytics as Client,
} from '@react-native-firebase/analytics';

import {isInThisBuild} from '../firebase';
import type {Analytics} from './types';

let client: Client | null | undefined;

const send = (run: (analytics: Client) => Promise<unknown>) => {
  if (client === undefined) client = isInThisBuild('Analytics') ? getAnalytics() : null;
  if (client) run(client).catch((error: unknown) => console.log('Analytics error:', error));
};

export const analytics: Analytics = {
  setCurrentScreen: (name) => send((to) => logScreenView(to, {screen_name: name, screen_class: name})),
  setUserId: (id) => send((to) => setUserId(to, id || null)),
  setUserProperty: (name, value) => send((to) => setUserProperty(to, name, value || null)),
};
