import type {AuthApi} from '#/core/api/AuthApi';
import {presentAddress} from '#/core/api/redirects';
import {call, race, take} from '#/core/store/effects';

import type {RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import {GlobalActionTypes} from '#/core/store/globalActions';
import type {Steps} from '#/core/store/moduleSaga';
import type {Id} from '#/core/utils/values';

import {ActionTypes} from '../actions';

/** A Quillery site answers under other paths in each content-management system. */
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

/** Points both clients at a site. `restPath` is the REST address that the site named itself, if it did. */
export const pointAt = (restApi: RestApi, domain: string, cms?: string, restPath?: string) => {
  const {path, publicPath} = pathsOf(cms);
  restApi.setServer(domain, restPath || path, publicPath);
};

export const setKeys = (restApi: RestApi, user: {apiKey: string; siteKey: string; userId: Id}) => {
  restApi.setApiKey(user.apiKey);
  restApi.setSiteKey(user.siteKey);
  restApi.setUserId(user.userId);
};

export const forgetKeys = (restApi: RestApi) => setKeys(restApi, {apiKey: '', siteKey: '', userId: 0});

/** Runs what is asked for a visitor until there is none any more: a late answer would get into the login's way. */
export function* asVisitor(run: Steps) {
  yield* race({run: call(run), isOver: take([GlobalActionTypes.RESET, ActionTypes.LOGIN_REQUEST])});
}

/** What the site tells everybody; undefined when it tells nothing. */
export const readPublicSettings = async (authApi: AuthApi, domain: string) => {
  authApi.setServer(domain);
  const settings = await authApi.publicAccess();
  // Later starts ask at once where it answered now: no password goes in the open to an address that leads on to https.
  return settings && {...settings, domain: presentAddress(domain)};
};
