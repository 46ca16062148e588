import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga, on} from '#/core/store/moduleSaga';
import {reading} from '#/core/store/reading';

import {Actions} from './actions';
import {CustomFieldsApi} from './api';
import {Selectors} from './slice';

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new CustomFieldsApi(dependencies.restApi);
  return createModuleSaga({
    storageKey: 'custom-fields',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(
        Actions.getCustomFieldsByEntityId,
        reading(
          ({contactId, contactType, activityType}) => api.getFormFields(contactId, contactType, activityType),
          (groups, {contactId, contactType}) => Actions.fetchCustomFieldsSuccess(groups, contactId, contactType),
        ),
      ),
    ],
  })(dependencies);
};
