import {createModuleSaga, createSave, on} from '#/core/store/moduleSaga';

import {Actions} from './actions';
import {Selectors} from './slice';

const STORAGE_KEY = 'public-events-data';

export const createSaga = createModuleSaga({
  storageKey: STORAGE_KEY,
  loadSuccess: Actions.loadSuccess,
  rehydration: Selectors.rehydration,
  // Saved immediately, so that the tips don't come back after a restart.
  watch: (dependencies) => [on(Actions.setHideEventTips, createSave(dependencies, STORAGE_KEY, Selectors.rehydration))],
});
