import {fixImageURL} from '#/core/utils/quillery/contacts';
import {toBase64} from '#/platform/cipher/base64';

import {readBytes} from './brokenAnswers';
import {USUAL_TIMEOUT} from './http';
import {requestFollowing} from './redirects';

/** What is kept is saved with its slice each time the app goes to the background. */
const LARGEST = 200_000;

const download = async (address: string): Promise<string> => {
  const signal = AbortSignal.timeout(USUAL_TIMEOUT);
  // The site may have drawn another code at the same address.
  const response = await requestFollowing(fixImageURL(address), {cache: 'no-store', signal});
  const type = response.headers.get('Content-Type') ?? '';
  if (!response.ok || !type.startsWith('image/')) throw new Error(`No picture came: ${response.status}`);
  const bytes = await readBytes(response, signal);
  if (bytes.length > LARGEST) throw new Error('The picture is too large to be kept');
  return `data:${type};base64,${await toBase64(bytes)}`;
};

/**
 * A picture of the site as a text that can be kept in a slice and shown like an address: for codes that somebody shows at
 * a door, where there may be no connection. So one that got lost is asked for again at once.
 */
export const downloadPicture = (address: string): Promise<string> => download(address).catch(() => download(address));
