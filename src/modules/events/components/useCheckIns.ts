import {useEffect, useRef, useState} from 'react';
import {useStore} from 'react-redux';

import {t} from '#/core/i18n/t';
import {followRequest} from '#/core/store/followRequest';
import type {RootState} from '#/core/store/RootState';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';
import {dialogs} from '#/platform/dialogs';

import {Actions} from '../actions';
import {STATUS, type Participant} from '../types';
import {doorFailure, withName} from './doorMessage';
import {useIsOpen} from './useIsOpen';

/** Somebody who was checked in, which can be taken back, or all whom the site refused for one reason. */
export type CheckInNotice = {
  key: string;
  /** With a failure, `statusId` is what they were to get. */
  people: {id: string; participant: Participant; statusId?: Id}[];
  failure?: unknown;
};

const without = (notices: CheckInNotice[], id: string) =>
  notices
    .map((notice) => ({...notice, people: notice.people.filter((person) => person.id !== id)}))
    .filter(({people}) => people.length);

/** How many a helper can take in at a glance. */
const MOST_SUCCESSES = 3;
const SHOWN_FOR = 4000;

/**
 * Checks people in and tells how it went. The good news comes at once and goes by itself; a failure replaces it as soon as
 * it is known, and stays until it is seen, also when the helper has left the list meanwhile.
 */
export const useCheckIns = (eventId: Id) => {
  const store = useStore<RootState>();
  const [notices, setNotices] = useState<CheckInNotice[]>([]);
  const timers = useRef(new Map<string, ReturnType<typeof setTimeout>>());
  /** What was sent last for whom the site hasn't answered yet. */
  const onTheirWay = useRef(new Map<string, {statusId: Id}>());
  const isOpen = useIsOpen();
  const held = useAppSelector(({events}) => events.participantsByEventId[eventId]?.participants);
  /** The site had taken it, as a later reading has shown: there is nothing left to tell. */
  const isSettled = ({id, statusId}: CheckInNotice['people'][number]) =>
    statusId !== undefined && sameId(held?.[id]?.participant_status_id, statusId);

  useEffect(() => {
    const running = timers.current;
    return () => running.forEach(clearTimeout);
  }, []);

  const remove = (id: string) => {
    clearTimeout(timers.current.get(id));
    setNotices((shown) => without(shown, id));
  };
  const tellSuccess = (id: string, participant: Participant) => {
    clearTimeout(timers.current.get(id));
    const timer = setTimeout(() => remove(id), SHOWN_FOR);
    timers.current.set(id, timer);
    setNotices((shown) => {
      const others = without(shown, id);
      const oldest = others.filter(({failure}) => !failure)[MOST_SUCCESSES - 1];
      return [{key: id, people: [{id, participant}]}, ...others.filter((notice) => notice !== oldest)];
    });
  };
  /** Without a connection all fail alike: one notice for each would cover the list. */
  const tellFailure = (id: string, participant: Participant, statusId: Id, failure: unknown) => {
    clearTimeout(timers.current.get(id));
    const key = doorFailure(failure);
    const person = {id, participant, statusId};
    setNotices((shown) => {
      const others = without(shown, id);
      return others.some((notice) => notice.key === key)
        ? others.map((notice) => (notice.key === key ? {...notice, people: [...notice.people, person]} : notice))
        : [{key, people: [person], failure}, ...others];
    });
  };

  const write = (id: string, participant: Participant, statusId: Id) => {
    const {qr_token, display_name} = participant;
    const sent = {statusId};
    onTheirWay.current.set(id, sent);
    const action = Actions.updateCheckInParticipantStatus({event_id: eventId, participant_id: id, qr_token, statusId});
    followRequest(store, action, (status, failure) => {
      // An undo follows, or another check-in: only how that ends is worth telling.
      if (onTheirWay.current.get(id) !== sent) return;
      onTheirWay.current.delete(id);
      if (status !== 'failed') return;
      if (isOpen.current) tellFailure(id, participant, statusId, failure);
      else dialogs.alert(display_name ?? t('common.error'), withName(doorFailure(failure), display_name));
    });
  };

  return {
    notices: notices
      .map((notice) => ({...notice, people: notice.people.filter((person) => !isSettled(person))}))
      .filter(({people}) => people.length),
    close: ({key}: CheckInNotice) => setNotices((shown) => shown.filter((notice) => notice.key !== key)),
    clear: () => setNotices([]),

    checkIn: (id: string, participant: Participant) => {
      tellSuccess(id, participant);
      // A second tap on a slow line.
      if (onTheirWay.current.get(id)?.statusId !== STATUS.attended) write(id, participant, STATUS.attended);
    },

    /** Gives back the status from before. */
    undo: ({people: [{id, participant}]}: CheckInNotice) => {
      remove(id);
      write(id, participant, participant.participant_status_id ?? STATUS.registered);
    },
  };
};
