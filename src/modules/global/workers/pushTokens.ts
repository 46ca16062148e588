import type {AuthApi} from '#/core/api/AuthApi';
import {all, call, put, select} from '#/core/store/effects';
import {guarded, type Steps} from '#/core/store/moduleSaga';
import {isSet} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {Actions} from '../actions';
import type {GlobalApi} from '../api';
import {Selectors} from '../slice';
import type {PushTokenRemoval} from '../types';

/** Keeps the server in step with the phone's push token, also on sites that the user has left. */
export const createPushTokens = (api: GlobalApi, authApi: AuthApi, saveData: Steps) => {
  function* sendPushToken(token: string, isActive: boolean) {
    yield* guarded('sendPushToken error', function* () {
      const userId = yield* select(AuthSelectors.userId);
      const domain = yield* select(AuthSelectors.domain);
      if (!token || !isSet(userId)) return;
      yield* call(() => api.sendPushToken(token, userId, isActive));
      if (token !== (yield* select(Selectors.state)).pushToken) {
        // The user has switched messages off meanwhile, and that request may have reached the site first.
        yield* put(Actions.setPushTokenDisable(token, userId, domain));
        return;
      }
      yield* put(Actions.setPushTokenSent(true));
      // A removal that is still queued from an earlier logout would unregister the phone again.
      yield* put(Actions.setPushTokenDisableSuccess({token, userId, domain}));
    });
  }

  /** A token that a site doesn't remove stays in the queue, and doesn't block the others. */
  function* disableToken(entry: PushTokenRemoval) {
    yield* guarded('disableTokensStack error', function* () {
      yield* call(() => authApi.disablePushToken(entry.token, entry.userId, entry.domain));
      yield* put(Actions.setPushTokenDisableSuccess(entry));
      yield* saveData();
    });
  }

  /** Removes the queued tokens, each on its own site. */
  function* disableTokensStack() {
    const queue = yield* select(Selectors.pushTokenDisable);
    yield* all(queue.filter(({token}) => token).map((entry) => call(disableToken, entry)));
  }

  return {
    sendPushToken,
    disableTokensStack,

    *onUpdatePushToken({token}: {token: string}) {
      const {pushToken} = yield* select(Selectors.state);
      if (token === pushToken) return;
      yield* put(Actions.setPushToken(token));
      yield* put(Actions.setPushTokenSent(false));
      yield* sendPushToken(token, true);
    },

    /** Called at a logout, while the user and the site are still known. */
    *setPushTokenDisable() {
      yield* guarded('setPushTokenDisable error', function* () {
        const {pushToken} = yield* select(Selectors.state);
        const userId = yield* select(AuthSelectors.userId);
        const domain = yield* select(AuthSelectors.domain);
        if (!pushToken || !isSet(userId)) return;
        // The worker that watches this action empties the queue.
        yield* put(Actions.setPushTokenDisable(pushToken, userId, domain));
      });
    },
  };
};
