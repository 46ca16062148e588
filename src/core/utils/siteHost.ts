/** The host of a web address, www or not: sites answer at both, by http and https. Empty for what is no web address. */
export const siteHost = (address: string): string =>
  /^https?:\/\/(?:www\.)?([^/?#]+)/i.exec(address)?.[1].toLowerCase() ?? '';
