import {KindError} from '#/core/api/errors';
import {currentAddress} from '#/core/api/redirects';
import {AppConfig} from '#/core/config/AppConfig';
import {Notifications} from '#/core/services/Notifications';
import {call, put, spawn} from '#/core/store/effects';
import type {WorkerDependencies} from '#/core/store/FeatureModule';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {untilReset} from '#/core/store/moduleSaga';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {SharedSagas as GlobalSagas} from '#/modules/global';
import {readSiteFacts, type SiteFacts} from '#/modules/global/siteFacts';

import {Actions} from '../actions';
import type {LoginData, LoginPayload} from '../types';
import {setKeys, setSiteAddress} from './site';
import {setCookies} from './siteCookies';
import {REST_ADDRESS_KEY, type SaveThenPut} from './storage';

const NEEDED_PERMISSIONS = ['contact.view.my', 'access.accessQuillery'];

/** Returns why a user with the right password still can't use the app on this site, or null. */
const findRefusal = ({system, permission}: SiteFacts) => {
  if (!QuilleryUtils.isExtensionVersion(AppConfig.global.minExtVersion, system)) {
    return Object.keys(system).length
      ? Actions.loginFailure('MIN_EXTENSION_VERSION')
      : Actions.checkInstallFailure('NOT_INSTALLED_CRM_OR_EXT');
  }
  const isAllowed = QuilleryUtils.isPermission(NEEDED_PERMISSIONS, permission);
  return isAllowed ? null : Actions.checkInstallFailure('NO_PERMISSIONS');
};

/** What the site has sent for an accepted login. */
type AcceptedLogin = {user: LoginData; facts: SiteFacts};

type Steps = {saveThenPut: SaveThenPut; ensurePublicSettings: (domain: string) => Generator<any, void, any>};

export const createLogin = (dependencies: WorkerDependencies, {saveThenPut, ensurePublicSettings}: Steps) => {
  const {restApi, authApi, keyValueStore} = dependencies;

  /** Uses a client of its own and leaves the state as it is, so that a refused visitor loses nothing. */
  function* tryLogin({email, password, domain, code}: LoginPayload) {
    yield* put(Actions.loginRequestStarted());
    try {
      authApi.setServer(domain);
      const login = yield* call(() => authApi.login(email, password, code));
      // The address after redirects: the next start sends the keys there, and must not send them unencrypted first.
      const site = currentAddress(domain);
      const user = {...login, domain: site, restAddress: login.absolute_rest_url || login.rest_path};
      const client = restApi.copy();
      setSiteAddress(client, site, user.cms, user.restAddress);
      setKeys(client, user);
      const facts = yield* call(readSiteFacts, client);
      const refusal = findRefusal(facts);
      if (!refusal) return {user, facts};
      yield* put(refusal);
    } catch (error) {
      yield* put(Actions.loginFailure(error instanceof KindError ? error.kind : (error as Error).message));
    }
    // This login may have cancelled an earlier request for them.
    yield* spawn(ensurePublicSettings, domain);
    return undefined;
  }

  function* switchUser({user, facts}: AcceptedLogin) {
    const {restAddress} = user;
    // The reset has cleared `inProgress`, which blocks the form.
    yield* put(Actions.loginRequestStarted());
    setSiteAddress(restApi, user.domain, user.cms, restAddress);
    setKeys(restApi, user);
    yield* GlobalSagas.storeSiteFacts(facts);
    if (restAddress) yield* call(keyValueStore.save, REST_ADDRESS_KEY, restAddress);
    yield* saveThenPut(Actions.loginSuccess(user));
    setCookies(user.domain, user.cookies);
    yield* put(ContactsActions.fetchUserData(user.userId));
    yield* GlobalSagas.saveData();
    yield* call(() => Notifications.requestToken());
  }

  return {
    *loginRequest({playload}: {playload: LoginPayload}) {
      let accepted: AcceptedLogin | undefined;
      yield* untilReset(function* () {
        accepted = yield* tryLogin(playload);
      });
      if (!accepted) return;
      const login = accepted;
      yield* put({type: GlobalActionTypes.RESET});
      yield* untilReset(() => switchUser(login));
    },
  };
};
