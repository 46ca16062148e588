/**
 * Stands for the site's own address in stored texts. Callers reach the site by different names (this machine's, or its
 * number in the local network), so the real one is put in when an answer leaves.
 */
export const SITE_ADDRESS = 'http://site.invalid';

export const withOrigin = (text: string, origin: string): string => text.replaceAll(SITE_ADDRESS, origin);

/** The address of a contact's picture, its marks escaped as the site stores them. */
export const pictureAddress = (file: string): string =>
  `${SITE_ADDRESS}/index.php?page=Quillery&amp;q=quillery/contact/imagefile&amp;photo=${encodeURIComponent(file)}`;
