import {permissionFor} from '#/core/navigation/shownContact';
import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';

import {Actions} from './actions';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const screens = {
  tags: {
    load: () => import('./screens/Tags'),
    extensionVersion: '4.1',
    extensionPermission: permissionFor('tags.view'),
  },
  addTags: {load: () => import('./screens/AddTags')},
} satisfies ScreenTable;

const tags = {key: 'tags', reducer, Actions, createSaga, screens} satisfies FeatureModule;

export default tags;
