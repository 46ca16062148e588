/*
 * Provides the Italian texts for listing donations, viewing their details and thanking the donor,
 * with keys typed from the English table.
 */
import type {donations as english} from '../en/donations';

/**
 * The thankYou entries belong together as title, confirmation and way back. The emptyScreen
 * entries tell apart having no donations, a donation that is not fully configured and one that has
 * expired.
 */
export const donations: typeof english = {
  'donations.donationsScreen.screenTitle': 'Dona',
  'donations.renewScreen.renewTitle': 'Dettagli della donazione',
  'donations.renewScreen.thankYou.title': 'Grazie!',
  'donations.renewScreen.thankYou.info': 'La donazione è stata completata con successo',
  'donations.renewScreen.thankYou.back': 'Torna alle donazioni',
  'donations.emptyScreen.noDonations': 'Non hai contributi',
  'donations.emptyScreen.notConfiguredDonation': 'Questa donazione non è sufficientemente configurata.',
  'donations.emptyScreen.expiredEndDate': 'Questa donazione è scaduta.',
};
