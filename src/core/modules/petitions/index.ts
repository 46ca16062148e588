import {createUnbuiltModule} from '#/core/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'petitions',
  storageKey: 'petitions-data',
  screens: {
    petitions: 'petitions.petitionsScreen.screenTitle',
    checkProfile: null,
    petition: null,
    thankYou: 'petitions.thankYou.modalTitle',
  },
});
