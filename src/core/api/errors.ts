import type {FailureClass, HttpReply} from './http';

/** An error that callers distinguish by its `kind`, which is also the default message. */
export class KindError<Kind extends string> extends Error {
  kind: Kind;
  code: string;

  constructor(kind: Kind, message?: string, code?: string | number) {
    super(message || kind);
    this.kind = kind;
    this.code = code === undefined || code === null ? '' : String(code);
  }
}

const WITHOUT_CONNECTION: (FailureClass | undefined)[] = [
  'TIMEOUT_ERROR',
  'CONNECTION_ERROR',
  'NETWORK_ERROR',
  'CANCEL_ERROR',
];

/** Classifies a failed request by its HTTP status or, if there was no response, by the reason. */
export const classifyFailure = ({status = 0, failure}: Pick<HttpReply, 'status' | 'failure'>) => {
  if (status >= 400 && status < 500)
    return {kind: 'CLIENT_ERROR', message: `Client error: ${status}`, code: status} as const;
  if (status >= 500 && status < 600)
    return {kind: 'SERVER_ERROR', message: `Server error: ${status}`, code: status} as const;
  const kind = WITHOUT_CONNECTION.includes(failure) ? 'NETWORK_ERROR' : 'UNKNOWN_ERROR';
  return {kind, message: failure, code: undefined} as const;
};

/** Masks keys, passwords and codes in the text of an error, as a server's response may repeat what was sent to it. */
export const withoutSecrets = (text: string, secrets: (string | undefined)[]) =>
  secrets
    .filter((secret) => secret)
    .flatMap((secret) => [
      String(secret),
      encodeURIComponent(String(secret)),
      JSON.stringify(String(secret)).slice(1, -1),
    ])
    .reduce((result, secret) => result.replaceAll(secret, '***'), text);
