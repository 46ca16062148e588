import {t} from '#/core/i18n/t';

import {QuilApiError} from './RestApi';

/**
 * What the user is told of a request that failed: the site's own words when it refused, that the site was out of reach,
 * or that something is wrong there.
 */
export const siteMessage = (error: unknown): string => {
  const otherwise = t('emptyStates.updateExtensionTitle');
  if (!(error instanceof QuilApiError)) return otherwise;
  if (error.kind === 'NETWORK_ERROR') return t('auth.error.networkForCustomApp');
  return error.kind === 'API_ERROR' && error.message !== error.kind ? error.message : otherwise;
};
