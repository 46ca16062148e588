import type {Schedule} from './types';

export const schedule: Schedule = {
  // A message to oneself: unlike timers it isn't held back in a hidden page.
  pause: () =>
    new Promise((resolve) => {
      if (typeof MessageChannel === 'undefined') return void setTimeout(resolve, 0);
      const {port1, port2} = new MessageChannel();
      port1.onmessage = () => {
        port1.close();
        resolve();
      };
      port2.postMessage(null);
    }),
};
