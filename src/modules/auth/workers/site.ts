import type {AuthApi} from '#/core/api/AuthApi';
import {currentAddress} from '#/core/api/redirects';
import type {RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import {call, race, take} from '#/core/store/effects';
import {GlobalActionTypes} from '#/core/store/globalActions';
import type {Steps} from '#/core/store/moduleSaga';
import type {Id} from '#/core/utils/values';

import {ActionTypes} from '../actions';

/** The paths of a Quillery site's API depend on its content-management system. */
const pathsOf = (cms?: string): {path: string; publicPath: string} => {
  const config = AppConfig.quilleryApi;
  switch (cms) {
    case 'WordPress':
      return {path: config.wpPath, publicPath: config.publicPathOnWP};
    case 'Joomla':
      return {path: config.joomlaPath, publicPath: config.publicPathOnJoomla};
    case 'Drupal8':
      return {path: config.drupal8Path, publicPath: config.publicPathOnDrupal8};
    default:
      return {path: config.path, publicPath: config.publicPath};
  }
};

/** Sets the site's address. `restPath` is the REST address that the site has returned, if any. */
export const setSiteAddress = (restApi: RestApi, domain: string, cms?: string, restPath?: string) => {
  const {path, publicPath} = pathsOf(cms);
  restApi.setServer(domain, restPath || path, publicPath);
};

export const setKeys = (restApi: RestApi, user: {apiKey: string; siteKey: string; userId: Id}) => {
  restApi.setApiKey(user.apiKey);
  restApi.setSiteKey(user.siteKey);
  restApi.setUserId(user.userId);
};

export const forgetKeys = (restApi: RestApi) => setKeys(restApi, {apiKey: '', siteKey: '', userId: 0});

/** Runs requests for a visitor. They are cancelled by a login or reset, as a late response would interfere with it. */
export function* asVisitor(run: Steps) {
  yield* race({run: call(run), isOver: take([GlobalActionTypes.RESET, ActionTypes.LOGIN_REQUEST])});
}

/** Returns the site's public settings, or undefined if it has none. */
export const readPublicSettings = async (authApi: AuthApi, domain: string) => {
  authApi.setServer(domain);
  const settings = await authApi.publicAccess();
  // Keeps the address after redirects, so that later starts don't send a password unencrypted before they reach https.
  return settings && {...settings, domain: currentAddress(domain)};
};
