import type {FeatureModule} from '#/core/store/FeatureModule';
import {notBuilt} from '#/modules/unbuiltModule';

import {Actions} from './actions';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const groups: FeatureModule = {
  key: 'groups',
  reducer,
  Actions,
  createSaga,
  screens: {
    groups: notBuilt('groups.groupsScreen.screenTitle'),
    pastGroups: notBuilt('groups.pastGroupsScreen.screenTitle'),
    smartGroups: notBuilt('groups.smartGroupsScreen.screenTitle'),
    smartDescriptionScreen: notBuilt('groups.smartGroupsScreen.detailsScreenTitle'),
    addGroupsScreen: notBuilt(null),
  },
};

export default groups;
