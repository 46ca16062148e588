import {AppState} from 'react-native';

import type {AppStateStatus, PlatformAppState} from './types';

const toStatus = (state: string): AppStateStatus => (state === 'active' || state === 'background' ? state : 'inactive');

export const appState: PlatformAppState = {
  endsWithoutNotice: false,
  isAway: () => AppState.currentState === 'background',
  subscribe: (listener) => {
    const subscription = AppState.addEventListener('change', (state) => listener(toStatus(state)));
    return () => subscription.remove();
  },
};
