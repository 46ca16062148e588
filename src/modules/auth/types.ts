import type {Cookie, LoginResult, PublicSettings} from '#/core/api/AuthApi';
import type {AnyRecord, Id} from '#/core/utils/values';

export type LoginPayload = {email: string; password: string; domain: string; code?: string};
/** The content of a site's QR code. */
export type QrLoginPayload = {domain: string; login?: string; password?: string};
export type RegistrationPayload = {
  email: string;
  password: string;
  username: string;
  firstname: string;
  lastname: string;
};
export type LoginData = LoginResult & {domain: string; restAddress?: string};
export type SiteData = PublicSettings & {domain: string};

export type AuthState = {
  /** A login or a public-settings request is running. */
  inProgress: boolean;
  /** Phone step of the second factor. */
  secondAuthStatus: '' | 'inprogress' | 'success' | 'error';
  /** Contact id of the logged-in user; 0 for visitors. */
  userId: Id;
  apiKey: string;
  siteKey: string;
  /** The site's REST address, in full or as a path, if it named one at the login. */
  restAddress: string;
  /** Kind or message of the last failure. */
  error: string;
  /** Address of the site, with its scheme. */
  domain: string;
  cookies: Cookie[];
  /** "WordPress", "Joomla", "Drupal8"; anything else is Drupal 7. */
  cms: string;
  /** Whether the site has a public area that the app can show. */
  publicAccess: boolean;
  publicComponents: string[];
  siteName: string;
  registrationError: string;
  registrationSuccessInfo: string;
  /** The site's rules for new user names and passwords. */
  cms_registration_requirements: AnyRecord;
  inProgressRegistration: boolean;
  isAllowCMSRegistration: boolean | number;
  extensionHasRightName: boolean | number;
  showTips: boolean;
  checkInstallInProgress: boolean;
  checkInstallSuccess: boolean;
  checkInstallErrorMessage: string;
};

export type StoredAuthData = Pick<
  AuthState,
  'userId' | 'apiKey' | 'siteKey' | 'domain' | 'cookies' | 'cms' | 'siteName' | 'showTips' | 'publicComponents'
>;

declare module '#/core/store/RootState' {
  interface RootState {
    auth: AuthState;
  }
}
