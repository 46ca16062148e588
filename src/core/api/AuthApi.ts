import type {QuilleryAuthConfig} from '#/core/config/AppConfig';
import {isRecord, isSet, type AnyRecord, type Id} from '#/core/utils/values';
import {compareVersions} from '#/core/utils/versions';

import {classifyFailure, KindError, withoutSecrets} from './errors';
import {HttpEndpoint, type HttpReply, type RequestOptions} from './http';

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

export type AuthErrorKind = (typeof KINDS)[number];
export const ErrorKind = Object.fromEntries(KINDS.map((kind) => [kind, kind])) as {[Kind in AuthErrorKind]: Kind};

/** Login, second factor and every failed exchange. */
export class AuthError extends KindError<AuthErrorKind> {
  override name = 'AuthError';
}

/** What the site refuses about a new account. */
export class RegistrationError extends KindError<AuthErrorKind> {
  override name = 'RegistrationError';
}

/** What the site lacks to serve the app. */
export class InstallError extends KindError<AuthErrorKind> {
  override name = 'InstallError';
}

export type Cookie = {domain: string; attributes: Record<string, string>};

export type LoginResult = {
  apiKey: string;
  siteKey: string;
  userId: Id;
  displayName: string;
  cookies: Cookie[];
  /** "WordPress", "Joomla", "Drupal8" or another text. */
  cms: string;
  /** REST path below the server. */
  rest_path?: string;
  absolute_rest_url?: string;
  siteName: string;
};

/** What a site tells everybody, before any login. */
export type PublicSettings = {
  publicAccess: boolean;
  siteName: string;
  /** Rights of an anonymous visitor: `{view_public_event: "1"}`. */
  permissions: AnyRecord;
  cms: string;
  crm_version: string;
  ext_version: string;
  cms_registration_requirements: AnyRecord;
  isAllowCMSRegistration: boolean;
  extensionHasRightName: boolean;
  quillery_enable_components: string[];
  news_rss_feed_url: string;
  is_showed_news_in_public_area: boolean;
  /** Absent on sites whose extension doesn't know this setting yet. */
  is_showed_events_in_public_area?: boolean;
  /** Hours east of UTC. */
  time_zone_utc_offset: number;
};

/** The server's own texts, to the letter. */
const LOGIN_ERRORS: Record<string, AuthErrorKind> = {
  'Wrong email or password': 'WRONG_EMAIL_OR_PASSWORD',
  'SMS код не вірний': 'WRONG_CODE',
  'SMS code time has expired': 'EXPIRED_CODE',
  'User have to verify his phone': 'SECOND_AUTH_NEEDED',
  'User is blocked': 'USER_IS_BLOCKED',
  'App is blocked for this user.': 'APP_BLOCKED',
};
const PHONE_ERRORS: Record<string, AuthErrorKind> = {
  'Wrong email/login': 'WRONG_EMAIL',
  'У профілі користувача вказано інший номер': 'WRONG_NUMBER',
};
const CODE_ERRORS: Record<string, AuthErrorKind> = {
  'Wrong email/login': 'WRONG_EMAIL',
  'SMS код не вірний': 'WRONG_CODE',
  'SMS code time has expired': 'EXPIRED_CODE',
};
const RESTORE_ERRORS: Record<string, AuthErrorKind> = {
  'Wrong email/login': 'WRONG_EMAIL',
  'SMS код не вірний': 'WRONG_CODE',
  'The new password must be different from the previous one.': 'SAME_PASS',
};

/** Server error codes of account creation: the kind's name in lower case, but for one. */
const REGISTRATION_ERRORS: Record<string, AuthErrorKind> = {
  ...Object.fromEntries(
    KINDS.slice(KINDS.indexOf('USERNAME_HAS_NOT_ENOUGH_CHARACTERS'), KINDS.indexOf('USER_IS_BLOCKED')).map((kind) => [
      kind.toLowerCase(),
      kind,
    ]),
  ),
  no_permissions_to_create_user: 'NO_PERMISSION_TO_CREATE_USER',
};

/** Since this version the CRM serves its REST API on WordPress without an additional plugin. */
const CRM_VERSION_WITH_WP_REST = '5.25.0';

const SETTINGS_PATH = '/index.php/quillery/?page=Quillery&q=quillery/fernhop/public/settings';
const SETTINGS_JOOMLA_PATH = '/index.php?option=com_quillery&task=quillery/fernhop/public/settings';

const DEFAULTS = {
  server: 'server',
  timeout: 20000,
  loginPath: '/login',
  loginSecondPath: '/login',
  loginThirdPath: '/login',
  loginFourthPath: '/login',
  loginFifthPath: '/quillery/fernhop/auth',
  restorePath: '/quillery/fernhop/restore_password',
  deletePushTokenPath: '/index.php/?page=Quillery&q=quillery/fernhop/delete_push_token',
  doubleAuthPath: '/quillery/fernhop/double_authentications',
  checkSmsPath: '/quillery/fernhop/check_sms_code',
  registrationPath: '/index.php/quillery/?page=Quillery&q=quillery/fernhop/public/api',
  registrationJoomlaPath: '/index.php/?option=com_quillery&task=quillery/fernhop/public/api',
  registrationDrupal8Path: '/quillery/fernhop/public/api',
  pingServer: '',
};

const DEFAULT_PUBLIC_ACCESS = {
  path: SETTINGS_PATH,
  wpPath: SETTINGS_PATH,
  joomlaPath: SETTINGS_JOOMLA_PATH,
  pathSecond: '/quillery/fernhop/public/settings',
};

const CHECK_CRM_INSTALL = {
  additional: [
    '/index.php?q=quillery/fernhop/auth&page=Quillery',
    '/?page=Quillery&q=quillery/fernhop/auth',
    '/index.php/quillery/?page=Quillery&q=quillery/fernhop/auth',
    '/index.php?option=com_quillery&task=quillery/fernhop/auth',
    '/quillery/fernhop/auth',
  ],
  drupalAndWp: SETTINGS_PATH,
  joomla: SETTINGS_JOOMLA_PATH,
};

type AuthApiOptions = typeof DEFAULTS & {publicAccess: typeof DEFAULT_PUBLIC_ACCESS};

const kindOf = (kinds: Record<string, AuthErrorKind>, answer: string) =>
  Object.hasOwn(kinds, answer) ? kinds[answer] : 'UNKNOWN_ERROR';

const isWordPress = (cms: unknown) => String(cms).toLowerCase() === 'wordpress';

const multipart = (fields: Record<string, string | number | undefined>) => {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) if (value !== undefined) form.append(name, String(value));
  return form;
};

/**
 * The server extension's entry points that need no API key. They stand under another address on each CMS, and before
 * the login nobody knows which CMS it is, so several addresses are tried. Logging out doesn't cancel these requests.
 */
export class AuthApi {
  static ErrorKind = ErrorKind;
  static AuthError = AuthError;
  static RegistrationError = RegistrationError;
  static InstallError = InstallError;

  options: AuthApiOptions;
  private http: HttpEndpoint;

  constructor({publicAccess, ...config}: Partial<QuilleryAuthConfig> & {timeout?: number} = {}) {
    this.options = {...DEFAULTS, ...config, publicAccess: {...DEFAULT_PUBLIC_ACCESS, ...publicAccess}};
    this.http = this.endpoint(this.options.server);
  }

  setServer(address: string) {
    this.options.server = address;
    this.http.baseURL = address;
  }

  async login(email: string, password: string, smsCode?: string): Promise<LoginResult> {
    const {loginPath, loginSecondPath, loginThirdPath, loginFourthPath, loginFifthPath} = this.options;
    const reply = await this.postToFirst(
      [loginPath, loginSecondPath, loginThirdPath, loginFourthPath, loginFifthPath],
      multipart({email, password, sms_code: smsCode || undefined}),
    );
    const {values = {}} = this.checked(reply, LOGIN_ERRORS, [password, smsCode]);
    return {
      apiKey: values.api_key,
      siteKey: values.key,
      userId: values.id,
      displayName: values.display_name,
      cookies: values.cookies,
      cms: values.cms,
      rest_path: values.rest_path,
      absolute_rest_url: values.absolute_rest_url,
      siteName: values.site_name,
    };
  }

  /** Asks the server to send an SMS code to the user's phone. */
  async phoneVerification(emailOrUsername: string, phone: string): Promise<true> {
    const body = multipart({email_or_username: emailOrUsername, phone});
    this.checked(await this.http.post(this.options.doubleAuthPath, {body}), PHONE_ERRORS);
    return true;
  }

  async codeVerification(emailOrUsername: string, smsCode: string): Promise<true> {
    const body = multipart({email_or_username: emailOrUsername, sms_code: smsCode});
    this.checked(await this.http.post(this.options.checkSmsPath, {body}), CODE_ERRORS, [smsCode]);
    return true;
  }

  async restorePassword(email: string, newPassword: string, repeatNewPassword: string): Promise<true> {
    const body = multipart({email, new_password: newPassword, repeat_new_password: repeatNewPassword});
    const reply = await this.http.post(this.options.restorePath, {body});
    this.checked(reply, RESTORE_ERRORS, [newPassword, repeatNewPassword]);
    return true;
  }

  /** Ends push messages to this phone, at the site that the token was registered with. */
  async disablePushToken(token: string, contactId: Id, domain?: string): Promise<AnyRecord> {
    const http = domain ? this.endpoint(domain) : this.http;
    const body = multipart({contact_id: contactId, token});
    this.checked(await http.post(this.options.deletePushTokenPath, {body}), {}, [token]);
    return {};
  }

  /** Whether anything answers at the address, be it with an error page. */
  async pingServer(): Promise<true> {
    this.answered(await this.http.get(this.options.pingServer));
    return true;
  }

  /** Finds out what the site lacks to serve the app. */
  async checkQuilSetup(): Promise<true> {
    const loginStatuses: (number | undefined)[] = [];
    let hasGenerator = false;
    for (const path of CHECK_CRM_INSTALL.additional) {
      const {data, status, headers} = this.answered(await this.http.get(path));
      if (typeof data !== 'string') return true;
      loginStatuses.push(status);
      hasGenerator ||= headers?.has('x-generator') ?? false;
    }
    const noExtension = new InstallError('NOT_INSTALLED_EXT', 'Not installed Fernhop Extension');
    if (loginStatuses.includes(403) || loginStatuses.includes(500)) throw noExtension;

    const first = this.answered(await this.http.get(CHECK_CRM_INSTALL.drupalAndWp));
    if (typeof first.data === 'object' && first.status === 200) {
      const {cms, is_wp_rest_plugin_active: hasPlugin} = first.data as AnyRecord;
      if (!isWordPress(cms) || isSet(hasPlugin)) return true;
      throw new InstallError('NOT_INSTALLED_WP_PLUGIN', 'Not installed additional plugin for WordPress');
    }
    const second = this.answered(await this.http.get(CHECK_CRM_INSTALL.joomla));
    if (typeof second.data === 'object' && second.status === 200) return true;

    if (typeof second.data === 'string') {
      const settingsStatuses = [first.status, second.status];
      if (settingsStatuses.includes(500)) throw noExtension;
      if (settingsStatuses.includes(404)) throw new InstallError('NOT_INSTALLED_CRM', 'Not installed Quillery');
      if (loginStatuses.includes(200) && hasGenerator) throw noExtension;
    }
    throw new InstallError('NOT_INSTALLED_CRM_OR_EXT', 'Not installed Quillery or Fernhop Extension');
  }

  /** The site's public settings; undefined when it has none. */
  async publicAccess(): Promise<PublicSettings | undefined> {
    const {path, wpPath, joomlaPath, pathSecond} = this.options.publicAccess;
    const {data} = await this.postToFirst([path, wpPath, joomlaPath, pathSecond]);
    if (typeof data !== 'object') return undefined;

    const settings = data as AnyRecord;
    if (!isSet(settings.is_fernhop_ext_has_right_folder_name)) throw new InstallError('WRONG_EXT_NAME');
    if (
      isWordPress(settings.cms) &&
      !isSet(settings.is_wp_rest_plugin_active) &&
      compareVersions(settings.crm_version, CRM_VERSION_WITH_WP_REST) < 0
    ) {
      throw new InstallError('NOT_INSTALLED_WP_PLUGIN');
    }
    const showsEvents = settings.is_showed_events_in_public_area;
    return {
      publicAccess: isSet(settings.is_allow_public_info_api),
      siteName: settings.site_name,
      permissions: settings.permissions,
      cms: settings.cms,
      crm_version: settings.crm_version,
      ext_version: settings.ext_version,
      cms_registration_requirements: settings.cms_registration_requirements,
      isAllowCMSRegistration: isSet(settings.is_allow_cms_registration),
      extensionHasRightName: true,
      quillery_enable_components: settings.quillery_enable_components,
      news_rss_feed_url: settings.news_rss_feed_url ?? '',
      is_showed_news_in_public_area: isSet(settings.is_showed_news_in_public_area),
      is_showed_events_in_public_area: showsEvents === undefined ? undefined : isSet(showsEvents),
      time_zone_utc_offset: Number(settings.time_zone_utc_offset) || 0,
    };
  }

  /** Creates a user account at the site. Gives the server's success code. */
  async registration(
    email: string,
    password: string,
    username: string,
    firstName: string,
    lastName: string,
  ): Promise<string | undefined> {
    const {registrationPath, registrationJoomlaPath, registrationDrupal8Path} = this.options;
    const person = {email, password, username, first_name: firstName, last_name: lastName};
    const reply = await this.postToFirst([registrationPath, registrationJoomlaPath, registrationDrupal8Path], {
      entityName: 'FernhopCmsRegistration',
      entityData: JSON.stringify(person),
      actionName: 'create',
    });
    const body: AnyRecord = isRecord(reply.data) ? reply.data : {};
    if (isSet(body.is_error)) {
      throw new RegistrationError(kindOf(REGISTRATION_ERRORS, body.error_code), body.error_message);
    }
    if (!reply.ok) this.parseServerError(reply);
    const [created] = Object.values<AnyRecord | undefined>(body.values ?? {});
    return created?.success_code;
  }

  /** Raises the error of a failed exchange. */
  parseServerError(reply: HttpReply): never {
    const {kind, message, code} = classifyFailure(reply);
    throw new AuthError(kind, message, code);
  }

  private endpoint(baseURL: string) {
    const headers = {'Cache-Control': 'no-cache', 'Quil-App-Name': 'fernhop'};
    return new HttpEndpoint({baseURL, headers, timeout: this.options.timeout});
  }

  /** A CMS answers a route that it doesn't know with a web page: then the next path is tried. */
  private async postToFirst(paths: string[], body?: RequestOptions['body']): Promise<HttpReply> {
    const [path, ...others] = paths;
    const reply = await this.http.post(path, {body});
    return typeof reply.data === 'string' && others.length ? this.postToFirst(others, body) : reply;
  }

  private checked(reply: HttpReply, kinds: Record<string, AuthErrorKind>, secrets: (string | undefined)[] = []) {
    const {data} = reply;
    if (!isRecord(data)) {
      if (!reply.ok) this.parseServerError(reply);
      throw new AuthError('WRONG_REPONSE_FORMAT', withoutSecrets(JSON.stringify(data) ?? '', secrets));
    }
    if (isSet(data.is_error)) {
      const kind = kindOf(kinds, data.error_message);
      throw new AuthError(kind, kind === 'UNKNOWN_ERROR' ? data.error_message : undefined);
    }
    return data;
  }

  private answered(reply: HttpReply) {
    if (reply.status === undefined) throw new InstallError('WRONG_SITE_URL', 'CONNECT error: Wrong site URL');
    return reply;
  }
}
