import {names} from '#/core/i18n/names';
import {t, type MessageKey} from '#/core/i18n/t';

type MessageTable = Record<string, MessageKey | undefined>;

/** What the login's screens say alike about a failed exchange with the site. */
const exchangeMessages: MessageTable = {
  UNKNOWN_ERROR: 'auth.error.extensionProblem',
  SERVER_ERROR: 'auth.error.extensionProblem',
  CLIENT_ERROR: 'auth.error.extensionProblem',
  WRONG_REPONSE_FORMAT: 'auth.error.unknown',
  NETWORK_ERROR: 'auth.error.network',
};

/** Some failures come without a kind, named after how the connection ended. */
const LOST_CONNECTION = ['CONNECTION_ERROR', 'TIMEOUT_ERROR'];

/** The messages of one screen, by error kind. A kind without a message gives `otherwise`, or nothing. */
export const errorMessages = (table: MessageTable, otherwise?: MessageKey) => {
  const messages: MessageTable = {...exchangeMessages, ...table};
  return (error: string, values: object = {}): string => {
    if (!error) return '';
    const kind = LOST_CONNECTION.includes(error) ? 'NETWORK_ERROR' : error;
    const key = Object.hasOwn(messages, kind) ? messages[kind] : otherwise;
    return key ? t(key, {...names, ...values}).trim() : '';
  };
};
