import type {PlatformAppState} from './types';

export const appState: PlatformAppState = {
  subscribe: (listener) => {
    const tell = () => listener(document.visibilityState === 'hidden' ? 'background' : 'active');
    document.addEventListener('visibilitychange', tell);
    return () => document.removeEventListener('visibilitychange', tell);
  },
};
