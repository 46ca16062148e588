/** Actions that any module's worker or reducer may handle. */
export const GlobalActionTypes = {
  ON_APP_BG: 'QUIL/ON_APP_BG',
  ON_APP_FG: 'QUIL/ON_APP_FG',
  /** These two are sent whenever the app goes to the background and returns, even while `AppState` is paused. */
  ON_APP_LEFT: 'QUIL/ON_APP_LEFT',
  ON_APP_RETURNED: 'QUIL/ON_APP_RETURNED',
  /** The state hasn't changed for a second. Only sent in browsers, where the app may close without notice. */
  ON_APP_IDLE: 'QUIL/ON_APP_IDLE',
  ON_CONNECTION_TYPE: 'QUIL/ON_CONNECTION_TYPE',
  ON_WRONG_API_KEY: 'QUIL/ON_WRONG_API_KEY',
  ON_SERVER_API_ERROR: 'QUIL/ON_SERVER_API_ERROR',
  RESET: 'QUIL/RESET',
  FETCH_ORDERED_TABS: 'QUIL/FETCH_ORDERED_TABS',
} as const;

export type ServerApiErrorPayload = {
  code?: string | number;
  message?: string;
  data?: Record<string, unknown>;
  request?: {baseURL?: string; params?: Record<string, unknown>};
};

/** The fields of those actions that have any. */
type Fields = {
  ON_APP_FG: {appLaunch: boolean};
  ON_CONNECTION_TYPE: {connectionType: string};
  ON_SERVER_API_ERROR: {payload: ServerApiErrorPayload};
  FETCH_ORDERED_TABS: {switchToTabs: boolean};
};

export type GlobalActions = {[Name in keyof Fields]: {type: (typeof GlobalActionTypes)[Name]} & Fields[Name]};
