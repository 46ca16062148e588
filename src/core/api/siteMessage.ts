import {t} from '#/core/i18n/t';

import {QuilApiError} from './RestApi';

/**
 * The message for a failed request: the site's own words if it has refused, otherwise that the site can't be reached or
 * that something is wrong there.
 */
export const siteMessage = (error: unknown): string => {
  const otherwise = t('emptyStates.updateExtensionTitle');
  if (!(error instanceof QuilApiError)) return otherwise;
  if (error.kind === 'NETWORK_ERROR') return t('auth.error.networkForCustomApp');
  return error.kind === 'API_ERROR' && error.message !== error.kind ? error.message : otherwise;
};
