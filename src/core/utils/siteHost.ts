/**
 * Returns a web address's host without `www.`, since sites can be reached with and without it. Empty for any other
 * text.
 */
export const siteHost = (address: string): string =>
  /^https?:\/\/(?:www\.)?([^/?#]+)/i.exec(address)?.[1].toLowerCase() ?? '';
