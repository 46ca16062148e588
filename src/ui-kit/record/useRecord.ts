import {useEffect, useEffectEvent, useState} from 'react';
import {useDispatch, useStore} from 'react-redux';

import {siteMessage} from '#/core/api/siteMessage';
import {t} from '#/core/i18n/t';
import {useScreenAppear, useScreenVisible} from '#/core/navigation/hooks';
import {leavePage} from '#/core/navigation/leavePage';
import type {ScreenProps} from '#/core/navigation/types';
import {useAfterWrites} from '#/core/navigation/useAfterWrites';
import {followRequest} from '#/core/store/followRequest';
import {RecordGone} from '#/core/store/readRecord';
import type {TrackedAction} from '#/core/store/requestActions';
import type {RootState} from '#/core/store/RootState';
import {isNewerThanWrites} from '#/core/store/trackRequest';
import {useRequestError, useRequestStatus} from '#/core/store/useRequestStatus';
import {dialogs} from '#/platform/dialogs';

import {useLastKnown} from './useLastKnown';

type RecordOptions<Item> = ScreenProps & {
  /** The record in the store, if there is one. */
  stored: Item | undefined;
  /** Whether the previous page has just fetched the complete record. It isn't fetched again when the page opens. */
  isFresh?: boolean;
  /** Fetches the complete record. The page shows the state of this request, regardless of others. */
  read: () => TrackedAction;
  /** Fetches the other data that the page shows. */
  readMore?: () => void;
  /** Deletes the record, if the page offers that. */
  remove?: () => TrackedAction;
  /** Returns the message if deleting fails. Default: the site's own. */
  removeFailure?: (error: unknown) => string;
  /** Called after the deletion. Default: closes the page. */
  onRemoved?: () => void;
};

/**
 * The record of a page. It is fetched when the page opens, when the connection is back, and when the user returns after
 * changing something. Meanwhile, the page shows the record from the store. After a deletion, the page closes. To be
 * rendered in a `RecordPage`.
 */
export const useRecord = <Item>(options: RecordOptions<Item>) => {
  const {
    componentId,
    stored,
    isFresh = false,
    read,
    readMore,
    remove,
    removeFailure = siteMessage,
    onRemoved,
  } = options;
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const isVisible = useScreenVisible(componentId);

  const record = useLastKnown(stored);

  const request = read().requestKey;
  const status = useRequestStatus(request);
  const failure = useRequestError(request);
  const [wasRequested, setWasRequested] = useState(isFresh && stored !== undefined);
  const isFetching = !wasRequested || status === 'inprogress';
  const isMissing = status === 'failed' && failure instanceof RecordGone;
  const [isRefreshing, setIsRefreshing] = useState(false);
  if (isRefreshing && !isFetching) setIsRefreshing(false);

  const removal = remove?.().requestKey;
  const removalStatus = useRequestStatus(removal);
  // If the response to a deletion was lost, the next request shows whether the record is gone.
  const isRemoved = removalStatus === 'success' || (removalStatus === 'failed' && isMissing);
  const isGone = !stored && record !== undefined && isRemoved;

  const fetchNow = () => {
    // The record was deleted on another page. This one closes, see below.
    if (isGone) return;
    dispatch(read());
    readMore?.();
    setWasRequested(true);
  };
  useScreenAppear(componentId, () => {
    if (!wasRequested) fetchNow();
  });
  useAfterWrites(() => {
    // Some workers fetch the record again themselves after a write.
    const isRunning = store.getState().global.requestStatus[request] === 'inprogress';
    if (!isRunning && !isNewerThanWrites(request) && removalStatus !== 'inprogress') fetchNow();
  });

  const leave = useEffectEvent(onRemoved ?? (() => leavePage({componentId})));
  useEffect(() => {
    // There may be another page of the same record further down, which closes once it is visible.
    if (isGone && isVisible) leave();
  }, [isGone, isVisible]);
  const removeNow = () => {
    if (!remove) return;
    followRequest(store, remove(), (end, error) => {
      if (end === 'failed') dialogs.alert(t('common.error'), removeFailure(error));
    });
  };

  return {
    // If the site says that the record is gone, don't show the previous state any longer.
    record: !stored && isMissing ? undefined : record,
    isFetching,
    /** Whether the last request failed. There may still be an older state of the record. */
    hasFailed: wasRequested && status === 'failed',
    /** Whether the site says that the record doesn't exist (any more). */
    isMissing,
    isRefreshing,
    isRemoving: removalStatus === 'inprogress',
    refetch: fetchNow,
    refresh: () => {
      if (isFetching) return;
      setIsRefreshing(true);
      fetchNow();
    },
    /** Asks for confirmation, then deletes the record. */
    askToRemove: (title: string, message?: string, button = t('contacts.editInfo.alert.alertDeleteButton')) =>
      dialogs.alert(title, message, [
        {text: t('common.cancel'), style: 'cancel'},
        {text: button, style: 'destructive', onPress: removeNow},
      ]),
  };
};

export type RecordState<Item> = ReturnType<typeof useRecord<Item>>;
