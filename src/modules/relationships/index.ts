/*
 * Registers the relationships with the app: state, actions, saga and screens. The code of a screen
 * is imported when its `load` is called, and other modules can take the actions and selectors from
 * here.
 */
import {permissionFor} from '#/core/navigation/shownContact';
import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import type {Id} from '#/core/utils/values';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

/**
 * `satisfies` checks the table but keeps the exact type of each screen.
 */
const screens = {
  relationships: {
    load: () => import('./screens/Relationships'),
    extensionVersion: '3.0',
    extensionPermission: permissionFor('relationship.view'),
  },
  relationsList: {
    load: () => import('./screens/RelationsList'),
    options: titled('relationships.inactiveListScreen.screenTitle'),
  },
  createRelationship: {
    load: () => import('./screens/CreateRelationship'),
    // The same form creates and edits, so its title depends on whether a relationship's id was
    // passed. `titled` returns a function, which is called right here because the options must be
    // the result.
    options: ({relationId}: {relationId?: Id}) =>
      titled(
        relationId
          ? 'relationships.createRelationScreen.screenEditTitle'
          : 'relationships.createRelationScreen.screenTitle',
      )(),
  },
} satisfies ScreenTable;

const relationships = {key: 'relationships', reducer, Actions, createSaga, screens} satisfies FeatureModule;

export default relationships;
