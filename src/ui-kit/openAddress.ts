import {describeError} from '#/core/utils/describeError';
import {links} from '#/platform/links';

/**
 * Hands an address to the phone (dialler, mail, browser, store). When the phone has nothing for it, or the build names
 * none, nothing happens. `warning` opens the line in the debug log when asking the phone fails.
 */
export const openAddress = async (address: string | undefined, warning = 'OPEN ADDRESS ERROR:') => {
  if (!address) return;
  // With blanks in it an iPhone may take a number for a file.
  const url = address.startsWith('tel:') ? address.replace(/\s/g, '') : address;
  try {
    if (await links.canOpen(url)) await links.open(url);
  } catch (error) {
    console.warn(warning, describeError(error));
  }
};
