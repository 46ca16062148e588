import {notBuilt} from '#/core/modules/unbuiltModule';
import type {FeatureModule} from '#/core/store/FeatureModule';

import {Actions} from './actions';
import {searchConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const search: FeatureModule = {
  key: 'search',
  reducer,
  Actions,
  createSaga,
  config: searchConfig,
  screens: {
    searchModal: notBuilt(null),
  },
};

export default search;
