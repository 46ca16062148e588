import type {Schedule} from './types';

export const schedule: Schedule = {
  // Uses a message, as browsers delay timers in hidden pages.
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
