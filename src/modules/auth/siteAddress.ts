import type {MessageKey} from '#/core/i18n/t';
import {StringUtils} from '#/core/utils/StringUtils';

/** The address of a site as the app keeps it, from what somebody typed. */
export const normaliseAddress = (typed = ''): string => {
  const address = typed.trim();
  const hasScheme = address.includes('http://') || address.includes('https://');
  const complete = !hasScheme && StringUtils.isBaseURL(address) ? `https://${address}` : address;
  return complete.endsWith('/') ? complete.slice(0, -1) : complete;
};

/** What is wrong with a site's address; null for one that can be tried. */
export const findAddressFault = (address: string): MessageKey | null => {
  if (!address) return 'auth.error.enterDomain';
  return StringUtils.isBaseURL(address) ? null : 'auth.error.notValidDomain';
};
