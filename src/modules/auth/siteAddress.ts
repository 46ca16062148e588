import type {MessageKey} from '#/core/i18n/t';
import {StringUtils} from '#/core/utils/StringUtils';

/** Adds "https://" to an address without a scheme, and removes a slash at its end. */
export const normaliseAddress = (typed = ''): string => {
  const address = typed.trim();
  const hasScheme = address.includes('http://') || address.includes('https://');
  const complete = !hasScheme && StringUtils.isBaseURL(address) ? `https://${address}` : address;
  return complete.endsWith('/') ? complete.slice(0, -1) : complete;
};

/** Returns what is wrong with a site's address, or null if it's valid. */
export const findAddressError = (address: string): MessageKey | null => {
  if (!address) return 'auth.error.enterDomain';
  return StringUtils.isBaseURL(address) ? null : 'auth.error.notValidDomain';
};
