/**
 * Placeholder for the site's own address in stored texts. Callers use different addresses (this machine's name, or its
 * number in the local network), so the right one is inserted when a response is sent.
 */
export const SITE_ADDRESS = 'http://site.invalid';

export const withOrigin = (text: string, origin: string): string => text.replaceAll(SITE_ADDRESS, origin);

/** Returns the address of a contact's picture, HTML-escaped as the site stores it. */
export const pictureAddress = (file: string): string =>
  `${SITE_ADDRESS}/index.php?page=Quillery&amp;q=quillery/contact/imagefile&amp;photo=${encodeURIComponent(file)}`;
