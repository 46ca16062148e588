import {fixImageURL} from '#/core/utils/quillery/contacts';
import {toBase64} from '#/platform/cipher/base64';

import {DEFAULT_TIMEOUT} from './http';
import {readBytes} from './incompleteResponses';
import {requestWithRedirects} from './redirects';

/** In bytes. The picture is saved with its slice each time the app goes to the background. */
const MAX_BYTES = 200_000;

const download = async (address: string): Promise<string> => {
  const signal = AbortSignal.timeout(DEFAULT_TIMEOUT);
  // The site may have generated a new code at the same address.
  const response = await requestWithRedirects(fixImageURL(address), {cache: 'no-store', signal});
  const type = response.headers.get('Content-Type') ?? '';
  if (!response.ok || !type.startsWith('image/')) throw new Error(`No picture came: ${response.status}`);
  const bytes = await readBytes(response, signal);
  if (bytes.length > MAX_BYTES) throw new Error('The picture is too large to be kept');
  return `data:${type};base64,${await toBase64(bytes)}`;
};

/**
 * Downloads a picture as a data URL, which can be kept in a slice. Used for codes that are shown at a check-in, where
 * there may be no connection, so a failed download is repeated at once.
 */
export const downloadPicture = (address: string): Promise<string> => download(address).catch(() => download(address));
