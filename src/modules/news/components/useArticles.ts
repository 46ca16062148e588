import {useEffect, useState} from 'react';

import {describeError} from '#/core/utils/describeError';

import {fetchArticles, UnreachableError} from '../api';
import type {Article} from '../types';

type Reading =
  | {status: 'loading'}
  | {status: 'read'; articles: Article[]}
  /** What came is no feed. */
  | {status: 'unusable'}
  /** Nothing came, or a server's word that it can't answer now. */
  | {status: 'unreachable'};

/** Reads the feed once. Leaving ends the download. */
export const useArticles = (address: string): Reading => {
  const [reading, setReading] = useState<Reading>({status: 'loading'});
  useEffect(() => {
    const controller = new AbortController();
    const finish = (result: Reading) => {
      if (!controller.signal.aborted) setReading(result);
    };
    fetchArticles(address, controller.signal).then(
      (articles) => finish({status: 'read', articles}),
      (error) => {
        if (!controller.signal.aborted) console.warn('FETCH NEWS ERROR:', describeError(error));
        finish({status: error instanceof UnreachableError ? 'unreachable' : 'unusable'});
      },
    );
    return () => controller.abort();
  }, [address]);
  return reading;
};
