import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {shallowEqual, useDispatch} from 'react-redux';

import {useFirstAppear} from '#/core/navigation/hooks';
import type {TrackedAction} from '#/core/store/requestActions';
import {useAppSelector} from '#/core/store/useAppSelector';

import type {FetchState} from './FetchStatus';

/**
 * Fetches the options for a form or filter: when it opens, and when it needs further ones. `refetch` repeats the failed
 * requests.
 */
export const useChoices = (...wanted: (TrackedAction | TrackedAction[])[]): FetchState => {
  const dispatch = useDispatch();
  const requests = wanted.flat();
  const keys = requests.map(({requestKey}) => requestKey);
  const statuses = useAppSelector(({global}) => keys.map((key) => global.requestStatus[key]), shallowEqual);
  const hasFailed = statuses.map((status) => status === 'failed');

  const [isOpen, setIsOpen] = useState(false);
  useFirstAppear(() => setIsOpen(true));
  const requested = useRef(new Set<string>());
  const requestNew = useEffectEvent(() => {
    for (const request of requests) {
      if (requested.current.has(request.requestKey)) continue;
      requested.current.add(request.requestKey);
      dispatch(request);
    }
  });
  const allKeys = keys.join(' ');
  useEffect(() => {
    if (isOpen) requestNew();
  }, [isOpen, allKeys]);

  return {
    // A request without a status is about to be sent.
    isFetching: statuses.some((status) => !status || status === 'inprogress'),
    hasFailed: hasFailed.includes(true),
    refetch: () => requests.filter((_, i) => hasFailed[i]).forEach((request) => dispatch(request)),
  };
};
