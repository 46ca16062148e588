import type {ReduxStore} from '#/core/store/AppStore';
import {KeyValueStore} from '#/core/store/KeyValueStore';
import {chooseNotifications, PushActions} from '#/core/store/pushActions';
import {describeError} from '#/core/utils/describeError';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {isSet} from '#/core/utils/values';
import {push} from '#/platform/push';

import {AppState} from './AppState';
import {NotificationHandlerService} from './NotificationHandlerService';

/** Older extensions don't support push tokens. */
const MIN_EXTENSION_VERSION = '5.0';
const CHOICE_KEY = 'enableNotifications';
const REFUSED = 'Failed to grant permission';

let store: ReduxStore | undefined;

const getState = () => store!.getState();

const isSupported = () => QuilleryUtils.isExtensionVersion(MIN_EXTENSION_VERSION, getState().global.system);

const queueRemoval = () => {
  const {global, auth} = getState();
  if (!global.pushToken) return;
  store!.dispatch(PushActions.setPushTokenDisable(global.pushToken, auth.userId, auth.domain));
  store!.dispatch(PushActions.setPushToken(''));
  store!.dispatch(PushActions.setPushTokenSent(false));
};

const onToken = (token: string) => {
  if (isSupported()) store!.dispatch(PushActions.onUpdatePushToken(token));
};

const readToken = async () => {
  // Some phones allow notifications without asking the user. Without a stored choice, the switch would turn itself off.
  if (!(await KeyValueStore.get(CHOICE_KEY))) store!.dispatch(chooseNotifications(true));
  try {
    onToken(await push.getToken());
  } catch (error) {
    console.log(`checkToken error: ${describeError(error)}`);
  }
};

const askPermission = async () => {
  await push.requestPermission();
  // Register immediately: otherwise messages would only arrive after the next return to the app.
  await readToken();
};

const registerForPush = async () => {
  try {
    if (!isSupported()) queueRemoval();
    // The stored choice, as it survives a logout, unlike the state.
    else if ((await KeyValueStore.get(CHOICE_KEY)) === 'off') queueRemoval();
    else if (await push.hasPermission()) await readToken();
    else if (getState().global.pushToken) queueRemoval();
    else await askPermission();
  } catch (error) {
    console.log(`Init notification error: ${describeError(error)}`);
    if ((error as Error)?.message === REFUSED) store!.dispatch(chooseNotifications(false));
  }
};

let registration: Promise<void> | null = null;

const checkOnForeground = () => {
  const {auth, more, global} = getState();
  if (!isSet(auth.userId)) return;
  if (isSupported() && more.enableNotifications === true) void Notifications.requestToken();
  else if (global.pushToken) queueRemoval();
};

/** Push messages, and the registration of this phone for them at the site. */
export const Notifications = {
  async init(reduxStore: ReduxStore) {
    store = reduxStore;
    if (!push.isAvailable) return;
    try {
      // If the user has refused messages, a new token would let them arrive until the next return to the app.
      push.onTokenRefresh((token) => {
        if (getState().more.enableNotifications !== false) onToken(token);
      });
      await new NotificationHandlerService().configure();
    } catch (error) {
      console.log(`Init notification error: ${describeError(error)}`);
    }
    AppState.on('FG', checkOnForeground);
    checkOnForeground();
  },

  /** Registers the phone if server, phone and user allow it. Simultaneous calls (login, foreground) share one run. */
  requestToken(): Promise<void> {
    if (!store || !push.isAvailable) return Promise.resolve();
    registration ??= registerForPush().finally(() => {
      registration = null;
    });
    return registration;
  },

  /** Removes the notifications shown by the phone, as they may name people whom the next user must not know. */
  async clear() {
    if (push.isAvailable) await push.clear();
  },

  /** Unregisters this phone at the site, at once or, if the site can't be reached, later. */
  async removeToken() {
    try {
      if (store) queueRemoval();
    } catch (error) {
      console.log(`Init notification error: ${describeError(error)}`);
    }
  },
};
