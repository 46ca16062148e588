import type {AuthApi} from '#/core/api/AuthApi';
import {AuthError, InstallError} from '#/core/api/authErrors';
import {call, put, select} from '#/core/store/effects';
import type {Steps} from '#/core/store/moduleSaga';
import {describeError} from '#/core/utils/describeError';

import {Actions} from '../actions';
import {Selectors} from '../slice';

/** Small operations around the login. Their screens read the outcome from the state. */
export const createAccount = (authApi: AuthApi, saveAuthData: Steps) => ({
  *isSiteAlive({playload: domain}: {playload: string}) {
    yield* put(Actions.checkInstallStarted());
    try {
      authApi.setServer(domain);
      yield* call(() => authApi.pingServer());
      yield* call(() => authApi.checkQuilSetup());
      yield* put(Actions.checkInstallSuccess());
    } catch (error) {
      console.warn(`ERROR: ${describeError(error)}`);
      const kind = error instanceof InstallError ? error.kind : 'NOT_INSTALLED_CRM_OR_EXT';
      yield* put(Actions.checkInstallFailure(kind));
    }
  },

  *phoneVerificationRequest({email, phone}: {email: string; phone: string}) {
    try {
      yield* call(() => authApi.phoneVerification(email, phone));
      yield* put(Actions.phoneVerificationSuccess());
    } catch (error) {
      const reason = error instanceof AuthError ? error.kind : (error as Error).message;
      yield* put(Actions.phoneVerificationFailure(reason));
    }
  },

  /** Saved each time: a start without a site clears the storage, and the tips have to stay hidden. */
  *setHideTips() {
    yield* put(Actions.hideTips());
    // During a logout, the login form opens before the reset. Saving now would store the former user's login again.
    if (!(yield* select(Selectors.isLoggedIn))) yield* saveAuthData();
  },
});
