/** A login by https goes on by https, whatever the site calls itself: no key may travel in the open. */
export const asSecureAs = (login: string, address: string): string =>
  /^https:/i.test(login) ? address.replace(/^http:(\/\/[^/?#]*?)(:80)?(?=[/?#]|$)/i, 'https:$1') : address;
