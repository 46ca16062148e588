import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {sameId, type Id} from '#/core/utils/values';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const screens = {
  relationships: {
    load: () => import('./screens/Relationships'),
    extensionVersion: '3.0',
    // The tab is opened without a contact, and then needs the permission for all contacts.
    extensionPermission: ({contactId, userContactId}: {contactId?: Id; userContactId: Id}) =>
      `relationship.view.${sameId(contactId, userContactId) ? 'my' : 'all'}`,
  },
  relationsList: {
    load: () => import('./screens/RelationsList'),
    options: titled('relationships.inactiveListScreen.screenTitle'),
  },
  createRelationship: {
    load: () => import('./screens/CreateRelationship'),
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
