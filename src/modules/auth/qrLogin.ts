import {StringUtils} from '#/core/utils/StringUtils';

import type {QrLoginPayload} from './types';

const PAIR = /[?&]([^=#?&]+)=([^&#]*)/g;

/** Parses a site's login code: an address whose query names the site. Nothing is decoded. Null for any other code. */
export const parseQrLogin = (text: string): QrLoginPayload | null => {
  const values = Object.fromEntries([...text.matchAll(PAIR)].map(([, key, value]) => [key, value]));
  return StringUtils.isValidURL(values.domain) ? (values as QrLoginPayload) : null;
};
