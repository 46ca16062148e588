import {call, put, select, spawn} from 'typed-redux-saga/macro';

import type {Cookie} from '#/core/api/AuthApi';
import {AuthError} from '#/core/api/authErrors';
import {AppConfig} from '#/core/config/AppConfig';
import {Notifications} from '#/core/services/Notifications';
import type {WorkerDependencies} from '#/core/store/FeatureModule';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {untilReset} from '#/core/store/moduleSaga';
import {describeError} from '#/core/utils/describeError';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {siteHost} from '#/core/utils/siteHost';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {SharedSagas as GlobalSagas} from '#/modules/global';
import {Selectors as GlobalSelectors} from '#/modules/global/slice';
import {cookies} from '#/platform/cookies';

import {Actions} from '../actions';
import type {LoginPayload} from '../types';
import {forgetKeys, pointAt, readPublicSettings, setKeys} from './site';
import {REST_ADDRESS_KEY, type SaveThenPut} from './storage';

const NEEDED_PERMISSIONS = ['contact.view.my', 'access.accessQuillery'];

const hostOf = (address: unknown) => {
  const text = String(address ?? '');
  return siteHost(/^https?:/i.test(text) ? text : `https://${text.replace(/^\./, '')}`).replace(/:\d+$/, '');
};

/** The site's web pages open in the app as the user who logged in. Other sites' pages are none of its business. */
export const setCookies = (site: string, records: Cookie[] | undefined) => {
  for (const {domain, attributes} of records ?? []) {
    if (hostOf(domain) !== hostOf(site)) continue;
    for (const [name, value] of Object.entries(attributes ?? {})) {
      cookies.set(domain, name, value).then(
        () => console.log(`Cookie set: ${domain} ${name}`),
        (error) => console.warn(`COOKIE ERROR: ${domain} ${name}: ${describeError(error)}`),
      );
    }
  }
};

/** Why a user whose login and password are right still can't use the app on this site. */
function* findRefusal() {
  const system = yield* select(GlobalSelectors.system);
  if (!QuilleryUtils.isExtensionVersion(AppConfig.global.minExtVersion, system)) {
    return Object.keys(system).length
      ? Actions.loginFailure('MIN_EXTENSION_VERSION')
      : Actions.checkInstallFailure('NOT_INSTALLED_CRM_OR_EXT');
  }
  const permission = yield* select(GlobalSelectors.permission);
  const isAllowed = QuilleryUtils.isPermission(NEEDED_PERMISSIONS, permission);
  return isAllowed ? null : Actions.checkInstallFailure('NO_PERMISSIONS');
}

export const createLogin = ({restApi, authApi, keyValueStore}: WorkerDependencies, saveThenPut: SaveThenPut) => {
  /** A failed login may leave the site unknown, yet its public area and its rules for new accounts are still needed. */
  function* refreshPublicInfo(domain: string) {
    try {
      const settings = yield* call(readPublicSettings, authApi, domain);
      if (!settings) return;
      yield* put(Actions.fetchPublicInfoSuccess(settings));
      pointAt(restApi, domain, settings.cms);
      yield* GlobalSagas.setSystemInfo(settings);
      yield* GlobalSagas.setPublicPermission(settings);
    } catch (error) {
      yield* put(Actions.publicAccessFailure((error as Error).message));
    }
  }

  function* logIn({email, password, domain, code}: LoginPayload) {
    yield* put(Actions.loginRequestStarted());
    try {
      authApi.setServer(domain);
      const login = yield* call(() => authApi.login(email, password, code));
      const restAddress = login.absolute_rest_url || login.rest_path;
      pointAt(restApi, domain, login.cms, restAddress);
      setKeys(restApi, login);

      yield* GlobalSagas.fetchBackendEnabledComponents();
      yield* GlobalSagas.getPermission();
      yield* GlobalSagas.getSystemInfo();
      yield* GlobalSagas.fetchOrderedTabs({switchToTabs: false});

      const refusal = yield* findRefusal();
      if (refusal) {
        forgetKeys(restApi);
        yield* put(refusal);
        return;
      }
      if (restAddress) yield* call(keyValueStore.save, REST_ADDRESS_KEY, restAddress);
      yield* saveThenPut(Actions.loginSuccess({...login, domain}));
      setCookies(domain, login.cookies);
      yield* put(ContactsActions.fetchUserData(login.userId));
      yield* GlobalSagas.saveData();
    } catch (error) {
      forgetKeys(restApi);
      // Its answer counts only until the next login, choice of a site or logout, which all begin with a reset.
      yield* spawn(untilReset, () => refreshPublicInfo(domain));
      yield* put(Actions.loginFailure(error instanceof AuthError ? error.kind : (error as Error).message));
      return;
    }
    yield* call(() => Notifications.requestToken());
  }

  return {
    *loginRequest({playload}: {playload: LoginPayload}) {
      yield* put({type: GlobalActionTypes.RESET});
      yield* untilReset(() => logIn(playload));
    },
  };
};
