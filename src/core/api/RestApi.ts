import type {QuilleryApiConfig} from '#/core/config/AppConfig';
import type {ServerApiErrorPayload} from '#/core/store/globalActions';
import {isRecord, isSet, type AnyRecord, type Id} from '#/core/utils/values';

import {classifyFailure, KindError, withoutSecrets} from './errors';
import {DEFAULT_TIMEOUT, HttpEndpoint, isAbsolute, type HttpReply, type QueryParams, type RequestOptions} from './http';
import {
  listRequest,
  singleRequest,
  sortOrder,
  type ExtraRequests,
  type ListOptions,
  type ReadOptions,
} from './requests';
import {keepHttps} from './secureAddress';
import {normalizeReply, recordsIn, rowsOf, type SiteRecord} from './siteRows';
import {siteWrites, upToDate} from './siteWrites';

const ErrorKind = {
  UNKNOWN_ERROR: 'UNKNOWN_ERROR',
  NETWORK_ERROR: 'NETWORK_ERROR',
  SERVER_ERROR: 'SERVER_ERROR',
  CLIENT_ERROR: 'CLIENT_ERROR',
  API_ERROR: 'API_ERROR',
  WRONG_REPONSE_FORMAT: 'WRONG_REPONSE_FORMAT',
  NO_RESPONSE_FOR_EXTRA_REQUEST: 'NO_RESPONSE_FOR_EXTRA_REQUEST',
  API_ERROR_IN_EXTRA_REQUEST: 'API_ERROR_IN_EXTRA_REQUEST',
} as const;
type QuilErrorKind = keyof typeof ErrorKind;

export class QuilApiError extends KindError<QuilErrorKind> {
  override name = 'QuilApiError';
}

/** Whether the server no longer knows the user's key. The app then reports it itself and shows the login. */
export const isLoginEnd = (error: unknown) =>
  error instanceof QuilApiError && error.message === RestApi.WRONG_API_KEY_ERROR;

/** Called if the server doesn't know the user's key, and for other server errors that the caller doesn't expect. */
export type ErrorReporter = (name: 'wrong-api-key' | 'server-api-error', payload?: ServerApiErrorPayload) => void;

export type RestApiOptions = {
  /** Scheme and host of the site. */
  server: string;
  /** REST path below the server, or an absolute address. */
  path: string;
  siteKey: string;
  apiKey: string;
  /** Contact id of the logged-in user, or 0. */
  userId: Id;
  timeout: number;
  publicPath: string;
} & Partial<Omit<QuilleryApiConfig, 'server' | 'path' | 'publicPath'>>;

type WriteOptions = {
  /** The record to write. */
  fields?: AnyRecord;
  /** Milliseconds, instead of the client's default. 0 stands for the default. */
  timeout?: number;
  handledErrorCodes?: ReadOptions['handledErrorCodes'];
  /** For requests after which nothing else has to be fetched again, since the caller shows any changes itself. */
  changesNothing?: boolean;
};

/** The kind of request, which its reply is checked against. `record` finds the record in a single read's reply. */
type Expected = {
  operation: 'list' | 'single' | 'write';
  record?: (body: AnyRecord) => unknown;
  extraRequests?: ExtraRequests;
  handledErrorCodes?: ReadOptions['handledErrorCodes'];
  emptyListErrors?: readonly string[];
};

/** The `limit` for a whole list. */
export const ALL_ROWS = 0;
const WRONG_API_KEY_ERROR = 'ERROR: No CMS user associated with given api-key';
/** Over HTTP/2, older versions of nginx refuse addresses of more than 4,096 characters, which also hold the keys. */
const MAX_JSON_IN_ADDRESS = 3000;
/** The error of some sites for a record that doesn't exist. */
export const NOTHING_FOUND_ERROR = 'getFieldValue failed';
export const BREAKDOWN_ERROR = 'A fatal error was triggered';
/** Some sites respond with one of these instead of an empty list. The second one can also mean any other failure. */
const EMPTY_LIST_ERRORS = [NOTHING_FOUND_ERROR, BREAKDOWN_ERROR];
/** For the options of forms and filters: fetches all rows, and doesn't take a failure of the site for an empty list. */
export const ALL_CHOICES = {limit: ALL_ROWS, emptyListErrors: [NOTHING_FOUND_ERROR]};
const PUBLIC_ROUTE = {page: 'Quillery', q: 'quillery/fernhop/public/api'};

const isMissing = (response: unknown) =>
  !response || (typeof response === 'object' && Object.keys(response).length === 0);

/**
 * Adds the requested fields that a site has left out because they are empty. As undefined, they replace the values that
 * the store still has.
 */
const withEmptyFields = (record: AnyRecord, fields: readonly string[]): AnyRecord => ({
  ...Object.fromEntries(fields.map((field) => [field, undefined])),
  ...record,
});

/** Reads and writes the records of the organisation's CRM. Every failed request throws a `QuilApiError`. */
export class RestApi {
  static Error = QuilApiError;
  static ErrorKind = ErrorKind;
  static WRONG_API_KEY_ERROR = WRONG_API_KEY_ERROR;

  options: RestApiOptions;
  private report: ErrorReporter;
  private cancellation!: AbortController;
  private rest!: HttpEndpoint;
  private public!: HttpEndpoint;

  constructor(options: Partial<RestApiOptions>, reporter: ErrorReporter) {
    this.options = {
      server: '',
      path: '',
      siteKey: '',
      apiKey: '',
      userId: 0,
      timeout: DEFAULT_TIMEOUT,
      publicPath: '',
      ...options,
    };
    this.report = reporter;
    this.createEndpoints();
  }

  // Reads

  /** Fetches a record by its id. By default, a missing record isn't reported, as somebody may have deleted it. */
  async get<T extends SiteRecord<T> = AnyRecord>(
    entity: string,
    id: Id,
    {
      fields = [],
      extraRequests = {},
      handledErrorCodes = [`Expected one ${entity} but found 0`],
      action = 'getsingle',
    }: ReadOptions = {},
  ): Promise<T> {
    const json = singleRequest(id, fields, extraRequests);
    const reply = await upToDate(() => this.send('get', entity, action, json));
    const body = this.checkForErrors(reply, {
      operation: 'single',
      record: (found) => found,
      extraRequests,
      handledErrorCodes,
    });
    return withEmptyFields(normalizeReply(body), fields) as T;
  }

  /** Fetches a page of records. With `raw`, returns the whole reply, which may hold more than the records. */
  getList<T extends SiteRecord<T> = AnyRecord>(entity: string, options?: ListOptions, raw?: false): Promise<T[]>;
  getList<T = AnyRecord>(entity: string, options: ListOptions, raw: true): Promise<T>;
  async getList(entity: string, options: ListOptions = {}, raw = false): Promise<unknown> {
    const {action = 'get'} = options;
    const request = listRequest(options);
    const reply = await upToDate(() => this.send('get', entity, action, request));
    const body = this.checkForErrors(reply, {...options, operation: 'list'});
    if (options.sequential === false) return raw ? body : (body.values ?? {});
    if (options.unnormalized) return recordsIn(body.values);
    return raw ? normalizeReply(body) : rowsOf(body.values);
  }

  /** `get` for visitors who aren't logged in. */
  async getSinglePublic<T extends SiteRecord<T> = AnyRecord>(
    entity: string,
    id: Id,
    {fields = [], extraRequests = {}, handledErrorCodes, action = 'get'}: ReadOptions = {},
  ): Promise<T> {
    const request = singleRequest(id, fields, extraRequests);
    const reply = await upToDate(() => this.sendPublic(entity, action, request));
    const record = (found: AnyRecord) => rowsOf(found.values)[0];
    const body = this.checkForErrors(reply, {operation: 'single', record, extraRequests, handledErrorCodes});
    const found = record(body);
    return (found ? withEmptyFields(found, fields) : {}) as T;
  }

  /** `getList` for visitors who aren't logged in. */
  async getPublic<T extends SiteRecord<T> = AnyRecord>(entity: string, options: ListOptions = {}): Promise<T[]> {
    const {action = 'get'} = options;
    const request = listRequest(options);
    const reply = await upToDate(() => this.sendPublic(entity, action, request, {params: {fernhop: 1}}));
    return rowsOf(this.checkForErrors(reply, {...options, operation: 'list'}).values) as T[];
  }

  // Writes

  async post<T = any>(entity: string, options: WriteOptions = {}, action = 'create'): Promise<T> {
    const body = await this.write(entity, action, options);
    return (body.values ?? body) as T;
  }

  /** Sends files: `form` holds the named parts, `fields` the record they belong to. */
  async postFormData(entity: string, form: FormData, options: WriteOptions = {}): Promise<AnyRecord> {
    await this.write(entity, 'create', options, form);
    return {};
  }

  async delete<T = any>(entity: string, options: Omit<WriteOptions, 'timeout'> = {}): Promise<T> {
    const body = await this.write(entity, 'delete', options);
    return (body.values ?? {}) as T;
  }

  /** A write for visitors who aren't logged in. */
  async postPublic<T = any>(
    entity: string,
    {fields = {}, timeout, handledErrorCodes, changesNothing}: WriteOptions,
    action: string,
  ): Promise<T> {
    const send = () => this.sendPublic(entity, action, fields, {timeout});
    const reply = await (changesNothing ? send() : siteWrites.sending(send));
    return (this.checkForErrors(reply, {operation: 'write', handledErrorCodes}).values ?? {}) as T;
  }

  makeSort(field: string, ascending: boolean) {
    return sortOrder(field, ascending);
  }

  // Site and user

  /** Returns another client, which can be pointed to another site without affecting the requests of this one. */
  copy() {
    return new RestApi(this.options, this.report);
  }

  setServer(server: string, path = '', publicPath = '') {
    Object.assign(this.options, {server, path, publicPath});
    this.rest.baseURL = this.restAddress();
    this.public.baseURL = server + publicPath;
  }

  /** An empty key ends the user's access. */
  setApiKey(apiKey: string) {
    this.options.apiKey = apiKey;
    this.rest.params.api_key = apiKey || undefined;
  }

  setSiteKey(siteKey: string) {
    this.options.siteKey = siteKey;
    this.rest.params.key = siteKey;
  }

  setUserId(userId: Id) {
    this.options.userId = userId;
  }

  /** Cancels all open requests, which fail with a `NETWORK_ERROR`, and forgets the user's key. */
  cancelAll() {
    this.cancellation.abort();
    this.options.apiKey = '';
    this.createEndpoints();
  }

  private createEndpoints() {
    const {server, publicPath, siteKey, timeout} = this.options;
    this.cancellation = new AbortController();
    const shared = {timeout, signal: this.cancellation.signal};
    this.rest = new HttpEndpoint({...shared, baseURL: this.restAddress(), params: {key: siteKey, fernhop: 1}});
    this.public = new HttpEndpoint({...shared, baseURL: server + publicPath});
  }

  /** A site may report an absolute REST address, even on another host than the one that the user has entered. */
  private restAddress() {
    const {server, path} = this.options;
    return isAbsolute(path) ? keepHttps(server, path) : server + path;
  }

  // Requests

  private async write(
    entity: string,
    action: string,
    {fields = {}, timeout, handledErrorCodes, changesNothing}: WriteOptions,
    body?: FormData,
  ) {
    const send = () => this.send('post', entity, action, fields, {body, timeout});
    const reply = await (changesNothing ? send() : siteWrites.sending(send));
    return this.checkForErrors(reply, {operation: 'write', handledErrorCodes});
  }

  /** Sends data in the address, or as a form if the address would be too long. */
  private send(
    method: 'get' | 'post',
    entity: string,
    action: string,
    json: AnyRecord,
    {body, timeout}: Pick<RequestOptions, 'body' | 'timeout'> = {},
  ) {
    const text = JSON.stringify(json);
    // In an address, each Cyrillic letter takes six characters.
    if (!body && encodeURIComponent(text).length > MAX_JSON_IN_ADDRESS) {
      return this.rest.post('', {params: {entity, action}, body: {json: text}, timeout});
    }
    // Some sites' caches ignore `no-cache`, and would return data from before a change. A new address isn't in them.
    const uncached = method === 'get' ? {_: Date.now()} : {};
    return this.rest[method]('', {params: {entity, action, json, ...uncached}, body, timeout});
  }

  private sendPublic(
    entity: string,
    action: string,
    data: AnyRecord,
    {params, timeout}: {params?: QueryParams; timeout?: number} = {},
  ) {
    const body = {entityName: entity, entityData: JSON.stringify(data), actionName: action};
    return this.public.post('', {params: {...PUBLIC_ROUTE, ...params}, body, timeout});
  }

  // Replies

  /**
   * Returns the reply's body, or reports and throws its error. The CRM's `is_error` counts, whatever the HTTP status.
   * Without it, a bad status is an error even with a JSON body, which then comes from a server in front of the CRM.
   */
  checkForErrors(reply: HttpReply, expected: Expected): AnyRecord {
    const {operation, record, extraRequests, handledErrorCodes = [], emptyListErrors = EMPTY_LIST_ERRORS} = expected;
    const body = reply.data as AnyRecord;
    if (typeof body !== 'object' || (!reply.ok && body.is_error === undefined)) throw this.exchangeError(reply);

    if (isSet(body.is_error)) {
      const {error_message: message, error_code: code} = body;
      if (operation === 'list' && emptyListErrors.includes(message)) return body;
      if (message === WRONG_API_KEY_ERROR) this.report('wrong-api-key');
      else if (
        handledErrorCodes !== 'all' &&
        !handledErrorCodes.some((handled) => String(handled) === String(code) || handled === message)
      ) {
        this.reportServerApiError(reply, code, message);
      }
      throw new QuilApiError('API_ERROR', message, code);
    }

    if (operation === 'list') {
      if (typeof body.values !== 'object' || body.values === null) throw this.formatError(reply);
      this.checkExtraRequestsForError(reply, Object.values(body.values), extraRequests);
    }
    if (operation === 'single') {
      const found = record?.(body);
      this.checkExtraRequestsForError(reply, found ? [found] : [], extraRequests);
    }
    return body;
  }

  /** Throws if a record lacks the response to a chained request, or if that response is an error. */
  checkExtraRequestsForError(reply: HttpReply, records: unknown[], extraRequests: ExtraRequests = {}) {
    for (const key of Object.keys(extraRequests)) {
      for (const value of records) {
        const response = isRecord(value) ? value[key] : undefined;
        // Only the id, since messages end up in logs and the record holds personal data.
        const place = `key: ${key}, id: ${isRecord(value) ? value.id : 'none'}`;
        if (isMissing(response)) {
          this.reportServerApiError(reply, -2, 'NO_RESPONSE_FOR_EXTRA_REQUEST');
          throw new QuilApiError('NO_RESPONSE_FOR_EXTRA_REQUEST', place);
        }
        if (isSet(response.is_error)) {
          this.reportServerApiError(reply, -2, 'API_ERROR_IN_EXTRA_REQUEST');
          throw new QuilApiError('API_ERROR_IN_EXTRA_REQUEST', `message: ${response.error_message}, ${place}`);
        }
      }
    }
  }

  reportServerApiError({data, request}: HttpReply, code: string | number | undefined, message?: string) {
    this.report('server-api-error', {
      code,
      message,
      data: isRecord(data) ? data : {},
      request: {baseURL: request.baseURL, params: this.filterSensitiveParams(request.params)},
    });
  }

  filterSensitiveParams({api_key, key, ...params}: QueryParams): QueryParams {
    return params;
  }

  private exchangeError(reply: HttpReply) {
    if (reply.ok) return this.formatError(reply);
    const {kind, message, code} = classifyFailure(reply);
    if (kind !== 'NETWORK_ERROR') this.reportServerApiError(reply, -1, kind === 'UNKNOWN_ERROR' ? kind : message);
    return new QuilApiError(kind, message, code);
  }

  private formatError(reply: HttpReply) {
    this.reportServerApiError(reply, -1, 'WRONG_REPONSE_FORMAT');
    const {apiKey, siteKey} = this.options;
    return new QuilApiError(
      'WRONG_REPONSE_FORMAT',
      withoutSecrets(JSON.stringify(reply.data) ?? '', [apiKey, siteKey]),
    );
  }
}
