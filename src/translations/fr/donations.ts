/*
 * Supplies the French wording for the donation list, the renewal screen with its thank-you
 * message, and the empty states. Only the type of the English map is used, to check the keys.
 */
import type {donations as english} from '../en/donations';

/**
 * Each emptyScreen text names a different reason, either no donations, incomplete configuration or
 * expiry, so they are not interchangeable.
 */
export const donations: typeof english = {
  'donations.donationsScreen.screenTitle': 'Faire un don',
  'donations.renewScreen.renewTitle': 'Détails du don',
  'donations.renewScreen.thankYou.title': 'Merci!',
  'donations.renewScreen.thankYou.info': 'Le don a été réalisé avec succès',
  'donations.renewScreen.thankYou.back': 'Retour aux dons',
  'donations.emptyScreen.noDonations': "Vous n'avez pas de dons",
  'donations.emptyScreen.notConfiguredDonation': "Ce don n'est pas assez configuré.",
  'donations.emptyScreen.expiredEndDate': 'Ce don a expiré.',
};
