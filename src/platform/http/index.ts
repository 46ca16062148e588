import type {Http} from './types';

export const http: Http = {
  request: (address, {cache, headers, ...init}) =>
    fetch(address, {
      ...init,
      // `cache` itself never reaches the phone's network code.
      headers: cache === 'no-store' ? {...headers, 'Cache-Control': 'no-cache'} : headers,
      redirect: 'manual',
    }),
};
