/*
 * Provides the Hungarian texts for the donation list, the donation details and the thank-you
 * message, with keys typed from the English table.
 */
import type {donations as english} from '../en/donations';

/**
 * The emptyScreen entries give three separate reasons: no donations, incomplete setup, or an end
 * date that has passed. Keep them distinguishable when rewording.
 */
export const donations: typeof english = {
  'donations.donationsScreen.screenTitle': 'Adományozzon',
  'donations.renewScreen.renewTitle': 'Adomány részletei',
  'donations.renewScreen.thankYou.title': 'Köszönjük!',
  'donations.renewScreen.thankYou.info': 'Az adományozás sikeresen befejeződött',
  'donations.renewScreen.thankYou.back': 'Vissza az adományozáshoz',
  'donations.emptyScreen.noDonations': 'Nincsenek adományai',
  'donations.emptyScreen.notConfiguredDonation': 'Ez az adomány nincs jól beállítva.',
  'donations.emptyScreen.expiredEndDate': 'Ez az adomány lejárt.',
};
