import {createUnbuiltModule} from '#/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'donations',
  storageKey: 'donations-data',
  screens: {
    donations: 'donations.donationsScreen.screenTitle',
    donationWebPayment: null,
  },
});
