import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const screens = {
  additionalInfo: {
    load: () => import('./screens/AdditionalInfo'),
    options: titled('contacts.additionalInfo.title'),
    extensionVersion: '4.1',
  },
  customFieldsForm: {
    load: () => import('./screens/CustomFieldsForm'),
    options: ({title}: {title: string}) => ({topBar: {title: {text: title}}}),
  },
} satisfies ScreenTable;

const customFields = {key: 'customFields', reducer, Actions, createSaga, screens} satisfies FeatureModule;

export default customFields;
