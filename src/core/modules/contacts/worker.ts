import {createModuleSaga} from '#/core/store/moduleSaga';

import {Actions} from './actions';
import {Selectors} from './slice';

export const createSaga = createModuleSaga({
  storageKey: 'contacts-data',
  loadSuccess: Actions.loadSuccess,
  rehydration: Selectors.rehydration,
});
