import {createUnbuiltModule} from '#/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'publicDonations',
  storageKey: 'public-donations-data',
  screens: {
    donations: 'donations.donationsScreen.screenTitle',
  },
});
