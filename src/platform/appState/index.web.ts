import type {PlatformAppState} from './types';

const current = () => (document.visibilityState === 'hidden' ? 'background' : 'active');

export const appState: PlatformAppState = {
  // A page that is closed or reloaded ends before anything can be stored.
  endsWithoutNotice: true,
  current,
  subscribe: (listener) => {
    const notify = () => listener(current());
    document.addEventListener('visibilitychange', notify);
    return () => document.removeEventListener('visibilitychange', notify);
  },
};
