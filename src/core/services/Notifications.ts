import type {ReduxStore} from '#/core/store/AppStore';
import {KeyValueStore} from '#/core/store/KeyValueStore';
import {chooseNotifications, PushActions} from '#/core/store/pushActions';
import {describeError} from '#/core/utils/describeError';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {isSet} from '#/core/utils/values';
import {push} from '#/platform/push';

import {AppState} from './AppState';
import {NotificationHandlerService} from './NotificationHandlerService';

/** Older extensions know no push tokens. */
const MIN_EXTENSION_VERSION = '5.0';
const CHOICE_KEY = 'enableNotifications';
const REFUSED = 'Failed to grant permission';

let store: ReduxStore | undefined;

const getState = () => store!.getState();

const serverTakesTokens = () => QuilleryUtils.isExtensionVersion(MIN_EXTENSION_VERSION, getState().global.system);

const queueRemoval = () => {
  const {global, auth} = getState();
  if (!global.pushToken) return;
  store!.dispatch(PushActions.setPushTokenDisable(global.pushToken, auth.userId, auth.domain));
  store!.dispatch(PushActions.setPushToken(''));
  store!.dispatch(PushActions.setPushTokenSent(false));
};

const onToken = (token: string) => {
  if (serverTakesTokens()) store!.dispatch(PushActions.onUpdatePushToken(token));
};

const readToken = async () => {
  // A phone that shows notifications anyway never asked the user. Without an answer the switch would turn itself off.
  if (!(await KeyValueStore.get(CHOICE_KEY))) store!.dispatch(chooseNotifications(true));
  try {
    onToken(await push.getToken());
  } catch (error) {
    console.log(`checkToken error: ${describeError(error)}`);
  }
};

const askPermission = async () => {
  await push.requestPermission();
  // Whoever has just said yes expects the next message, not only those after their next return to the app.
  await readToken();
};

const registerForPush = async () => {
  try {
    if (!serverTakesTokens()) queueRemoval();
    // The user's "no" outlives a logout, the state doesn't.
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
  if (serverTakesTokens() && more.enableNotifications === true) void Notifications.requestToken();
  else if (global.pushToken) queueRemoval();
};

/** Push messages, and this phone's place in the list of those that the site sends them to. */
export const Notifications = {
  async init(reduxStore: ReduxStore) {
    store = reduxStore;
    if (!push.isAvailable) return;
    try {
      // One that came in spite of the user's "no" would bring messages until the next return to the app.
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

  /** Registers the phone when server, phone and user agree. Asked twice at once (login, then foreground), it runs once. */
  requestToken(): Promise<void> {
    if (!store || !push.isAvailable) return Promise.resolve();
    registration ??= registerForPush().finally(() => {
      registration = null;
    });
    return registration;
  },

  /** The phone still shows the names of people whom the next user may not know. */
  async clear() {
    if (push.isAvailable) await push.clear();
  },

  /** The site forgets this phone: at once when it can be reached, else later. */
  async removeToken() {
    try {
      if (store) queueRemoval();
    } catch (error) {
      console.log(`Init notification error: ${describeError(error)}`);
    }
  },
};
