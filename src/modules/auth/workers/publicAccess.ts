import {InstallError} from '#/core/api/authErrors';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import {isSaving} from '#/core/navigation/unsavedInput';
import {call, delay, fork, join, put, race, select, spawn, take} from '#/core/store/effects';
import type {WorkerDependencies} from '#/core/store/FeatureModule';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {guarded, type Steps} from '#/core/store/moduleSaga';
import {AlertUtils} from '#/core/utils/AlertUtils';
import {describeError} from '#/core/utils/describeError';
import {isSet} from '#/core/utils/values';
import {SharedSagas as GlobalSagas} from '#/modules/global';
import {Actions as GlobalActions} from '#/modules/global/actions';
import {dialogs} from '#/platform/dialogs';
import {otherWindows} from '#/platform/otherWindows';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import {asVisitor, readPublicSettings, setSiteAddress} from './site';
import {AUTH_KEY, type SaveThenPut} from './storage';

/** How long a logout waits for the login screen before it deletes the user's data anyway. */
const MAX_SWITCH_MS = 1000;

/** How long a logout blocks the login form. The site's public area may come later. */
const MAX_BLOCKING_MS = 3000;
const NO_SETTINGS = 'The site gave no public settings';

type AuthSteps = {saveThenPut: SaveThenPut; saveAuthData: Steps};

/** Choosing a site and logging out, which both lead to the site's public area. */
export const createPublicAccess = (dependencies: WorkerDependencies, {saveThenPut, saveAuthData}: AuthSteps) => {
  const {restApi, authApi, keyValueStore} = dependencies;

  /** Fetches and stores what the site shows and allows without a login. */
  function* fetchPublicSettings(domain: string) {
    const settings = yield* call(readPublicSettings, authApi, domain);
    if (!settings) throw new Error(NO_SETTINGS);
    setSiteAddress(restApi, settings.domain, settings.cms);
    yield* GlobalSagas.setSystemInfo(settings);
    yield* GlobalSagas.setPublicPermission(settings);
    yield* GlobalSagas.fetchBackendEnabledComponents(settings.quillery_enable_components);
    yield* GlobalSagas.fetchNewsLink(settings.news_rss_feed_url);
    yield* GlobalSagas.fetchTimezoneUTCOffset(settings.time_zone_utc_offset);
    // `call`, not `yield*`: it waits for the save, which `saveData` only forks.
    yield* call(GlobalSagas.saveData);
    // `publicAccessSuccess` depends on the components, so they are set first.
    yield* put(Actions.setPublicComponents(settings));
    yield* saveThenPut(Actions.publicAccessSuccess(settings));
  }

  /** Fetches the public settings for the login form, unless they are known. Not all of them are stored. */
  function* ensurePublicSettings(domain: string) {
    if (isSet((yield* select(Selectors.state)).extensionHasRightName)) return;
    yield* asVisitor(() => guarded('PUBLIC ACCESS ERROR', () => fetchPublicSettings(domain)));
  }

  /** Fetches the public settings, and reports a failure to the login screen. */
  function* fetchPublicAccess(domain: string) {
    try {
      yield* fetchPublicSettings(domain);
    } catch (error) {
      console.warn(`PUBLIC ACCESS ERROR: ${describeError(error)}`);
      yield* put(
        error instanceof InstallError
          ? Actions.checkInstallFailure(error.kind)
          : Actions.publicAccessFailure((error as Error).message),
      );
    }
  }

  /** Fetches the public settings while the form is blocked, which must not take long on a bad connection. */
  function* fetchBehindForm(domain: string) {
    // Only after the reset, which has cancelled everything that waits for a response: users would see errors otherwise.
    restApi.cancelAll();
    // Stored first, so that the next start knows the site even if it can't be reached now.
    yield* saveAuthData();
    const fetching = yield* fork(fetchPublicAccess, domain);
    const {isLate} = yield* race({fetched: join(fetching), isLate: delay(MAX_BLOCKING_MS)});
    if (isLate) yield* put(Actions.publicAccessFailure(NO_SETTINGS));
  }

  /** Deletes everything about the former user and site, then fetches the new site's public settings. */
  function* enterSite(domain: string, askSite: typeof fetchPublicAccess) {
    yield* put(GlobalActions.setKeyValue({key: 'publicNewsRssLink', value: ''}));
    yield* put({type: GlobalActionTypes.RESET});
    if (!domain) return;
    yield* put(Actions.publicAccessRequestStarted(domain));
    yield* asVisitor(() => askSite(domain));
  }

  let isLoggingOut = false;

  /**
   * Tells users why they see the login screen, and whether a save was interrupted. Waits for the reset, since the
   * logout closes all dialogs first.
   */
  function* explainLogout() {
    const loss = isSaving() ? ` ${t('auth.alert.loginEndedUnsaved')}` : '';
    yield* take(GlobalActionTypes.RESET);
    isLoggingOut = false;
    const message = t('auth.alert.loginEndedMessage') + loss;
    yield* call(() => AlertUtils.alertNoteAsync(t('auth.alert.loginEndedTitle'), message));
  }

  return {
    ensurePublicSettings,

    /** Fetches what couldn't be fetched at the start or the logout, without a connection. */
    *retryPublicSettings() {
      const {domain, inProgress, checkInstallInProgress} = yield* select(Selectors.state);
      const isBusy = inProgress || checkInstallInProgress;
      if (domain && !isBusy && !(yield* select(Selectors.isLoggedIn))) yield* ensurePublicSettings(domain);
    },

    *publicAccessRequest({playload}: {playload: {domain: string}}) {
      yield* enterSite(playload.domain, fetchPublicAccess);
    },

    *logout() {
      const domain = yield* select(Selectors.domain);
      // An open dialog belongs to what the user was doing.
      dialogs.dismissAll();
      // First of all: users may close the app once they see the login, and the next start must not let them in.
      yield* guarded('FORGET LOGIN ERROR', function* () {
        yield* call(keyValueStore.delete, AUTH_KEY);
      });
      yield* guarded('LOGOUT ERROR', function* () {
        const props = {toMainLogin: true, domainAlternative: domain, withoutRedirectToPublic: true};
        yield* race({
          shown: call(() => NavigationService.switchToScreen('auth.Login', props)),
          late: delay(MAX_SWITCH_MS),
        });
      });
      yield* GlobalSagas.setPushTokenDisable();
      yield* enterSite(domain, fetchBehindForm);
    },

    /** Called when the server no longer knows the user's key. */
    *onWrongApiKey() {
      // A logout here would delete the data of the new user, who has logged in in another window.
      if (otherWindows.isReplaced()) return;
      if (!(yield* select(Selectors.isLoggedIn)) || isLoggingOut) return;
      isLoggingOut = true;
      yield* spawn(explainLogout);
      yield* put(Actions.logout());
    },
  };
};
