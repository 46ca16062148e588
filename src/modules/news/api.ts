import {readBytes} from '#/core/api/brokenAnswers';
import {isAbsolute} from '#/core/api/http';
import {StringUtils} from '#/core/utils/StringUtils';

import {decodeText} from './feed/decodeText';
import {findFeed} from './feed/findFeed';
import {parseFeed} from './feed/parseFeed';
import type {Article} from './types';

/** By then a silent server won't answer any more. A large feed on a slow connection has to arrive within it too. */
const LONGEST_WAIT_MS = 60_000;

/** Raised when no feed came, for now: another try may help. */
export class UnreachableError extends Error {}

/** Whether a feed can be asked for there. Escaped letters (`%D0%BD`), which a site's own address never has, are fine. */
export const isFeedAddress = (address = '') => StringUtils.isValidURL(address.replaceAll('%', ''));

/** The feed belongs to whoever the site names, so nothing of the app or its user is sent along. */
const download = async (address: string, signal: AbortSignal) => {
  try {
    // Without a scheme a browser would ask the app's own server.
    // Phones would add the cookies of pages that were open in the app.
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

/** Reads the articles of the feed at that address. */
export const fetchArticles = async (address: string, signal: AbortSignal): Promise<Article[]> => {
  const {contentType, bytes} = await download(address, AbortSignal.any([signal, AbortSignal.timeout(LONGEST_WAIT_MS)]));
  return parseFeed(findFeed(decodeText(bytes, contentType), contentType), signal);
};
