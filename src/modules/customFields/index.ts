import {createUnbuiltModule} from '#/modules/unbuiltModule';

import type {CustomFieldsState} from './types';

const initialState: CustomFieldsState = {
  customFieldsByContactId: {},
  customFieldsByActivityId: {},
  fetchCustomFieldsPageInProgress: false,
};

export default createUnbuiltModule({
  key: 'customFields',
  storageKey: 'custom-fields',
  initialState,
  screens: {
    customFieldsForm: null,
    additionalInfo: 'contacts.additionalInfo.title',
  },
});
