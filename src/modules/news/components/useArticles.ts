import {useEffect, useState} from 'react';

import {describeError} from '#/core/utils/describeError';

import {fetchArticles, UnreachableError} from '../api';
import type {Article} from '../types';

type ArticlesState =
  | {status: 'loading'}
  | {status: 'read'; articles: Article[]}
  /** The response isn't a feed. */
  | {status: 'unusable'}
  /** There was no response, or a server error. */
  | {status: 'unreachable'};

/** Fetches the feed once, and aborts the download on unmount. */
export const useArticles = (address: string): ArticlesState => {
  const [state, setState] = useState<ArticlesState>({status: 'loading'});
  useEffect(() => {
    const controller = new AbortController();
    const finish = (result: ArticlesState) => {
      if (!controller.signal.aborted) setState(result);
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
  return state;
};
