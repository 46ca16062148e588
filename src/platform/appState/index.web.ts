import type {PlatformAppState} from './types';

export const appState: PlatformAppState = {
  // A page that is closed or loaded again is gone before anything could be stored.
  endsWithoutNotice: true,
  isAway: () => document.visibilityState === 'hidden',
  subscribe: (listener) => {
    const tell = () => listener(document.visibilityState === 'hidden' ? 'background' : 'active');
    document.addEventListener('visibilitychange', tell);
    return () => document.removeEventListener('visibilitychange', tell);
  },
};
