import {call, put, select, spawn} from 'typed-redux-saga/macro';

import {QuilApiError} from '#/core/api/RestApi';
import {guarded, untilReset} from '#/core/store/moduleSaga';
import type {RootState} from '#/core/store/RootState';
import {sameId, type AnyRecord, type Id} from '#/core/utils/values';

import {Actions, type CheckIn, type ParticipantList} from '../actions';
import {Selectors} from '../slice';
import {DOOR_STATUSES, STATUS, type Participant, type QrCheckInPayload} from '../types';
import type {Site} from './site';

/** The site refused, as opposed to an answer that never came: then nobody knows what it has done. */
const isRefusal = (error: unknown): error is QuilApiError =>
  error instanceof QuilApiError && error.kind === 'API_ERROR';

/** Who takes part in an event, and who has come. */
export const createParticipants = (site: Site) => {
  // Reading

  /** The event's page speaks of everybody, and their list of those whom the filter lets through: both come together. */
  function* fetchParticipants({id: eventId, actionName}: {id: Id; actionName: ParticipantList}) {
    const heldIn = ({events}: RootState) => events.participantsByEventId[eventId]?.participants ?? {};
    const {participantFilter, useParticipantFilter, sortBy} = yield* select(Selectors.state);
    const isForDoor = actionName === 'participantByStatus';
    const reader = yield* site.reader();
    const before = yield* select(heldIn);
    const read = (conditions: AnyRecord) =>
      reader.getParticipantListByEvent(eventId, {status_active: '1', ...conditions}, sortBy);
    const [rows, found] = yield* call(() =>
      Promise.all([
        read(isForDoor ? {status_id: {IN: Object.values(DOOR_STATUSES)}} : {}),
        useParticipantFilter && !isForDoor ? read(participantFilter) : undefined,
      ]),
    );
    // Who was checked in while the list was on its way is newer than the list.
    const now = yield* select(heldIn);
    const newest = (row: Participant) => {
      const id = row.participant_id ?? row.id ?? '';
      return now[id] === before[id] ? row : {...row, ...now[id]};
    };
    const participants = rows.map(newest);
    yield* put(Actions.fetchParticipantsByEventSuccess({eventId, participants, actionName, found: found?.map(newest)}));
  }

  function* reread(eventId: Id, participantId: Id) {
    const held = Selectors.participant(eventId, participantId);
    const before = yield* select(held);
    const participant = yield* call(() => site.users.getParticipant(participantId));
    // An undo may have come between: what it has left is newer than this answer.
    if (before === (yield* select(held))) yield* put(Actions.updateParticipantSuccess(participant));
    return participant;
  }

  function* rereadLater(eventId: Id, participantId: Id) {
    yield* spawn(untilReset, () => guarded('FETCH PARTICIPANT ERROR', () => reread(eventId, participantId)));
  }

  // Writing

  /** The site has taken it: that counts, whether or not the participant can be read again. */
  function* settle(eventId: Id, participantId: Id, statusId: Id) {
    const {participantStatuses} = yield* select(Selectors.state);
    if (!(yield* select(Selectors.participant(eventId, participantId)))) {
      return yield* guarded('FETCH PARTICIPANT ERROR', () => reread(eventId, participantId));
    }
    yield* put(
      Actions.updateParticipantSuccess({
        event_id: eventId,
        participant_id: participantId,
        participant_status_id: statusId,
        participant_status: participantStatuses.find(({id}) => sameId(id, statusId))?.name ?? DOOR_STATUSES[statusId],
      }),
    );
    yield* rereadLater(eventId, participantId);
  }

  /** At the door: checks a participant in, or gives back the status from before. */
  function* writeAtDoor(payload: QrCheckInPayload, statusId: Id, isTap = false) {
    const {event_id: eventId, participant_id: participantId} = payload;
    const before: Participant | undefined = yield* select(Selectors.participant(eventId, participantId));
    const isUndo = !sameId(statusId, STATUS.attended);
    // Scanned on a slow line, and tapped in the list as well: writes of one guest follow each other, see `checkInKey`.
    if (isTap && !isUndo && sameId(before?.participant_status_id, statusId)) return;
    try {
      yield* call(() => site.users.updateCheckInParticipant({...payload, status_id: statusId}));
      yield* settle(eventId, participantId, statusId);
    } catch (error) {
      if (isRefusal(error)) {
        yield* rereadLater(eventId, participantId);
        if (isUndo && error.code === 'error_same_status') return;
        throw error;
      }
      // Only the answer may have been lost. Who was there before, or may have been, hasn't come by this: a ticket is good once.
      const now = yield* reread(eventId, participantId);
      const mayHaveBeenThere = !before || sameId(before.participant_status_id, STATUS.attended);
      if (!sameId(now.participant_status_id, statusId) || (!isUndo && mayHaveBeenThere)) throw error;
    }
  }

  return {
    fetchParticipants,

    *updateStatus({eventId, participantId, statusId}: {eventId: Id; participantId: Id; statusId: Id}) {
      try {
        yield* call(() => site.users.updateParticipant({id: participantId, status_id: statusId}));
      } catch (error) {
        // Only the answer may have been lost.
        if (isRefusal(error) || !sameId((yield* reread(eventId, participantId)).participant_status_id, statusId))
          throw error;
      }
      yield* settle(eventId, participantId, statusId);
    },

    *checkIn({event_id, participant_id, qr_token = '', statusId}: CheckIn) {
      yield* writeAtDoor(
        {event_id: String(event_id), participant_id: String(participant_id), qr_token},
        statusId,
        true,
      );
    },

    *registerQrCode({payload}: {payload: QrCheckInPayload}) {
      yield* writeAtDoor(payload, STATUS.attended);
    },

    *cancelQrRegistration({payload}: {payload: QrCheckInPayload}) {
      yield* writeAtDoor(payload, STATUS.registered);
    },
  };
};

export type Participants = ReturnType<typeof createParticipants>;
