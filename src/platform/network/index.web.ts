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
    const tell = () => listener(getConnectionType());
    tell();
    window.addEventListener('online', tell);
    window.addEventListener('offline', tell);
    return () => {
      window.removeEventListener('online', tell);
      window.removeEventListener('offline', tell);
    };
  },
};
