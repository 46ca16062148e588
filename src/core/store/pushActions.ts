import type {Id} from '#/core/utils/values';

import {createModuleActions} from './moduleActions';

// What the push service tells the `global` and `more` modules. It stands here so that the service needs no module.

export const {Actions: PushActions, ActionTypes: PushActionTypes} = createModuleActions('GLOBAL', {
  setPushToken: (token: string) => ({token}),
  setPushTokenSent: (tokenSent: boolean) => ({tokenSent}),
  /** Queues the removal of the token from the site it was registered on. */
  setPushTokenDisable: (token: string, userId: Id, domain: string) => ({token, userId, domain}),
  /** The phone has a token, maybe the one already known. */
  onUpdatePushToken: (token: string) => ({token}),
});

export const TOGGLE_NOTIFY = 'TOGGLE_NOTIFY';

/** The user has said whether this phone shall get messages. Its type bears no module's name. */
export const chooseNotifications = (value: boolean) => ({type: TOGGLE_NOTIFY, value});
