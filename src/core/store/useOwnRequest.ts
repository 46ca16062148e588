import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useStore} from 'react-redux';

import {followRequest} from './followRequest';
import type {RequestStatus, TrackedAction} from './requestActions';
import type {RootState} from './RootState';

type OwnRequestOptions = {
  /** The screen goes while the request still runs. */
  onAbandon?: (key: string) => void;
};

/**
 * Runs one tracked request at a time and tells how it ended: `none` when something else has cancelled it. What the key
 * holds from earlier, or what another screen does under it, counts for nothing here.
 */
export const useOwnRequest = ({onAbandon}: OwnRequestOptions = {}) => {
  const store = useStore<RootState>();
  const running = useRef<{key: string; forget: () => void}>(null);
  const [isRunning, setIsRunning] = useState(false);

  const run = (action: TrackedAction, onEnd: (status: RequestStatus, error: unknown) => void) => {
    if (running.current) return;
    setIsRunning(true);
    const own = {key: action.requestKey, forget: () => {}};
    running.current = own;
    own.forget = followRequest(store, action, (...end) => {
      running.current = null;
      setIsRunning(false);
      onEnd(...end);
    });
  };

  const abandon = useEffectEvent((key: string) => onAbandon?.(key));
  useEffect(
    () => () => {
      running.current?.forget();
      if (running.current) abandon(running.current.key);
    },
    [],
  );

  return {isRunning, run};
};
