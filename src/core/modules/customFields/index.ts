import {createUnbuiltModule} from '#/core/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'customFields',
  storageKey: 'custom-fields',
  screens: {
    customFieldsForm: null,
    additionalInfo: 'contacts.additionalInfo.title',
  },
});
