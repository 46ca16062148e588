import type {Action} from 'redux';

export const AUTH_KEY = 'auth-data';

/** The REST address that a site may return at the login. Kept apart, as the format of the stored login is fixed. */
export const REST_ADDRESS_KEY = 'rest-address';

/**
 * Stores the state that follows from an action, then puts the action, which opens the app for a user or visitor. If the
 * app is closed right then, it opens in the same place again.
 */
export type SaveThenPut = (action: Action) => Generator<any, void, any>;
