import {useRef, useState} from 'react';
import {useStore} from 'react-redux';

import {followRequest} from './followRequest';
import type {RequestStatus, TrackedAction} from './requestActions';
import type {RootState} from './RootState';

/**
 * Runs one tracked request at a time and tells how it ended: `none` when something else has cancelled it. A page shows
 * `SendingVeil` meanwhile, which also keeps it from being left.
 */
export const useOwnRequest = () => {
  const store = useStore<RootState>();
  const isBusy = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  const run = (action: TrackedAction, onEnd: (status: RequestStatus, error: unknown) => void) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRunning(true);
    followRequest(store, action, (status, error) => {
      isBusy.current = false;
      setIsRunning(false);
      onEnd(status, error);
    });
  };

  return {isRunning, run};
};
