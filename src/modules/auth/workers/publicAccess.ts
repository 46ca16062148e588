import {call, delay, fork, join, put, race, select, spawn, take} from '#/core/store/effects';

import {InstallError} from '#/core/api/authErrors';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import {isSaving} from '#/core/navigation/unsavedInput';
import type {WorkerDependencies} from '#/core/store/FeatureModule';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {guarded, type Steps} from '#/core/store/moduleSaga';
import {AlertUtils} from '#/core/utils/AlertUtils';
import {describeError} from '#/core/utils/describeError';
import {isSet} from '#/core/utils/values';
import {SharedSagas as GlobalSagas} from '#/modules/global';
import {Actions as GlobalActions} from '#/modules/global/actions';
import {dialogs} from '#/platform/dialogs';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import {asVisitor, pointAt, readPublicSettings} from './site';
import {AUTH_KEY, type SaveThenPut} from './storage';

/** The user's data goes even if the login screen can't be drawn. */
const LONGEST_SWITCH_MS = 1000;

/** The next user can log in by then; what the site shows without a login may come later. */
const LONGEST_COVER_MS = 3000;
const NO_SETTINGS = 'The site gave no public settings';

type AuthSteps = {saveThenPut: SaveThenPut; saveAuthData: Steps};

/** Choosing a site and leaving it: both end with the site's public area. */
export const createPublicAccess = (dependencies: WorkerDependencies, {saveThenPut, saveAuthData}: AuthSteps) => {
  const {restApi, authApi, keyValueStore} = dependencies;

  /** Asks the site what it shows and allows to everybody, and keeps it. */
  function* takePublicSettings(domain: string) {
    const settings = yield* call(readPublicSettings, authApi, domain);
    if (!settings) throw new Error(NO_SETTINGS);
    pointAt(restApi, settings.domain, settings.cms);
    yield* GlobalSagas.setSystemInfo(settings);
    yield* GlobalSagas.setPublicPermission(settings);
    yield* GlobalSagas.fetchBackendEnabledComponents(settings.quillery_enable_components);
    yield* GlobalSagas.fetchNewsLink(settings.news_rss_feed_url);
    yield* GlobalSagas.fetchTimezoneUTCOffset(settings.time_zone_utc_offset);
    // Called, not just run: so it ends when all is stored.
    yield* call(GlobalSagas.saveData);
    // Whether there is a public area depends on its components, so those come first.
    yield* put(Actions.setPublicComponents(settings));
    yield* saveThenPut(Actions.publicAccessSuccess(settings));
  }

  /** The login form offers what a site shows and allows without a login, and not all of that is stored. */
  function* learnPublicSettings(domain: string) {
    if (isSet((yield* select(Selectors.state)).extensionHasRightName)) return;
    yield* asVisitor(() => guarded('PUBLIC ACCESS ERROR', () => takePublicSettings(domain)));
  }

  function* fetchPublicAccess(domain: string) {
    try {
      yield* takePublicSettings(domain);
    } catch (error) {
      console.warn(`PUBLIC ACCESS ERROR: ${describeError(error)}`);
      yield* put(
        error instanceof InstallError
          ? Actions.checkInstallFailure(error.kind)
          : Actions.publicAccessFailure((error as Error).message),
      );
    }
  }

  /** The login is covered while a site is asked. After a logout on a bad connection that must not last. */
  function* fetchBehindForm(domain: string) {
    // Not before the reset has ended all who wait for an answer: they would tell the user of failures.
    restApi.cancelAll();
    // The next start knows the site, even if it can't be reached now.
    yield* saveAuthData();
    const fetching = yield* fork(fetchPublicAccess, domain);
    const {isLate} = yield* race({fetched: join(fetching), isLate: delay(LONGEST_COVER_MS)});
    if (isLate) yield* put(Actions.publicAccessFailure(NO_SETTINGS));
  }

  /** Everything of the former user and site goes; then the site is asked what it shows to everybody. */
  function* enterSite(domain: string, askSite: typeof fetchPublicAccess) {
    yield* put(GlobalActions.setKeyValue({key: 'publicNewsRssLink', value: ''}));
    yield* put({type: GlobalActionTypes.RESET});
    if (!domain) return;
    yield* put(Actions.publicAccessRequestStarted(domain));
    yield* asVisitor(() => askSite(domain));
  }

  let isThrownOut = false;

  /**
   * Whoever finds a login in place of their form wants to know why, and what became of their input. The logout takes other
   * questions away first.
   */
  function* tellWhenOut() {
    const loss = isSaving() ? ` ${t('auth.alert.loginEndedUnsaved')}` : '';
    yield* take(GlobalActionTypes.RESET);
    isThrownOut = false;
    const message = t('auth.alert.loginEndedMessage') + loss;
    yield* call(() => AlertUtils.alertNoteAsync(t('auth.alert.loginEndedTitle'), message));
  }

  return {
    learnPublicSettings,

    /** Who had no connection at the start or the logout. */
    *learnLater() {
      const {domain, inProgress, checkInstallInProgress} = yield* select(Selectors.state);
      const isBusy = inProgress || checkInstallInProgress;
      if (domain && !isBusy && !(yield* select(Selectors.isLoggedIn))) yield* learnPublicSettings(domain);
    },

    *publicAccessRequest({playload}: {playload: {domain: string}}) {
      yield* enterSite(playload.domain, fetchPublicAccess);
    },

    *logout() {
      const domain = yield* select(Selectors.domain);
      // An open question is about what the user was doing.
      dialogs.dismissAll();
      // First of all: who sees the login may close the app, and must not find it open at the next start.
      yield* guarded('FORGET LOGIN ERROR', function* () {
        yield* call(keyValueStore.delete, AUTH_KEY);
      });
      yield* guarded('LOGOUT ERROR', function* () {
        const props = {toMainLogin: true, domainAlternative: domain, withoutRedirectToPublic: true};
        yield* race({
          shown: call(() => NavigationService.switchToScreen('auth.Login', props)),
          late: delay(LONGEST_SWITCH_MS),
        });
      });
      yield* GlobalSagas.setPushTokenDisable();
      yield* enterSite(domain, fetchBehindForm);
    },

    /** The server no longer knows the user's key. */
    *onWrongApiKey() {
      if (!(yield* select(Selectors.isLoggedIn)) || isThrownOut) return;
      isThrownOut = true;
      yield* spawn(tellWhenOut);
      yield* put(Actions.logout());
    },
  };
};
