import {put} from 'typed-redux-saga/macro';

import {createModuleSaga} from '#/core/store/moduleSaga';

import {Actions} from './actions';
import {Selectors} from './slice';

export const SharedSagas = {
  /** Keeps the address of the renewal page that the site reports with its system info. */
  *fetchRenewalContributionPageUrl(url?: string) {
    if (url) yield* put(Actions.fetchRenewalContributionPageUrl(url));
    else console.warn('fetchRenewalContributionPageUrl ERROR');
  },
};

export const createSaga = createModuleSaga({
  storageKey: 'memberships-data',
  loadSuccess: Actions.loadSuccess,
  rehydration: Selectors.rehydration,
});
