import {KindError} from './errors';

const KINDS = [
  'UNKNOWN_ERROR',
  'NETWORK_ERROR',
  'SERVER_ERROR',
  'CLIENT_ERROR',
  'WRONG_REPONSE_FORMAT',
  'WRONG_EMAIL_OR_PASSWORD',
  'WRONG_EMAIL',
  'WRONG_NUMBER',
  'WRONG_CODE',
  'EXPIRED_CODE',
  'SAME_PASS',
  'SECOND_AUTH_NEEDED',
  'MIN_EXTENSION_VERSION',
  'NO_PERMISSION',
  'USERNAME_HAS_NOT_ENOUGH_CHARACTERS',
  'USERNAME_HAS_TO_MATCH_CHARACTERS',
  'PASSWORD_HAS_NOT_ENOUGH_CHARACTERS',
  'PASSWORD_HAS_NOT_ENOUGH_CHARACTERS_IN_UPPER_CASE',
  'PASSWORD_HAS_NOT_ENOUGH_INTEGERS',
  'PASSWORD_HAS_NOT_ENOUGH_CHARACTERS_IN_LOWER_CASE',
  'PASSWORD_HAS_NOT_ENOUGH_SYMBOLS',
  'PASSWORD_HAS_TOO_MUCH_CHARACTERS',
  'PASSWORD_HAS_TO_MATCH_CHARACTERS',
  'USERNAME_ALREADY_EXISTS',
  'EMAIL_ALREADY_EXISTS',
  'EMAIL_IS_NOT_VALID',
  'NO_PERMISSION_TO_CREATE_USER',
  'UNKNOWN_EMAIL_ERROR',
  'CREATING_CONTACT_ERROR',
  'USER_IS_BLOCKED',
  'APP_BLOCKED',
  'NOT_INSTALLED_WP_PLUGIN',
  'NOT_INSTALLED_EXT',
  'NOT_INSTALLED_CRM',
  'NOT_INSTALLED_CRM_OR_EXT',
  'WRONG_SITE_URL',
  'WRONG_EXT_NAME',
  'NO_PERMISSIONS',
  'NO_PERMISSIONS_FOR_PUB_EVENTS',
] as const;

type AuthErrorKind = (typeof KINDS)[number];

/** An error of the login, of the second factor or of any failed request. */
export class AuthError extends KindError<AuthErrorKind> {
  override name = 'AuthError';
}

/** The site has refused to create an account. */
export class RegistrationError extends KindError<AuthErrorKind> {
  override name = 'RegistrationError';
}

/** The site lacks something that the app needs. */
export class InstallError extends KindError<AuthErrorKind> {
  override name = 'InstallError';
}

export type KindsByMessage = Record<string, AuthErrorKind>;

/** Kinds by error message, exactly as the server sends it. */
export const LOGIN_ERRORS: KindsByMessage = {
  'Wrong email or password': 'WRONG_EMAIL_OR_PASSWORD',
  'SMS код не вірний': 'WRONG_CODE',
  'SMS code time has expired': 'EXPIRED_CODE',
  'User have to verify his phone': 'SECOND_AUTH_NEEDED',
  'User is blocked': 'USER_IS_BLOCKED',
  'App is blocked for this user.': 'APP_BLOCKED',
};
export const PHONE_ERRORS: KindsByMessage = {
  'Wrong email/login': 'WRONG_EMAIL',
  'У профілі користувача вказано інший номер': 'WRONG_NUMBER',
};
export const CODE_ERRORS: KindsByMessage = {
  'Wrong email/login': 'WRONG_EMAIL',
  'SMS код не вірний': 'WRONG_CODE',
  'SMS code time has expired': 'EXPIRED_CODE',
};
export const RESTORE_ERRORS: KindsByMessage = {
  'Wrong email/login': 'WRONG_EMAIL',
  'SMS код не вірний': 'WRONG_CODE',
  'The new password must be different from the previous one.': 'SAME_PASS',
};

/** Kinds by error code for account creation. With one exception, the code is the kind's name in lower case. */
export const REGISTRATION_ERRORS: KindsByMessage = {
  ...Object.fromEntries(
    KINDS.slice(KINDS.indexOf('USERNAME_HAS_NOT_ENOUGH_CHARACTERS'), KINDS.indexOf('USER_IS_BLOCKED')).map((kind) => [
      kind.toLowerCase(),
      kind,
    ]),
  ),
  no_permissions_to_create_user: 'NO_PERMISSION_TO_CREATE_USER',
};

export const kindOf = (kinds: KindsByMessage, message: string) =>
  Object.hasOwn(kinds, message) ? kinds[message] : 'UNKNOWN_ERROR';
