export const capitalize = (text?: string | null) => (text ? text.charAt(0).toUpperCase() + text.slice(1) : '');

const ALLOWED = /^[\w.~:/?#[\]@!$&'()*+,;=-]+$/;

/**
 * Scheme or none, a host of two parts at least, then whatever an address may hold. Step by step, since a pattern for all
 * of it would read a long text over and over.
 */
const isAddress = (text: string) => {
  const address = text.replace(/^https?:\/\//, '');
  if (!ALLOWED.test(address)) return false;
  // "https://crm.oak.example:443@evil.example" leads to the second one.
  if (/^[^/?#]*@/.test(address)) return false;
  const [host] = /^[\w.-]*/.exec(address)!;
  const dot = host.indexOf('.', 1);
  return dot > 0 && dot + 1 < host.length && dot + 2 < address.length;
};

/** One line of the text is enough. */
const isValidURL = (text?: string | null) => (text ?? '').split(/[\r\n]/).some(isAddress);

/** An address without a path behind the host. */
const isBaseURL = (text?: string | null) => isValidURL(text) && text!.split('/').length <= 3;

export const StringUtils = {capitalize, isValidURL, isBaseURL};
