import {useRef, useState} from 'react';
import {useStore} from 'react-redux';

import {siteMessage} from '#/core/api/siteMessage';
import {t} from '#/core/i18n/t';
import {dialogs} from '#/platform/dialogs';

import {followRequest} from './followRequest';
import type {TrackedAction} from './requestActions';
import type {RootState} from './RootState';

type RunOptions = {
  /** By itself `showFailure`. */
  onFailure?: (error: unknown) => void;
  /**
   * A second request, which is made from what the first one has read, once the page has drawn that. The run then ends as the
   * second request does.
   */
  next?: () => TrackedAction;
};

/** The user reads the site's own words. */
export const showFailure = (error: unknown) => dialogs.alert(t('common.error'), siteMessage(error));

/**
 * Runs one tracked request at a time. When something else has cancelled it, neither of its ends is told. A page shows
 * `SendingVeil` meanwhile, which also keeps it from being left.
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
