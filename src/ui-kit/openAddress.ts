import {describeError} from '#/core/utils/describeError';
import {links} from '#/platform/links';

/** Hands an address to the phone (dialler, mail, browser). When the phone has nothing for it, nothing happens. */
export const openAddress = async (url: string) => {
  try {
    if (await links.canOpen(url)) await links.open(url);
  } catch (error) {
    console.warn('OPEN ADDRESS ERROR:', describeError(error));
  }
};
