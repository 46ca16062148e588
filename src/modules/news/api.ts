import {isAbsolute} from '#/core/api/http';
import {readBytes} from '#/core/api/incompleteResponses';
import {StringUtils} from '#/core/utils/StringUtils';

import {decodeText} from './feed/decodeText';
import {findFeed} from './feed/findFeed';
import {parseFeed} from './feed/parseFeed';
import type {Article} from './types';

/** Timeout for the whole download, long enough for a large feed on a slow connection. */
const DOWNLOAD_TIMEOUT_MS = 60_000;

/** Thrown if the download has failed and a retry may help. */
export class UnreachableError extends Error {}

/** Whether the address may be that of a feed. Unlike a site's own address it may have escaped letters (`%D0%BD`). */
export const isFeedAddress = (address = '') => StringUtils.isValidURL(address.replaceAll('%', ''));

/** Downloads the feed without any credentials, as it may be on another server than the site. */
const download = async (address: string, signal: AbortSignal) => {
  try {
    // Without a scheme, a browser would send the request to the app's own server.
    // By default, phones would send the cookies of pages that were open in the app.
    const init = {signal, credentials: 'omit'} as const;
    const response = await fetch(isAbsolute(address) ? address : `https://${address}`, init);
    if (response.status >= 500) throw new Error(`The feed's site has broken down: ${response.status}`);
    return {
      contentType: response.headers.get('Content-Type') ?? '',
      bytes: await readBytes(response, signal),
    };
  } catch {
    throw new UnreachableError('The feed did not arrive');
  }
};

/** Fetches a feed and returns its articles. */
export const fetchArticles = async (address: string, signal: AbortSignal): Promise<Article[]> => {
  const {contentType, bytes} = await download(
    address,
    AbortSignal.any([signal, AbortSignal.timeout(DOWNLOAD_TIMEOUT_MS)]),
  );
  return parseFeed(findFeed(decodeText(bytes, contentType), contentType), signal);
};
