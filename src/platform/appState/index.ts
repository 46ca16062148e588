import {AppState} from 'react-native';

import type {AppStateStatus, PlatformAppState} from './types';

const toStatus = (state: string): AppStateStatus => (state === 'active' || state === 'background' ? state : 'inactive');

export const appState: PlatformAppState = {
  endsWithoutNotice: false,
  current: () => toStatus(AppState.currentState),
  subscribe: (listener) => {
    const subscription = AppState.addEventListener('change', (state) => listener(toStatus(state)));
    return () => subscription.remove();
  },
};
