import {useRef, useState} from 'react';
import {useStore} from 'react-redux';

import {siteMessage} from '#/core/api/siteMessage';
import {t} from '#/core/i18n/t';
import {dialogs} from '#/platform/dialogs';

import {followRequest} from './followRequest';
import type {TrackedAction} from './requestActions';
import type {RootState} from './RootState';

type RunOptions = {
  /** By default `showFailure`. */
  onFailure?: (error: unknown) => void;
  /**
   * Creates a second request that depends on the first one's result. It is sent after the page has rendered that
   * result, and the run ends with it.
   */
  next?: () => TrackedAction;
};

/** Shows the error in the site's own words, if it has sent any. */
export const showFailure = (error: unknown) => dialogs.alert(t('common.error'), siteMessage(error));

/**
 * Runs one tracked request at a time. If it is cancelled, neither callback is called. While it is running, the page
 * shows `SubmitOverlay`, which also prevents the user from leaving it.
 */
export const useOwnRequest = () => {
  const store = useStore<RootState>();
  const isBusy = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  const run = (action: TrackedAction, onSuccess?: () => void, {onFailure = showFailure, next}: RunOptions = {}) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRunning(true);
    const follow = (request: TrackedAction, then?: () => TrackedAction) =>
      followRequest(store, request, (status, error) => {
        if (status === 'success' && then) return void setTimeout(() => follow(then()));
        isBusy.current = false;
        setIsRunning(false);
        if (status === 'success') onSuccess?.();
        if (status === 'failed') onFailure(error);
      });
    follow(action, next);
  };

  return {isRunning, run};
};
