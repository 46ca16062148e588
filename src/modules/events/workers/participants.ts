import {QuilApiError} from '#/core/api/RestApi';
import {call, put, select, spawn} from '#/core/store/effects';
import {guarded, untilReset} from '#/core/store/moduleSaga';
import {perUser} from '#/core/store/perUser';
import type {RootState} from '#/core/store/RootState';
import {sameId, type AnyRecord, type Id} from '#/core/utils/values';

import {Actions, type CheckIn, type ParticipantList} from '../actions';
import {Selectors} from '../slice';
import {participantOrder} from '../slice/participants';
import {DOOR_STATUSES, STATUS, type Participant, type QrCheckInPayload} from '../types';
import type {Site} from './site';

/** Whether the site itself has refused. Other errors, such as too many requests, say nothing about the participant. */
const isSiteError = (error: unknown): error is QuilApiError =>
  error instanceof QuilApiError && error.kind === 'API_ERROR';

/** Fetches participants and changes their status. */
export const createParticipants = (site: Site) => {
  /** Check-ins that were reported as failed but may have reached the site. */
  const unconfirmed = perUser(new Set<string>());

  // Reading

  /** Fetches all participants, for the event's page, together with those that match the filter, for their list. */
  function* fetchParticipants({id: eventId, actionName}: {id: Id; actionName: ParticipantList}) {
    const participantsIn = ({events}: RootState) => events.participantsByEventId[eventId]?.participants ?? {};
    const state = yield* select(Selectors.state);
    const {participantFilter, useParticipantFilter} = state;
    const isForDoor = actionName === 'participantByStatus';
    const reader = yield* site.reader();
    const before = yield* select(participantsIn);
    const read = (conditions: AnyRecord) =>
      reader.getParticipantListByEvent(eventId, {status_active: '1', ...conditions}, participantOrder(state));
    const [rows, found] = yield* call(() =>
      Promise.all([
        read(isForDoor ? {status_id: {IN: Object.values(DOOR_STATUSES)}} : {}),
        useParticipantFilter && !isForDoor ? read(participantFilter) : undefined,
      ]),
    );
    // A check-in made during the request is newer than the response.
    const now = yield* select(participantsIn);
    const newest = (row: Participant) => {
      const id = row.participant_id ?? row.id ?? '';
      return now[id] === before[id] ? row : {...row, ...now[id]};
    };
    const participants = rows.map(newest);
    yield* put(Actions.fetchParticipantsByEventSuccess({eventId, participants, actionName, found: found?.map(newest)}));
  }

  function* refetch(eventId: Id, participantId: Id) {
    const stored = Selectors.participant(eventId, participantId);
    const before = yield* select(stored);
    const participant = yield* call(() => site.users.getParticipant(participantId));
    // Skipped if the participant has changed meanwhile, such as by an undo: that is newer than the response.
    if (before === (yield* select(stored))) yield* put(Actions.updateParticipantSuccess(participant));
    return participant;
  }

  function* refetchLater(eventId: Id, participantId: Id) {
    yield* spawn(untilReset, () => guarded('FETCH PARTICIPANT ERROR', () => refetch(eventId, participantId)));
  }

  // Writing

  /** Applies a status that the site has accepted, even if the participant can't be fetched again. */
  function* settle(eventId: Id, participantId: Id, statusId: Id) {
    const {participantStatuses} = yield* select(Selectors.state);
    if (!(yield* select(Selectors.participant(eventId, participantId)))) {
      return yield* guarded('FETCH PARTICIPANT ERROR', () => refetch(eventId, participantId));
    }
    yield* put(
      Actions.updateParticipantSuccess({
        event_id: eventId,
        participant_id: participantId,
        participant_status_id: statusId,
        participant_status: participantStatuses.find(({id}) => sameId(id, statusId))?.name ?? DOOR_STATUSES[statusId],
      }),
    );
    yield* refetchLater(eventId, participantId);
  }

  /**
   * Sets a participant's status, or restores the previous one. Browsers resend a request when the connection breaks, so
   * "has that status already" counts as success, except for a ticket, which is only valid once.
   */
  function* write(eventId: Id, participantId: Id, statusId: Id, send: () => Promise<unknown>, isTicket = false) {
    const before: Participant | undefined = yield* select(Selectors.participant(eventId, participantId));
    const key = String(participantId);
    try {
      yield* call(send);
      unconfirmed.delete(key);
      yield* settle(eventId, participantId, statusId);
    } catch (error) {
      if (isSiteError(error)) {
        // The previous try may have reached the site, and this is the retry.
        const hasCounted = unconfirmed.delete(key);
        if (error.code === 'error_same_status' && (!isTicket || hasCounted)) {
          return yield* settle(eventId, participantId, statusId);
        }
        yield* refetchLater(eventId, participantId);
        throw error;
      }
      // The request may have reached the site. A status that they may have had before doesn't prove it.
      const mayHaveAttended = !before || sameId(before.participant_status_id, STATUS.attended);
      if (sameId(statusId, STATUS.attended) && !mayHaveAttended) unconfirmed.add(key);
      const now = yield* refetch(eventId, participantId);
      if (!sameId(now.participant_status_id, statusId) || (isTicket && mayHaveAttended)) throw error;
      unconfirmed.delete(key);
    }
  }

  const writeAtDoor = (payload: QrCheckInPayload, statusId: Id, isTicket?: boolean) => {
    const send = () => site.users.updateCheckInParticipant({...payload, status_id: statusId});
    return write(payload.event_id, payload.participant_id, statusId, send, isTicket);
  };

  return {
    fetchParticipants,

    *updateStatus({eventId, participantId, statusId}: {eventId: Id; participantId: Id; statusId: Id}) {
      yield* write(eventId, participantId, statusId, () =>
        site.users.updateParticipant({id: participantId, status_id: statusId}),
      );
    },

    *checkIn({event_id, participant_id, qr_token = '', statusId}: CheckIn) {
      // Already checked in, for example by a scan whose response came while this was waiting.
      const stored = yield* select(Selectors.participant(event_id, participant_id));
      if (sameId(statusId, STATUS.attended) && sameId(stored?.participant_status_id, statusId)) return;
      yield* writeAtDoor({event_id: String(event_id), participant_id: String(participant_id), qr_token}, statusId);
    },

    *registerQrCode({payload}: {payload: QrCheckInPayload}) {
      yield* writeAtDoor(payload, STATUS.attended, true);
    },

    *cancelQrRegistration({payload}: {payload: QrCheckInPayload}) {
      yield* writeAtDoor(payload, STATUS.registered);
    },
  };
};
