import type {donations as english} from '../en/donations';

export const donations: typeof english = {
  'donations.donationsScreen.screenTitle': 'Doneren',
  'donations.renewScreen.renewTitle': 'Details donatie',
  'donations.renewScreen.thankYou.title': 'Dank u wel!',
  'donations.renewScreen.thankYou.info': 'De donatie is succesvol voltooid',
  'donations.renewScreen.thankYou.back': 'Terug naar donaties',
  'donations.emptyScreen.noDonations': 'Je hebt geen bijdragen',
  'donations.emptyScreen.notConfiguredDonation': 'Deze donatie is niet genoeg geconfigureerd.',
  'donations.emptyScreen.expiredEndDate': 'Deze donatie is verlopen.',
};
