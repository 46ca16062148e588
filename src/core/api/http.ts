import {schedule} from '#/platform/schedule';

import {breaksOff} from './brokenAnswers';
import {requestFollowing} from './redirects';

/** Why an exchange failed. */
export type FailureClass =
  | 'TIMEOUT_ERROR'
  | 'CONNECTION_ERROR'
  | 'NETWORK_ERROR'
  | 'CANCEL_ERROR'
  | 'CLIENT_ERROR'
  | 'SERVER_ERROR'
  | 'UNKNOWN_ERROR';

export const USUAL_TIMEOUT = 20_000;

/** The server's extension knows the app by them. */
const HEADERS = {'Cache-Control': 'no-cache', 'Quil-App-Name': 'fernhop'};

/** Query parameters: lists and records travel as their JSON text, undefined ones not at all. */
export type QueryParams = Record<string, unknown>;

export type HttpReply = {
  /** The server answered with a status from 200 to 299. */
  ok: boolean;
  /** Absent when no answer came. */
  status?: number;
  /** Absent when `ok`. */
  failure?: FailureClass;
  /** A JSON object or list; the text of any other body; undefined for an empty one. */
  data: object | string | undefined;
  headers?: Headers;
  request: {baseURL: string; params: QueryParams};
};

type HttpOptions = {
  baseURL: string;
  /** Milliseconds until an unanswered request is given up. */
  timeout: number;
  /** Sent with every request. May be changed: a change applies to the requests that follow. */
  params?: QueryParams;
  /** Ends every open request when it is aborted. */
  signal?: AbortSignal;
};

export type RequestOptions = {
  params?: QueryParams;
  /** Text fields are sent URL-encoded, a `FormData` as multipart. */
  body?: Record<string, string> | FormData;
  /** In place of the endpoint's own, unless it is 0. */
  timeout?: number;
};

const asText = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));

const encode = (fields: QueryParams) =>
  Object.entries(fields)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(asText(value))}`)
    .join('&');

/** An address with the parameters behind those that it has. */
export const addressOf = (baseURL: string, params: QueryParams) => {
  const query = encode(params);
  return query ? `${baseURL}${baseURL.includes('?') ? '&' : '?'}${query}` : baseURL;
};

/** Characters. Parsing so long an answer takes a while, and so does what follows it: taps are answered in between. */
const LONG_ANSWER = 200_000;

const parse = async (text: string): Promise<HttpReply['data']> => {
  if (!text) return undefined;
  try {
    // Phones leave a byte order mark at the beginning of the text. `trim` takes it away.
    const value = JSON.parse(text.trim());
    if (text.length > LONG_ANSWER) await schedule.pause();
    return typeof value === 'object' && value !== null ? value : text;
  } catch {
    if (breaksOff(text)) throw new Error('The answer broke off');
    return text;
  }
};

const failureOf = (status: number): FailureClass | undefined => {
  if (status >= 200 && status < 300) return undefined;
  if (status >= 400 && status < 500) return 'CLIENT_ERROR';
  return status >= 500 && status < 600 ? 'SERVER_ERROR' : 'UNKNOWN_ERROR';
};

type Answer = Omit<HttpReply, 'request' | 'ok'>;

// eslint-disable-next-line no-restricted-globals -- Phones don't tell it here; the two failures lead to the same.
const isOffline = () => typeof navigator !== 'undefined' && navigator.onLine === false;

const exchange = async (address: string, init: RequestInit): Promise<Answer> => {
  try {
    const response = await requestFollowing(address, init);
    const {status, headers} = response;
    return {status, headers, failure: failureOf(status), data: await parse(await response.text())};
  } catch {
    // The error itself is dropped: it may name the address, and that holds the user's keys.
    return {failure: isOffline() ? 'NETWORK_ERROR' : 'CONNECTION_ERROR', data: undefined};
  }
};

/** Ends with an answer at the latest after `timeout`, and at once when `signal` is aborted. */
const limitedExchange = (url: string, init: RequestInit, timeout: number, signal?: AbortSignal): Promise<Answer> =>
  new Promise((resolve) => {
    const controller = new AbortController();
    const end = (answer: Answer) => {
      clearTimeout(timer);
      signal?.removeEventListener('abort', cancel);
      resolve(answer);
    };
    const stop = (failure: FailureClass) => {
      end({failure, data: undefined});
      controller.abort();
    };
    const cancel = () => stop('CANCEL_ERROR');
    const timer = setTimeout(() => stop('TIMEOUT_ERROR'), timeout);
    if (signal?.aborted) return cancel();
    signal?.addEventListener('abort', cancel);
    exchange(url, {...init, signal: controller.signal}).then(end);
  });

/** One base address with what every request to it carries. A request never throws: the reply tells how it went. */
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
    const {signal, timeout: usualTimeout} = this.options;
    const request = {baseURL: this.baseURL + path, params: {...this.params, ...params}};
    // A browser would send an address without a host to the app's own server, keys and passwords included.
    if (!isAbsolute(request.baseURL)) return {ok: false, failure: 'CONNECTION_ERROR', data: undefined, request};

    const isFields = body !== undefined && !(body instanceof FormData);
    const init: RequestInit = {
      method,
      // A multipart body names its own content type, with the boundary in it.
      headers: isFields ? {...HEADERS, 'Content-Type': 'application/x-www-form-urlencoded'} : HEADERS,
      body: isFields ? encode(body) : (body as FormData | undefined),
    };
    const answer = await limitedExchange(
      addressOf(request.baseURL, request.params),
      init,
      timeout || usualTimeout,
      signal,
    );
    return {...answer, ok: answer.status !== undefined && !answer.failure, request};
  }
}

export const isAbsolute = (address: string) => /^https?:\/\//i.test(address);
