import {useRef} from 'react';
import {useStore} from 'react-redux';

import {followRequest} from '#/core/store/followRequest';
import type {RootState} from '#/core/store/RootState';
import type {Id} from '#/core/utils/values';

import {Actions} from '../actions';
import {STATUS, type Participant} from '../types';
import {useDoorNotices} from './useDoorNotices';

/** Checks people in from the list and shows the results. */
export const useCheckIns = (eventId: Id) => {
  const store = useStore<RootState>();
  const {report, ...notices} = useDoorNotices(eventId);
  /** The latest request for each participant, until the site has responded. */
  const pending = useRef(new Map<string, {statusId: Id}>());

  const write = (id: string, {qr_token, display_name: name}: Participant, statusId: Id) => {
    const sent = {statusId};
    pending.current.set(id, sent);
    const action = Actions.updateCheckInParticipantStatus({event_id: eventId, participant_id: id, qr_token, statusId});
    followRequest(store, action, (status, failure) => {
      // Replaced by an undo or another check-in, whose result will be shown instead.
      if (pending.current.get(id) !== sent) return;
      pending.current.delete(id);
      if (status === 'failed') report({id, name, statusId, failure});
    });
  };

  return {
    ...notices,
    checkIn: (id: string, participant: Participant) => {
      // Ignores a second tap while the first is being sent.
      if (pending.current.get(id)?.statusId === STATUS.attended) return;
      report({
        id,
        name: participant.display_name,
        statusId: STATUS.attended,
        // Restores the previous status.
        undo: () => write(id, participant, participant.participant_status_id ?? STATUS.registered),
      });
      write(id, participant, STATUS.attended);
    },
  };
};
