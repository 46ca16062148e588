import {createUnbuiltModule} from '#/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'relationships',
  storageKey: 'relationships-data',
  screens: {
    relationships: 'relationships.relationshipsScreen.screenTitle',
    createRelationship: 'relationships.createRelationScreen.screenTitle',
    relationsList: 'relationships.inactiveListScreen.screenTitle',
  },
});
