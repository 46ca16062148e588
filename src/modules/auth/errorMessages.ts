import {names} from '#/core/i18n/names';
import {t, type MessageKey} from '#/core/i18n/t';

type MessageTable = Record<string, MessageKey | undefined>;

/** Messages for failed requests, shared by all screens of the login. */
const commonMessages: MessageTable = {
  UNKNOWN_ERROR: 'auth.error.extensionProblem',
  SERVER_ERROR: 'auth.error.extensionProblem',
  CLIENT_ERROR: 'auth.error.extensionProblem',
  WRONG_REPONSE_FORMAT: 'auth.error.unknown',
  API_ERROR: 'auth.error.unknown',
  NETWORK_ERROR: 'auth.error.network',
};

/** Connection errors that are reported by their message, not by their kind. */
const LOST_CONNECTION = ['CONNECTION_ERROR', 'TIMEOUT_ERROR'];

/** Creates a function from error kinds to one screen's messages. Unknown kinds give `otherwise`, or an empty text. */
export const errorMessages = (table: MessageTable, otherwise?: MessageKey) => {
  const messages: MessageTable = {...commonMessages, ...table};
  return (error: string, values: object = {}): string => {
    if (!error) return '';
    const kind = LOST_CONNECTION.includes(error) ? 'NETWORK_ERROR' : error;
    const key = Object.hasOwn(messages, kind) ? messages[kind] : otherwise;
    return key ? t(key, {...names, ...values}).trim() : '';
  };
};

const loginMessages: MessageTable = {
  WRONG_EMAIL_OR_PASSWORD: 'auth.error.wrongEmailPassword',
  MIN_EXTENSION_VERSION: 'auth.error.minExtensionVersion',
  SECOND_AUTH_NEEDED: 'auth.error.secondAuth',
  USER_IS_BLOCKED: 'auth.error.userIsBlocked',
  APP_BLOCKED: 'auth.error.appIsBlocked',
};

/** Why a login has failed. */
export const getLoginMessage = errorMessages(loginMessages);
/** For an app for a single site, where users type no address that could be wrong. */
export const getOnlySiteMessage = errorMessages({...loginMessages, NETWORK_ERROR: 'auth.error.networkForCustomApp'});
