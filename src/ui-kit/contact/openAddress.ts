import {describeError} from '#/core/utils/describeError';
import {links} from '#/platform/links';

/**
 * Opens an address in the phone's own app for it (dialler, mail, browser, store). Does nothing if there is no such app,
 * or if the build doesn't define the address. `warning` is the beginning of the log message if the phone reports an
 * error.
 */
export const openAddress = async (address: string | undefined, warning = 'OPEN ADDRESS ERROR:') => {
  if (!address) return;
  const url = toUrl(address);
  try {
    if (await links.canOpen(url)) await links.open(url);
  } catch (error) {
    console.warn(warning, describeError(error));
  }
};

const toUrl = (address: string) => {
  // iOS may treat a number with spaces as a file.
  if (address.startsWith('tel:')) return address.replace(/\s/g, '');
  // Sites may store a web address without its scheme, such as "www.example.org". Phones wouldn't open it.
  return /^[^:/]+\./.test(address) ? `http://${address}` : address;
};
