/*
 * Supplies the Spanish wording for the donation screens as a flat map from dotted key to text. The
 * English map is imported for its type alone, so the import is erased when compiled.
 */
import type {donations as english} from '../en/donations';

/**
 * The annotation makes a missing or extra key a compile error. The three emptyScreen texts cover
 * separate cases: no donations at all, a donation that lacks configuration, and one whose end date
 * has passed.
 */
export const donations: typeof english = {
  'donations.donationsScreen.screenTitle': 'Donar',
  'donations.renewScreen.renewTitle': 'Detalles de donación',
  'donations.renewScreen.thankYou.title': '¡Gracias!',
  'donations.renewScreen.thankYou.info': 'La donación se ha completado con éxito',
  'donations.renewScreen.thankYou.back': 'Volver a las donaciones',
  'donations.emptyScreen.noDonations': 'No tienes donaciones',
  'donations.emptyScreen.notConfiguredDonation': 'Esta donación no está configurada lo suficiente.',
  'donations.emptyScreen.expiredEndDate': 'Esta donación ha caducado.',
};
