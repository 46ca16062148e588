/** Keeps to https after a login by https, even if the site reports an http address: no key may go unencrypted. */
export const keepHttps = (login: string, address: string): string =>
  /^https:/i.test(login) ? address.replace(/^http:(\/\/[^/?#]*?)(:80)?(?=[/?#]|$)/i, 'https:$1') : address;
