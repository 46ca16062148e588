import type {Id} from '#/core/utils/values';

import {createModuleActions} from './moduleActions';

// Actions of the push service for the `global` and `more` modules. Defined here, as services can't import modules.

export const {Actions: PushActions, ActionTypes: PushActionTypes} = createModuleActions('GLOBAL', {
  setPushToken: (token: string) => ({token}),
  setPushTokenSent: (tokenSent: boolean) => ({tokenSent}),
  /** Queues the removal of the token from the site it was registered on. */
  setPushTokenDisable: (token: string, userId: Id, domain: string) => ({token, userId, domain}),
  /** The phone's push token, which may be the one already known. */
  onUpdatePushToken: (token: string) => ({token}),
});

export const TOGGLE_NOTIFY = 'TOGGLE_NOTIFY';

/** The user has chosen whether this phone gets push messages. The type has no module's prefix. */
export const chooseNotifications = (value: boolean) => ({type: TOGGLE_NOTIFY, value});
