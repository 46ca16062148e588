import type {ReduxStore} from '#/core/store/AppStore';
import {GlobalActionTypes, type GlobalActions, type ServerApiErrorPayload} from '#/core/store/globalActions';

import {createEmitter} from './createEmitter';

/** The survey screens show this error themselves. */
const EXPECTED_CODE = 'survey_already_signed';

type ReportKind = 'wrong-api-key' | 'server-api-error';

const emitter = createEmitter<ReportKind>();
let store: ReduxStore | undefined;

/** Receives server errors from the REST client, in addition to the error that its caller gets. */
export const GlobalErrors = {
  init(reduxStore: ReduxStore) {
    store = reduxStore;
  },
  on: emitter.on,
  removeListener: emitter.removeListener,
  reportError(kind: ReportKind, payload: ServerApiErrorPayload = {}) {
    emitter.emit(kind);
    if (kind === 'wrong-api-key') {
      store?.dispatch({type: GlobalActionTypes.ON_WRONG_API_KEY});
    } else if (payload.code !== EXPECTED_CODE) {
      store?.dispatch<GlobalActions['ON_SERVER_API_ERROR']>({type: GlobalActionTypes.ON_SERVER_API_ERROR, payload});
    }
  },
};
