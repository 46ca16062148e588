import {createModuleSaga} from '#/core/store/moduleSaga';

import {Actions} from './actions';
import {Selectors} from './slice';

export const createSaga = createModuleSaga({
  storageKey: 'events-data',
  loadSuccess: Actions.loadSuccess,
  rehydration: Selectors.rehydration,
});
