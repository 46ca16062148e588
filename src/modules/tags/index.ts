import type {FeatureModule} from '#/core/store/FeatureModule';
import {notBuilt} from '#/modules/unbuiltModule';

import {Actions} from './actions';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const tags: FeatureModule = {
  key: 'tags',
  reducer,
  Actions,
  createSaga,
  screens: {
    tags: notBuilt('tags.tagsScreen.screenTitle'),
    addTags: notBuilt(null),
  },
};

export default tags;
