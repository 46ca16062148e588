/** Actions that concern every module: its worker or its reducer may answer any of them. */
export const GlobalActionTypes = {
  ON_APP_BG: 'QUIL/ON_APP_BG',
  ON_APP_FG: 'QUIL/ON_APP_FG',
  /** Nothing has changed for a while. Told only where the app may be closed without going to the background first. */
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

export type GlobalActions = {
  ON_APP_BG: {type: 'QUIL/ON_APP_BG'};
  ON_APP_FG: {type: 'QUIL/ON_APP_FG'; appLaunch: boolean};
  ON_APP_IDLE: {type: 'QUIL/ON_APP_IDLE'};
  ON_CONNECTION_TYPE: {type: 'QUIL/ON_CONNECTION_TYPE'; connectionType: string};
  ON_WRONG_API_KEY: {type: 'QUIL/ON_WRONG_API_KEY'};
  ON_SERVER_API_ERROR: {type: 'QUIL/ON_SERVER_API_ERROR'; payload: ServerApiErrorPayload};
  RESET: {type: 'QUIL/RESET'};
  FETCH_ORDERED_TABS: {type: 'QUIL/FETCH_ORDERED_TABS'; switchToTabs: boolean};
};
