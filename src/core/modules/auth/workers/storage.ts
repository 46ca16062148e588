export const AUTH_KEY = 'auth-data';

/** A site may name its REST address at the login. It stands apart from the login, whose stored form is fixed. */
export const REST_ADDRESS_KEY = 'rest-address';

export type SaveAuthData = () => Generator<any, void, any>;
