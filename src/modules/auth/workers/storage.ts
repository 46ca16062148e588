import type {Action} from 'redux';

export const AUTH_KEY = 'auth-data';

/** A site may name its REST address at the login. It stands apart from the login, whose stored form is fixed. */
export const REST_ADDRESS_KEY = 'rest-address';

/**
 * Puts an action that opens the app for a user or a visitor, but not before what it remembers is stored: an app that is
 * closed in its first moment opens again in the same place.
 */
export type SaveThenPut = (action: Action) => Generator<any, void, any>;
