import {createUnbuiltModule} from '#/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'publicPetitions',
  storageKey: 'public-petition-data',
  screens: {
    publicPetitions: 'petitions.petitionsScreen.screenTitle',
    publicPetition: null,
    publicProfile: null,
  },
});
