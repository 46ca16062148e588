import {useRef} from 'react';
import {useStore} from 'react-redux';

import {followRequest} from '#/core/store/followRequest';
import type {RootState} from '#/core/store/RootState';
import type {Id} from '#/core/utils/values';

import {Actions} from '../actions';
import {STATUS, type Participant} from '../types';
import {useDoorNotices} from './useDoorNotices';

/** Checks people in from the list and tells how it went. */
export const useCheckIns = (eventId: Id) => {
  const store = useStore<RootState>();
  const {tell, ...notices} = useDoorNotices(eventId);
  /** What was sent last for whom the site hasn't answered yet. */
  const onTheirWay = useRef(new Map<string, {statusId: Id}>());

  const write = (id: string, {qr_token, display_name: name}: Participant, statusId: Id) => {
    const sent = {statusId};
    onTheirWay.current.set(id, sent);
    const action = Actions.updateCheckInParticipantStatus({event_id: eventId, participant_id: id, qr_token, statusId});
    followRequest(store, action, (status, failure) => {
      // An undo follows, or another check-in: only how that ends is worth telling.
      if (onTheirWay.current.get(id) !== sent) return;
      onTheirWay.current.delete(id);
      if (status === 'failed') tell({id, name, statusId, failure});
    });
  };

  return {
    ...notices,
    checkIn: (id: string, participant: Participant) => {
      // A second tap on a slow line.
      if (onTheirWay.current.get(id)?.statusId === STATUS.attended) return;
      tell({
        id,
        name: participant.display_name,
        statusId: STATUS.attended,
        // Gives back the status from before.
        undo: () => write(id, participant, participant.participant_status_id ?? STATUS.registered),
      });
      write(id, participant, STATUS.attended);
    },
  };
};
