import {useEffect, useRef, useState} from 'react';
import {useStore} from 'react-redux';

import {t} from '#/core/i18n/t';
import {followRequest} from '#/core/store/followRequest';
import type {RootState} from '#/core/store/RootState';
import type {Id} from '#/core/utils/values';
import {dialogs} from '#/platform/dialogs';

import {Actions} from '../actions';
import {STATUS, type Participant} from '../types';
import {doorFailure, withName} from './doorMessage';
import {useIsOpen} from './useIsOpen';

/** What the door's list tells of a participant: checked in, which can be taken back, or why not. */
export type CheckInNotice = {id: string; participant: Participant; failure?: unknown};

/** How many a helper can take in at a glance. */
const MOST_NOTICES = 3;
const SHOWN_FOR = 4000;

/**
 * Checks people in and tells how it went. The good news comes at once and goes by itself; a failure replaces it as soon as
 * it is known, and stays until it is seen, also when the helper has left the list meanwhile.
 */
export const useCheckIns = (eventId: Id) => {
  const store = useStore<RootState>();
  const [notices, setNotices] = useState<CheckInNotice[]>([]);
  const timers = useRef(new Map<string, ReturnType<typeof setTimeout>>());
  /** The status that was sent last for whom the site hasn't answered yet. */
  const onTheirWay = useRef(new Map<string, Id>());
  const isOpen = useIsOpen();

  useEffect(() => {
    const running = timers.current;
    return () => running.forEach(clearTimeout);
  }, []);

  const remove = (id: string) => {
    clearTimeout(timers.current.get(id));
    setNotices((shown) => shown.filter((notice) => notice.id !== id));
  };
  const show = (notice: CheckInNotice) => {
    clearTimeout(timers.current.get(notice.id));
    if (!notice.failure)
      timers.current.set(
        notice.id,
        setTimeout(() => remove(notice.id), SHOWN_FOR),
      );
    setNotices((shown) => [notice, ...shown.filter(({id}) => id !== notice.id)].slice(0, MOST_NOTICES));
  };

  const write = (id: string, participant: Participant, statusId: Id) => {
    const {qr_token, display_name} = participant;
    onTheirWay.current.set(id, statusId);
    const action = Actions.updateCheckInParticipantStatus({event_id: eventId, participant_id: id, qr_token, statusId});
    followRequest(store, action, (status, failure) => {
      // An undo has taken over.
      if (status === 'none') return;
      onTheirWay.current.delete(id);
      if (status !== 'failed') return;
      if (isOpen.current) show({id, participant, failure});
      else dialogs.alert(display_name ?? t('common.error'), withName(doorFailure(failure), display_name));
    });
  };

  return {
    notices,
    remove,
    clear: () => setNotices([]),

    checkIn: (id: string, participant: Participant) => {
      show({id, participant});
      // A second tap on a slow line.
      if (onTheirWay.current.get(id) !== STATUS.attended) write(id, participant, STATUS.attended);
    },

    /** Gives back the status from before. */
    undo: ({id, participant}: CheckInNotice) => {
      remove(id);
      write(id, participant, participant.participant_status_id ?? STATUS.registered);
    },
  };
};
