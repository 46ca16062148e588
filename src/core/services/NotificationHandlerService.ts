import {KeyValueStore} from '#/core/store/KeyValueStore';
import {describeError} from '#/core/utils/describeError';
import {push} from '#/platform/push';
import type {PushMessage} from '#/platform/push/types';

import {DeepLinks} from './DeepLinks';

const CHANNEL = {id: 'default', description: 'default channel'};
const ACTIVITIES = ['Activity', 'ActivityInCase'];

const FOLLOWED_KEY = 'followedMessage';

/** Leads to the record that a tapped notification is about, unless that is an activity which no longer exists. */
const openRecord = ({id, data}: PushMessage) => {
  void KeyValueStore.save(FOLLOWED_KEY, id);
  if (!data?.entity) return;
  const isDeleted = data.body?.includes('delet');
  if (isDeleted && ACTIVITIES.includes(data.entity)) return;
  DeepLinks.handleDeepLink({link: data.entity, payload: data.id});
};

/** Shows what comes and opens what is tapped, for as long as the app runs. */
export class NotificationHandlerService {
  /** What ends each of the listeners. */
  listeners: (() => void)[] = [];

  async configure() {
    await push.createChannel(CHANNEL);
    this.listeners = [
      // The phone shows nothing by itself while the app is in front.
      push.onReceived((message) => {
        push.show(message, CHANNEL.id).catch((error) => console.log(`Notification error: ${describeError(error)}`));
      }),
      push.onOpened((message) => {
        console.log('NOTIFICATION OPENED:', message.id);
        openRecord(message);
      }),
    ];
    // A phone names the one that was tapped last also when the app starts again by itself: in another language, or because
    // Android had ended it.
    const initial = await push.getInitial();
    if (initial && initial.id !== (await KeyValueStore.get(FOLLOWED_KEY))) openRecord(initial);
  }
}
