import type {AuthApi} from '#/core/api/AuthApi';
import {AuthError, InstallError} from '#/core/api/authErrors';
import {call, put} from '#/core/store/effects';
import {describeError} from '#/core/utils/describeError';

import {Actions} from '../actions';

/** Checks a site before a login, and the user's phone number during one. Screens read the results from the state. */
export const createChecks = (authApi: AuthApi) => ({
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
});
