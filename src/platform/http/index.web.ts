import type {Http} from './types';

export const http: Http = {
  request: (address, init) => fetch(address, init),
};
