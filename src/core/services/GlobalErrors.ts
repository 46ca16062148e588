import type {ReduxStore} from '#/core/store/AppStore';
import {GlobalActionTypes, type ServerApiErrorPayload} from '#/core/store/globalActions';

import {createEmitter} from './createEmitter';

type Events = {'wrong-api-key': undefined; 'server-api-error': ServerApiErrorPayload | undefined};

/** The survey screens tell this one themselves. */
const EXPECTED_CODE = 'survey_already_signed';

const emitter = createEmitter<Events>();
let store: ReduxStore | undefined;

/** Where the REST client reports what went wrong on the server, beside the failure its caller gets. */
export const GlobalErrors = {
  init(reduxStore: ReduxStore) {
    store = reduxStore;
  },
  on: emitter.on,
  removeListener: emitter.removeListener,
  reportError(kind: keyof Events, payload?: ServerApiErrorPayload) {
    emitter.emit(kind, payload);
    if (kind === 'wrong-api-key') {
      store?.dispatch({type: GlobalActionTypes.ON_WRONG_API_KEY});
    } else if (kind === 'server-api-error' && payload?.code !== EXPECTED_CODE) {
      const action = {type: GlobalActionTypes.ON_SERVER_API_ERROR, payload: payload ?? {}};
      store?.dispatch(action);
    }
  },
};
