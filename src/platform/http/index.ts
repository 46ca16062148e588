import type {Http} from './types';

export const http: Http = {
  request: (address, {cache, headers, ...init}) =>
    fetch(address, {
      ...init,
      // Phones ignore the `cache` option.
      headers: cache === 'no-store' ? {...headers, 'Cache-Control': 'no-cache'} : headers,
      redirect: 'manual',
    }),
};
