import {AppState} from 'react-native';

import type {Schedule} from './types';

export const schedule: Schedule = {
  pause: () =>
    new Promise((resolve) => {
      if (AppState.currentState !== 'active') return resolve();
      const finish = () => {
        clearTimeout(timer);
        subscription.remove();
        resolve();
      };
      const timer = setTimeout(finish, 0);
      const subscription = AppState.addEventListener('change', finish);
    }),
};
