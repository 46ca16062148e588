import type {PushMessage} from '#/platform/push/types';

import {DeepLinks} from './DeepLinks';
import {NotificationHandlerService} from './NotificationHandlerService';

const {push} = (globalThis as any).fernhopPlatform as {
  push: {initial: PushMessage | null; open: (message: PushMessage) => void};
};
const message = (id: string): PushMessage => ({id, title: '', body: '', data: {entity: 'Event', id}});

test("a restarted app doesn't open the tapped message again", async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const opened: unknown[] = [];
  jest.spyOn(DeepLinks, 'handleDeepLink').mockImplementation(({payload}) => void opened.push(payload));
  /** At every start, the phone reports the message that was tapped last. */
  const start = async () => {
    const service = new NotificationHandlerService();
    await service.configure();
    return () => service.listeners.forEach((stop) => stop());
  };
  push.initial = message('1');
  const end = await start();
  end();
  (await start())();
  expect(opened).toEqual(['1']);

  const endLast = await start();
  push.initial = message('2');
  push.open(push.initial);
  endLast();
  (await start())();
  expect(opened).toEqual(['1', '2']);
});
