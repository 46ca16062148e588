import type {PlatformAppState} from './types';

const current = () => (document.visibilityState === 'hidden' ? 'background' : 'active');

export const appState: PlatformAppState = {
  // A page that is closed or reloaded ends before anything can be stored.
  endsWithoutNotice: true,
  current,
  subscribe: (listener) => {
    const tell = () => listener(current());
    document.addEventListener('visibilitychange', tell);
    return () => document.removeEventListener('visibilitychange', tell);
  },
};
