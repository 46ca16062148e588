import type {QuilleryAuthConfig} from '#/core/config/AppConfig';
import {isRecord, isSet, type AnyRecord, type Id} from '#/core/utils/values';
import {compareVersions} from '#/core/utils/versions';

import {
  AuthError,
  CODE_ERRORS,
  InstallError,
  kindOf,
  LOGIN_ERRORS,
  PHONE_ERRORS,
  REGISTRATION_ERRORS,
  RegistrationError,
  RESTORE_ERRORS,
  type KindsByMessage,
} from './authErrors';
import {classifyFailure, withoutSecrets} from './errors';
import {DEFAULT_TIMEOUT, HttpEndpoint, type HttpReply, type RequestOptions} from './http';
import {rememberMove} from './redirects';
import {normalizeRecord, rowsOf} from './siteRows';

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

/** Settings that a site sends without a login. */
export type PublicSettings = {
  publicAccess: boolean;
  siteName: string;
  /** Permissions of an anonymous visitor: `{view_public_event: "1"}`. */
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

/** Since this version the CRM serves its REST API on WordPress without an additional plugin. */
const CRM_VERSION_WITH_WP_REST = '5.25.0';

/** Paths that are the same in every edition of the app. The others are part of its configuration. */
const PATHS = {
  deletePushToken: '/index.php/?page=Quillery&q=quillery/fernhop/delete_push_token',
  doubleAuth: '/quillery/fernhop/double_authentications',
  checkSms: '/quillery/fernhop/check_sms_code',
  registration: [
    '/index.php/quillery/?page=Quillery&q=quillery/fernhop/public/api',
    '/index.php/?option=com_quillery&task=quillery/fernhop/public/api',
    '/quillery/fernhop/public/api',
  ],
};

/** The part of an address before the extension's route. It depends on the site's CMS. */
const formOf = (address: string) => address.split('quillery/fernhop')[0];

const isWordPress = (cms: unknown) => String(cms).toLowerCase() === 'wordpress';

/** Whether a response comes from the extension. Gateways and firewalls in front of a site may send JSON, too. */
const isOfExtension = (data: HttpReply['data']) =>
  isRecord(data) && (data.is_error !== undefined || data.values !== undefined);

const multipart = (fields: Record<string, string | number | undefined>) => {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) if (value !== undefined) form.append(name, String(value));
  return form;
};

/**
 * Client for the server extension's endpoints that need no API key. Their paths depend on the CMS, which is unknown
 * before the login, so several paths are tried. Logging out doesn't cancel these requests.
 */
export class AuthApi {
  private config: QuilleryAuthConfig;
  private timeout: number;
  private http: HttpEndpoint;
  /** The form of address (see `formOf`) at which the login endpoint was last found. */
  private knownForm = '';

  constructor(config: QuilleryAuthConfig, timeout = DEFAULT_TIMEOUT) {
    this.config = config;
    this.timeout = timeout;
    this.http = this.endpoint('');
  }

  /** Running requests stay with the former site, so that no password is sent to another one. */
  setServer(address: string) {
    this.http = this.endpoint(address);
  }

  async login(email: string, password: string, smsCode?: string): Promise<LoginResult> {
    const body = multipart({email, password, sms_code: smsCode || undefined});
    const reply = this.rememberForm(await this.postToFirst(this.loginPaths(), body));
    const [values = {}] = rowsOf([this.checked(reply, LOGIN_ERRORS, [password, smsCode]).values]);
    return {
      apiKey: values.api_key,
      siteKey: values.key,
      userId: values.id,
      displayName: values.display_name,
      cookies: rowsOf(values.cookies) as Cookie[],
      cms: values.cms,
      rest_path: values.rest_path,
      absolute_rest_url: values.absolute_rest_url,
      siteName: values.site_name,
    };
  }

  /** Asks the server to send an SMS code to the user's phone. */
  async phoneVerification(emailOrUsername: string, phone: string): Promise<true> {
    const body = multipart({email_or_username: emailOrUsername, phone});
    this.checked(await this.http.post(PATHS.doubleAuth, {body}), PHONE_ERRORS);
    return true;
  }

  async codeVerification(emailOrUsername: string, smsCode: string): Promise<true> {
    const body = multipart({email_or_username: emailOrUsername, sms_code: smsCode});
    this.checked(await this.http.post(PATHS.checkSms, {body}), CODE_ERRORS, [smsCode]);
    return true;
  }

  async restorePassword(email: string, newPassword: string, repeatNewPassword: string): Promise<true> {
    const body = multipart({email, new_password: newPassword, repeat_new_password: repeatNewPassword});
    const reply = await this.http.post(this.config.restorePath, {body});
    this.checked(reply, RESTORE_ERRORS, [newPassword, repeatNewPassword]);
    return true;
  }

  /** Ends push messages to this phone, at the site where the token was registered. */
  async disablePushToken(token: string, contactId: Id, domain?: string): Promise<AnyRecord> {
    const http = domain ? this.endpoint(domain) : this.http;
    const body = multipart({contact_id: contactId, token});
    this.checked(await http.post(PATHS.deletePushToken, {body}), {}, [token]);
    return {};
  }

  /** Resolves if anything responds at the address, even with an error page. Otherwise throws an `InstallError`. */
  async pingServer(): Promise<true> {
    this.requireReply(await this.http.get());
    return true;
  }

  /** Checks whether the site can serve the app. Otherwise throws an `InstallError` that says what is missing. */
  async checkQuilSetup(): Promise<true> {
    const {http} = this;
    const loginStatuses: (number | undefined)[] = [];
    let hasGenerator = false;
    for (const path of this.loginPaths()) {
      const {data, status, headers, url = ''} = this.requireReply(this.rememberForm(await http.get(path)));
      // The old address of a site may lead to another host, which then gets the password.
      if (isOfExtension(data)) rememberMove(http.baseURL, url);
      if (typeof data !== 'string') return true;
      loginStatuses.push(status);
      hasGenerator ||= headers?.has('x-generator') ?? false;
    }
    const noExtension = new InstallError('NOT_INSTALLED_EXT', 'Not installed Fernhop Extension');
    if (loginStatuses.includes(403) || loginStatuses.includes(500)) throw noExtension;

    const first = this.requireReply(await http.get(this.config.publicAccess.path));
    if (typeof first.data === 'object' && first.status === 200) {
      const {cms, is_wp_rest_plugin_active: hasPlugin} = first.data as AnyRecord;
      if (!isWordPress(cms) || isSet(hasPlugin)) return true;
      throw new InstallError('NOT_INSTALLED_WP_PLUGIN', 'Not installed additional plugin for WordPress');
    }
    const second = this.requireReply(await http.get(this.config.publicAccess.joomlaPath));
    if (typeof second.data === 'object' && second.status === 200) return true;

    if (typeof second.data === 'string') {
      const settingsStatuses = [first.status, second.status];
      if (settingsStatuses.includes(500)) throw noExtension;
      if (settingsStatuses.includes(404)) throw new InstallError('NOT_INSTALLED_CRM', 'Not installed Quillery');
      if (loginStatuses.includes(200) && hasGenerator) throw noExtension;
    }
    throw new InstallError('NOT_INSTALLED_CRM_OR_EXT', 'Not installed Quillery or Fernhop Extension');
  }

  /** Returns the site's public settings, or undefined if it has none. */
  async publicAccess(): Promise<PublicSettings | undefined> {
    const {path, wpPath, joomlaPath, drupal8Path} = this.config.publicAccess;
    const {ok, data} = await this.postToFirst([path, wpPath, joomlaPath, drupal8Path]);
    if (typeof data !== 'object') return undefined;

    const settings = normalizeRecord(data as AnyRecord);
    const {is_fernhop_ext_has_right_folder_name: hasRightName} = settings;
    // From a server in front of the site (see `isOfExtension`).
    if (!ok && hasRightName === undefined) return undefined;
    if (!isSet(hasRightName)) throw new InstallError('WRONG_EXT_NAME');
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

  /** Creates a user account at the site. Returns the server's success code. */
  async registration(
    email: string,
    password: string,
    username: string,
    firstName: string,
    lastName: string,
  ): Promise<string | undefined> {
    const person = {email, password, username, first_name: firstName, last_name: lastName};
    const reply = await this.postToFirst(PATHS.registration, {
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

  /** Throws the error of a failed request. */
  parseServerError(reply: HttpReply): never {
    const {kind, message, code} = classifyFailure(reply);
    throw new AuthError(kind, message, code);
  }

  private endpoint(baseURL: string) {
    return new HttpEndpoint({baseURL, timeout: this.timeout});
  }

  private loginPaths() {
    const {loginPath, loginSecondPath, loginThirdPath, loginFourthPath, loginFifthPath} = this.config;
    return [loginPath, loginSecondPath, loginThirdPath, loginFourthPath, loginFifthPath];
  }

  /**
   * Tries the paths in turn, as a CMS responds to unknown routes with a web page. Paths of the known form come first.
   */
  private async postToFirst(paths: string[], body?: RequestOptions['body']): Promise<HttpReply> {
    const {http} = this;
    const known = paths.filter((path) => formOf(http.baseURL + path) === this.knownForm);
    let reply!: HttpReply;
    for (const path of new Set([...known, ...paths])) {
      reply = await http.post(path, {body});
      if (typeof reply.data !== 'string') break;
    }
    return reply;
  }

  private rememberForm(reply: HttpReply) {
    if (isRecord(reply.data)) this.knownForm = formOf(reply.request.baseURL);
    return reply;
  }

  /** Returns the reply's body, or throws its error. */
  private checked(reply: HttpReply, kinds: KindsByMessage, secrets: (string | undefined)[] = []) {
    const {ok, data} = reply;
    if (!isRecord(data) || (!ok && !isOfExtension(data))) {
      if (!ok) this.parseServerError(reply);
      throw new AuthError('WRONG_REPONSE_FORMAT', withoutSecrets(JSON.stringify(data) ?? '', secrets));
    }
    if (isSet(data.is_error)) {
      const kind = kindOf(kinds, data.error_message);
      throw new AuthError(kind, kind === 'UNKNOWN_ERROR' ? data.error_message : undefined);
    }
    return data;
  }

  private requireReply(reply: HttpReply) {
    if (reply.status === undefined) throw new InstallError('WRONG_SITE_URL', 'CONNECT error: Wrong site URL');
    return reply;
  }
}
