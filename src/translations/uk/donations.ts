/*
 * Ukrainian texts for donations, from the screen title and the thanks after a payment to the
 * reasons why there is nothing to show.
 */
import type {donations as english} from '../en/donations';

/**
 * The dots are part of each key: the table is flat, with no nested objects.
 */
export const donations: typeof english = {
  'donations.donationsScreen.screenTitle': 'Пожертвувати',
  'donations.renewScreen.renewTitle': 'Деталі пожертви',
  'donations.renewScreen.thankYou.title': 'Дякуємо!',
  'donations.renewScreen.thankYou.info': 'Пожертва успішно здійснена',
  'donations.renewScreen.thankYou.back': 'Повернутися до пожертв',
  'donations.emptyScreen.noDonations': 'У Вас поки немає пожертв',
  'donations.emptyScreen.notConfiguredDonation': 'Це пожертвування налаштовано недостатньо.',
  'donations.emptyScreen.expiredEndDate': 'Термін дії цього пожертвування закінчився.',
};
