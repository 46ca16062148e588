import {schedule} from '#/platform/schedule';

import {isTruncated} from './incompleteResponses';
import {OtherHostError, requestWithRedirects} from './redirects';

export type FailureClass =
  | 'TIMEOUT_ERROR'
  | 'CONNECTION_ERROR'
  | 'NETWORK_ERROR'
  | 'CANCEL_ERROR'
  | 'CLIENT_ERROR'
  | 'SERVER_ERROR'
  | 'UNKNOWN_ERROR';

/** In milliseconds, until a response begins. */
export const DEFAULT_TIMEOUT = 20_000;

/** For the rest of the response. On a slow connection, a list of thousands of records takes longer than 20 seconds. */
const DOWNLOAD_TIMEOUT = 60_000;

/** The server's extension recognises the app by these headers. */
const HEADERS = {'Cache-Control': 'no-cache', 'Quil-App-Name': 'fernhop'};

/** Query parameters. Lists and records are sent as JSON, undefined values are left out. */
export type QueryParams = Record<string, unknown>;

export type HttpReply = {
  /** The server responded with a status from 200 to 299. */
  ok: boolean;
  /** Absent without a response. */
  status?: number;
  /** Absent when `ok`. */
  failure?: FailureClass;
  /** A JSON object or list; the text of any other body; undefined for an empty one. */
  data: object | string | undefined;
  headers?: Headers;
  /** The address of the response, after redirects. */
  url?: string;
  request: {baseURL: string; params: QueryParams};
};

type HttpOptions = {
  baseURL: string;
  /** In milliseconds, until the response begins. */
  timeout: number;
  /** Sent with every request. The endpoint's `params` can be changed later, for the requests that follow. */
  params?: QueryParams;
  /** Cancels all open requests when it is aborted. */
  signal?: AbortSignal;
};

export type RequestOptions = {
  params?: QueryParams;
  /** Text fields are sent URL-encoded, a `FormData` as multipart. */
  body?: Record<string, string> | FormData;
  /** Replaces the endpoint's timeout, unless it is 0. */
  timeout?: number;
};

const asText = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));

const encode = (fields: QueryParams) =>
  Object.entries(fields)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(asText(value))}`)
    .join('&');

/** Appends query parameters to an address, which may already have some. */
export const addressOf = (baseURL: string, params: QueryParams) => {
  const query = encode(params);
  return query ? `${baseURL}${baseURL.includes('?') ? '&' : '?'}${query}` : baseURL;
};

/** In characters. Parsing a longer response takes a while, so the app handles taps before it goes on with the data. */
const LONG_RESPONSE = 200_000;

const parse = async (text: string): Promise<HttpReply['data']> => {
  if (!text) return undefined;
  try {
    // `trim` removes the byte order mark, which phones leave at the beginning of the text.
    const value = JSON.parse(text.trim());
    if (text.length > LONG_RESPONSE) await schedule.pause();
    return typeof value === 'object' && value !== null ? value : text;
  } catch {
    if (isTruncated(text)) throw new Error('The response is incomplete');
    return text;
  }
};

const failureOf = (status: number): FailureClass | undefined => {
  if (status >= 200 && status < 300) return undefined;
  if (status >= 400 && status < 500) return 'CLIENT_ERROR';
  return status >= 500 && status < 600 ? 'SERVER_ERROR' : 'UNKNOWN_ERROR';
};

type Reply = Omit<HttpReply, 'request' | 'ok'>;

let clockLead = 0;

const compareClocks = (headers: Headers) => {
  const serverTime = Date.parse(headers.get('date') ?? '');
  if (serverTime) clockLead = serverTime - Date.now();
};

/**
 * Milliseconds by which the server's clock is ahead of the phone's, according to the last response that had a date.
 * Remains 0 in browsers, which hide this header from the app.
 */
export const serverClockLead = () => clockLead;

// eslint-disable-next-line no-restricted-globals -- Undefined on phones; both failures are handled alike.
const isOffline = () => typeof navigator !== 'undefined' && navigator.onLine === false;

const sendRequest = async (address: string, init: RequestInit, onBegin: () => void): Promise<Reply> => {
  try {
    const response = await requestWithRedirects(address, init);
    onBegin();
    const {status, headers, url} = response;
    compareClocks(headers);
    return {status, headers, url, failure: failureOf(status), data: await parse(await response.text())};
  } catch (error) {
    // Some sites lead unknown pages to another host. An empty page lets the login try the site's other paths.
    const data = error instanceof OtherHostError ? '' : undefined;
    // The error itself is dropped, as it may contain the address with the user's keys.
    return {failure: isOffline() ? 'NETWORK_ERROR' : 'CONNECTION_ERROR', data};
  }
};

/** Resolves with a failure if no response begins within `timeout` milliseconds, or as soon as `signal` is aborted. */
const sendWithTimeout = (url: string, init: RequestInit, timeout: number, signal?: AbortSignal): Promise<Reply> =>
  new Promise((resolve) => {
    const controller = new AbortController();
    const end = (reply: Reply) => {
      clearTimeout(timer);
      signal?.removeEventListener('abort', cancel);
      resolve(reply);
    };
    const stop = (failure: FailureClass) => {
      end({failure, data: undefined});
      controller.abort();
    };
    const cancel = () => stop('CANCEL_ERROR');
    let timer: ReturnType<typeof setTimeout>;
    const allow = (time: number) => {
      clearTimeout(timer);
      timer = setTimeout(() => stop('TIMEOUT_ERROR'), time);
    };
    allow(timeout);
    if (signal?.aborted) return cancel();
    signal?.addEventListener('abort', cancel);
    void sendRequest(url, {...init, signal: controller.signal}, () => allow(DOWNLOAD_TIMEOUT)).then(end);
  });

/** Sends requests to a base address, with common parameters. They never reject: a failure is part of the reply. */
export class HttpEndpoint {
  baseURL: string;
  params: QueryParams;
  private options: HttpOptions;

  constructor(options: HttpOptions) {
    this.options = options;
    this.baseURL = options.baseURL;
    this.params = {...options.params};
  }

  get(path = '', options: Omit<RequestOptions, 'body'> = {}) {
    return this.send('GET', path, options);
  }

  post(path = '', options: RequestOptions = {}) {
    return this.send('POST', path, options);
  }

  private async send(
    method: 'GET' | 'POST',
    path: string,
    {params, body, timeout}: RequestOptions,
  ): Promise<HttpReply> {
    const {signal, timeout: defaultTimeout} = this.options;
    const request = {baseURL: this.baseURL + path, params: {...this.params, ...params}};
    // A browser would send a request without a host to the app's own server, including keys and passwords.
    if (!isAbsolute(request.baseURL)) return {ok: false, failure: 'CONNECTION_ERROR', data: undefined, request};

    const isFields = body !== undefined && !(body instanceof FormData);
    const init: RequestInit = {
      method,
      // Browsers would otherwise keep the responses after a logout, with their addresses, which contain the user's key.
      cache: 'no-store',
      // `fetch` sets the content type of a multipart body itself, as it contains the boundary.
      headers: isFields ? {...HEADERS, 'Content-Type': 'application/x-www-form-urlencoded'} : HEADERS,
      body: isFields ? encode(body) : (body as FormData | undefined),
    };
    const reply = await sendWithTimeout(
      addressOf(request.baseURL, request.params),
      init,
      timeout || defaultTimeout,
      signal,
    );
    return {...reply, ok: reply.status !== undefined && !reply.failure, request};
  }
}

export const isAbsolute = (address: string) => /^https?:\/\//i.test(address);
