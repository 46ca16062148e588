export const donations = {
  'donations.donationsScreen.screenTitle': 'Donate',
  'donations.renewScreen.renewTitle': 'Donation details',
  'donations.renewScreen.thankYou.title': 'Thank you!',
  'donations.renewScreen.thankYou.info': 'The donation has been successfully completed',
  'donations.renewScreen.thankYou.back': 'Back to donations',
  'donations.emptyScreen.noDonations': "You don't have donations",
  'donations.emptyScreen.notConfiguredDonation': 'This donation is not configured enough.',
  'donations.emptyScreen.expiredEndDate': 'This donation is expired.',
};
