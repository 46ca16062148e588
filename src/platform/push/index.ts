import {
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';

import {isInThisBuild} from '../firebase';
import type {Push, PushMessage} from './types';

/**
 * Firebase delivers the messages, and the phone shows those that arrive in the background. The app itself shows those
 * that arrive in the foreground, with this prefix to their ids: both libraries report taps on all notifications, and
 * each tap must open its record only once.
 */
const OWN = 'shown-by-app:';

const fromRemote = ({messageId = '', notification, data = {}}: RemoteMessage): PushMessage => ({
  id: messageId,
  title: notification?.title ?? '',
  body: notification?.body ?? '',
  data: Object.fromEntries(Object.entries(data).map(([key, value]) => [key, String(value)])),
});

const fromOwn = ({notification}: Notifications.NotificationResponse): PushMessage | null => {
  const {identifier, content} = notification.request;
  if (!identifier?.startsWith(OWN)) return null;
  return {
    id: identifier.slice(OWN.length),
    title: content.title ?? '',
    body: content.body ?? '',
    data: content.data as PushMessage['data'],
  };
};

let isAvailable: boolean | undefined;

export const push: Push = {
  get isAvailable() {
    return (isAvailable ??= isInThisBuild('Push messages'));
  },
  hasPermission: async () => (await Notifications.getPermissionsAsync()).granted,
  requestPermission: async () => {
    const {granted} = await Notifications.requestPermissionsAsync();
    if (!granted) throw new Error('Failed to grant permission');
  },
  getToken: () => getToken(getMessaging()),
  onTokenRefresh: (listener) => onTokenRefresh(getMessaging(), listener),
  createChannel: async ({id, description}) => {
    Notifications.setNotificationHandler({
      handleNotification: async ({request}) => {
        const isOwn = request.identifier.startsWith(OWN);
        return {shouldShowBanner: isOwn, shouldShowList: isOwn, shouldPlaySound: isOwn, shouldSetBadge: false};
      },
    });
    const importance = Notifications.AndroidImportance.MAX;
    await Notifications.setNotificationChannelAsync(id, {name: description, description, importance});
  },
  show: async ({id, title, body, data}, channelId) => {
    await Notifications.scheduleNotificationAsync({
      identifier: OWN + id,
      content: {title, body, data, autoDismiss: true},
      trigger: {channelId},
    });
  },
  clear: async () => {
    await Notifications.dismissAllNotificationsAsync();
    await Notifications.setBadgeCountAsync(0);
  },
  onReceived: (listener) => onMessage(getMessaging(), (message) => listener(fromRemote(message))),
  onOpened: (listener) => {
    const stopRemote = onNotificationOpenedApp(getMessaging(), (message) => listener(fromRemote(message)));
    const own = Notifications.addNotificationResponseReceivedListener((response) => {
      const message = fromOwn(response);
      if (message) listener(message);
    });
    return () => {
      stopRemote();
      own.remove();
    };
  },
  getInitial: async () => {
    const remote = await getInitialNotification(getMessaging());
    if (remote) return fromRemote(remote);
    const response = Notifications.getLastNotificationResponse();
    Notifications.clearLastNotificationResponse();
    return response && fromOwn(response);
  },
};
