import type {FeatureModule} from '#/core/store/FeatureModule';

import {Actions} from './actions';
import {NavBarElements} from './components/NavBarElements';
import {NavBarSearchButton} from './components/NavBarSearchButton';
import {NavBarSearchField} from './components/NavBarSearchField';
import {searchConfig} from './config';
import {searchTitle} from './searchTitle';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';
export type {SearchFilter, SearchModalProps} from './types';

const search = {
  key: 'search',
  reducer,
  Actions,
  createSaga,
  config: searchConfig,
  screens: {
    searchModal: {
      load: () => import('./screens/SearchModal'),
      extensionPermission: 'contact.view.my',
      options: {topBar: {title: searchTitle()}},
    },
  },
  components: {
    get navBarSearchField() {
      return NavBarSearchField;
    },
    get navBarSearchButton() {
      return NavBarSearchButton;
    },
    get navBarElements() {
      return NavBarElements;
    },
  },
} satisfies FeatureModule;

export default search;
