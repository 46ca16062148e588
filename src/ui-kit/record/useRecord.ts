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

import {useKept} from './useKept';

type RecordOptions<Held> = ScreenProps & {
  /** What the store holds of it, if anything. */
  held: Held | undefined;
  /** The list that led here has just read all of it: the page reads it again only when the user asks for that. */
  isFresh?: boolean;
  /** Asks the site for all of it. The page follows this very request, whatever else is being read. */
  read: () => TrackedAction;
  /** Asks for what the page shows besides. */
  readMore?: () => void;
  /** Deletes it, where the page offers that. */
  remove?: () => TrackedAction;
  /** What the user is told when the site didn't delete it; by itself the site's own words. */
  removeFailure?: (error: unknown) => string;
  /** What follows the deletion; by itself the page closes. */
  onRemoved?: () => void;
};

/**
 * The page of one record: reads it when it opens, shows what is held meanwhile, reads it again when the connection is
 * back and when the user returns from having changed something, and goes when the record has been deleted. Draw it in a
 * `RecordPage`.
 */
export const useRecord = <Held>(options: RecordOptions<Held>) => {
  const {componentId, held, isFresh = false, read, readMore, remove, removeFailure = siteMessage, onRemoved} = options;
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const isVisible = useScreenVisible(componentId);

  const record = useKept(held);

  const request = read().requestKey;
  const status = useRequestStatus(request);
  const failure = useRequestError(request);
  const [wasAsked, setWasAsked] = useState(isFresh && held !== undefined);
  const isReading = !wasAsked || status === 'inprogress';
  const isMissing = status === 'failed' && failure instanceof RecordGone;
  const [isRefreshing, setIsRefreshing] = useState(false);
  if (isRefreshing && !isReading) setIsRefreshing(false);

  const removal = remove?.().requestKey;
  const removalStatus = useRequestStatus(removal);
  // When the answer to a deletion got lost, the next reading tells whether the record is gone.
  const isRemoved = removalStatus === 'success' || (removalStatus === 'failed' && isMissing);
  const isGone = !held && record !== undefined && isRemoved;

  const readNow = () => {
    // It was deleted from another page: this one closes, see below.
    if (isGone) return;
    dispatch(read());
    readMore?.();
    setWasAsked(true);
  };
  useScreenAppear(componentId, () => {
    if (!wasAsked) readNow();
  });
  useAfterWrites(() => {
    // Some workers read the record again by themselves after a write.
    const isRunning = store.getState().global.requestStatus[request] === 'inprogress';
    if (!isRunning && !isNewerThanWrites(request) && removalStatus !== 'inprogress') readNow();
  });

  const leave = useEffectEvent(onRemoved ?? (() => leavePage({componentId})));
  useEffect(() => {
    // A second page of the same record may lie further down: that closes when it is seen.
    if (isGone && isVisible) leave();
  }, [isGone, isVisible]);
  const removeNow = () => {
    if (!remove) return;
    followRequest(store, remove(), (end, error) => {
      if (end === 'failed') dialogs.alert(t('common.error'), removeFailure(error));
    });
  };

  return {
    // When the site says that the record is gone, what was shown before must go, too.
    record: !held && isMissing ? undefined : record,
    isReading,
    /** The last read failed; an older state may be held all the same. */
    hasFailed: wasAsked && status === 'failed',
    /** The site says that it is gone, or never was. */
    isMissing,
    isRefreshing,
    isRemoving: removalStatus === 'inprogress',
    read: readNow,
    refresh: () => {
      if (isReading) return;
      setIsRefreshing(true);
      readNow();
    },
    /** Asks the user, then deletes the record. */
    askToRemove: (title: string, message?: string, button = t('contacts.editInfo.alert.alertDeleteButton')) =>
      dialogs.alert(title, message, [
        {text: t('common.cancel'), style: 'cancel'},
        {text: button, style: 'destructive', onPress: removeNow},
      ]),
  };
};

export type RecordState<Held> = ReturnType<typeof useRecord<Held>>;
