import type {donations as english} from '../en/donations';

export const donations: typeof english = {
  'donations.donationsScreen.screenTitle': 'Spende',
  'donations.renewScreen.renewTitle': 'Spendendetails',
  'donations.renewScreen.thankYou.title': 'Danke!',
  'donations.renewScreen.thankYou.info': 'Die Zuwendung wurde erfolgreich abgeschlossen',
  'donations.renewScreen.thankYou.back': 'Zurück zu Zuwendungen',
  'donations.emptyScreen.noDonations': 'Du hast keine Zuwendungen',
  'donations.emptyScreen.notConfiguredDonation': 'Diese Zuwendung ist nicht ausreichend konfiguriert.',
  'donations.emptyScreen.expiredEndDate': 'Diese Spende ist abgelaufen.',
};
