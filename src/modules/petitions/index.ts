import {createUnbuiltModule} from '#/modules/unbuiltModule';

import {petitionsConfig} from './config';

export default createUnbuiltModule({
  key: 'petitions',
  storageKey: 'petitions-data',
  config: petitionsConfig,
  screens: {
    petitions: 'petitions.petitionsScreen.screenTitle',
    checkProfile: null,
    petition: null,
    thankYou: 'petitions.thankYou.modalTitle',
  },
});
