import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {fetchAndStore} from '#/core/store/fetchAndStore';
import {createModuleSaga, on} from '#/core/store/moduleSaga';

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
        fetchAndStore(
          ({contactId, contactType, activityType}) => api.getFormFields(contactId, contactType, activityType),
          (groups, {contactId, contactType}) => Actions.fetchCustomFieldsSuccess(groups, contactId, contactType),
        ),
      ),
    ],
  })(dependencies);
};
