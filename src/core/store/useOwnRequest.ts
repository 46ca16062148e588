import {useEffect, useRef, useState} from 'react';
import {useStore} from 'react-redux';

import {followRequest} from './followRequest';
import type {RequestStatus, TrackedAction} from './requestActions';
import type {RootState} from './RootState';

/** `isLeft`: the screen has gone meanwhile. Then only a failure is told, since somebody has to hear of it. */
type OnEnd = (status: RequestStatus, error: unknown, isLeft: boolean) => void;

/**
 * Runs one tracked request at a time and tells how it ended: `none` when something else has cancelled it. What the key
 * holds from earlier, or what another screen does under it, counts for nothing here.
 */
export const useOwnRequest = () => {
  const store = useStore<RootState>();
  const isLeft = useRef(false);
  const isBusy = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  const run = (action: TrackedAction, onEnd: OnEnd) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRunning(true);
    followRequest(store, action, (status, error) => {
      isBusy.current = false;
      setIsRunning(false);
      if (!isLeft.current || status === 'failed') onEnd(status, error, isLeft.current);
    });
  };

  useEffect(() => {
    isLeft.current = false;
    return () => {
      isLeft.current = true;
    };
  }, []);

  return {isRunning, run};
};
