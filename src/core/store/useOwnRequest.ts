import {useRef, useState} from 'react';
import {useStore} from 'react-redux';

import {followRequest} from './followRequest';
import type {RequestStatus, TrackedAction} from './requestActions';
import type {RootState} from './RootState';

type OnEnd = (status: RequestStatus, error: unknown) => void;

/**
 * Runs one tracked request at a time and tells how it ended: `none` when something else has cancelled it. A page shows
 * `SendingVeil` meanwhile, which also keeps it from being left.
 */
export const useOwnRequest = () => {
  const store = useStore<RootState>();
  const isBusy = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  /** `next` gives what follows when that has succeeded, once the page has drawn what it has read. */
  const run = (action: TrackedAction, onEnd: OnEnd, next?: () => TrackedAction) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRunning(true);
    const end: OnEnd = (status, error) => {
      isBusy.current = false;
      setIsRunning(false);
      onEnd(status, error);
    };
    followRequest(store, action, (status, error) => {
      if (status === 'success' && next) setTimeout(() => followRequest(store, next(), end));
      else end(status, error);
    });
  };

  return {isRunning, run};
};
