import {KeyValueStore} from '#/core/store/KeyValueStore';
import {describeError} from '#/core/utils/describeError';
import {push} from '#/platform/push';
import type {PushMessage} from '#/platform/push/types';

import {DeepLinks} from './DeepLinks';

const CHANNEL = {id: 'default', description: 'default channel'};
const ACTIVITIES = ['Activity', 'ActivityInCase'];

const FOLLOWED_KEY = 'followedMessage';

/** Opens the record of a tapped notification, unless it is a deleted activity. */
const openRecord = ({id, data}: PushMessage) => {
  void KeyValueStore.save(FOLLOWED_KEY, id);
  if (!data?.entity) return;
  const isDeleted = data.body?.includes('delet');
  if (isDeleted && ACTIVITIES.includes(data.entity)) return;
  DeepLinks.handleDeepLink({link: data.entity, payload: data.id});
};

/** Shows notifications that arrive while the app is running, and opens the records of those that are tapped. */
export class NotificationHandlerService {
  /** Functions that remove the listeners. */
  listeners: (() => void)[] = [];

  async configure() {
    await push.createChannel(CHANNEL);
    this.listeners = [
      // Phones don't show notifications themselves while the app is in the foreground.
      push.onReceived((message) => {
        push.show(message, CHANNEL.id).catch((error) => console.log(`Notification error: ${describeError(error)}`));
      }),
      push.onOpened((message) => {
        console.log('NOTIFICATION OPENED:', message.id);
        openRecord(message);
      }),
    ];
    // Phones report the last tapped notification again when the app restarts: after a change of language, or because
    // Android has stopped it.
    const initial = await push.getInitial();
    if (initial && initial.id !== (await KeyValueStore.get(FOLLOWED_KEY))) openRecord(initial);
  }
}
