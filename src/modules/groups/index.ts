import {permissionFor} from '#/core/navigation/shownContact';
import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const screens = {
  groups: {
    load: () => import('./screens/Groups'),
    extensionVersion: '4.1',
    extensionPermission: permissionFor('group.view'),
  },
  pastGroups: {
    load: () => import('./screens/PastGroups'),
    options: titled('groups.pastGroupsScreen.screenTitle'),
  },
  smartGroups: {
    load: () => import('./screens/SmartGroups'),
    options: titled('groups.smartGroupsScreen.screenTitle'),
  },
  smartDescriptionScreen: {
    load: () => import('./screens/SmartDescriptionScreen'),
    options: titled('groups.smartGroupsScreen.detailsScreenTitle'),
  },
  addGroupsScreen: {load: () => import('./screens/AddGroupsScreen')},
} satisfies ScreenTable;

const groups = {key: 'groups', reducer, Actions, createSaga, screens} satisfies FeatureModule;

export default groups;
