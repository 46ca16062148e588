import {StringUtils} from '#/core/utils/StringUtils';

import type {QrLoginPayload} from './types';

const PAIR = /[?&]([^=#?&]+)=([^&#]*)/g;

/**
 * Reads a site's login code: an address whose query names the site. Nothing is decoded. Null for any other code: of an
 * address in several lines people would see the first one, and their password would go to the whole of it.
 */
export const parseQrLogin = (text: string): QrLoginPayload | null => {
  const values = Object.fromEntries([...text.matchAll(PAIR)].map(([, key, value]) => [key, value]));
  const isAddress = StringUtils.isValidURL(values.domain) && !/\s/.test(values.domain.trim());
  return isAddress ? (values as QrLoginPayload) : null;
};
