import type {Network} from './types';

type Connection = {type?: string};

// Few browsers report the type of connection, but all report whether there is one.
const getConnectionType = () => {
  if (!navigator.onLine) return 'none';
  const type = (navigator as {connection?: Connection}).connection?.type;
  return type && type !== 'none' ? type : 'wifi';
};

export const network: Network = {
  subscribe: (listener) => {
    const notify = () => listener(getConnectionType());
    notify();
    window.addEventListener('online', notify);
    window.addEventListener('offline', notify);
    return () => {
      window.removeEventListener('online', notify);
      window.removeEventListener('offline', notify);
    };
  },
};
