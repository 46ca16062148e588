import {all, call, put, select} from 'typed-redux-saga/macro';

import {QuilApiError} from '#/core/api/RestApi';
import type {WorkerDependencies} from '#/core/store/FeatureModule';
import {guarded} from '#/core/store/moduleSaga';
import {may, runs} from '#/core/store/rights';
import type {Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {Actions} from '../actions';
import {NO_EVENT} from '../api';
import {Selectors} from '../slice';
import type {Choices} from './choices';
import type {Participants} from './participants';
import type {Site} from './site';
import {readRegistrations} from './storage';

/** Extensions before this one know neither tickets nor prices. */
const TICKETS_VERSION = '4.0';

/** One event, and what hangs on it. */
export const createEvent = (
  site: Site,
  choices: Choices,
  {fetchParticipants}: Participants,
  {keyValueStore}: WorkerDependencies,
) => {
  function* fetchEvent(id: Id) {
    const userId = yield* select(AuthSelectors.userId);
    const isLoggedIn = yield* select(AuthSelectors.isLoggedIn);
    try {
      const data = yield* call(() => (isLoggedIn ? site.users.getEvent(id, userId) : site.visitors.getEvent(id)));
      yield* put(Actions.fetchOneSuccess({data}));
    } catch (error) {
      if (error instanceof QuilApiError && error.message === NO_EVENT) yield* put(Actions.removeEventFromStore(id));
      throw error;
    }
  }

  function* fetchStoredRegistrations() {
    yield* put(Actions.fetchDataFromStorageSuccess(yield* readRegistrations(keyValueStore)));
  }

  function* fetchTicket(eventId: Id) {
    if (!(yield* select(runs(TICKETS_VERSION)))) return;
    if (yield* select(AuthSelectors.isLoggedIn)) {
      const userId = yield* select(AuthSelectors.userId);
      const data = yield* call(() => site.users.getParticipantTicket(eventId, userId));
      return yield* put(Actions.fetchParticipantTicketSuccess({data, eventId}));
    }
    const {publicKey} = (yield* select(Selectors.publicRegistration(eventId))) ?? {};
    if (!publicKey) return;
    const data = yield* call(() => site.visitors.getParticipantTicket(publicKey));
    yield* put(Actions.fetchParticipantTicketSuccess({data, eventId}));
  }

  function* fetchPriceSet({eventId}: {eventId: Id}) {
    const reader = yield* site.reader();
    const priceSet = yield* call(() => reader.getPriceSet(eventId));
    yield* put(Actions.fetchPriceSetSuccess({eventId, priceSet}));
  }

  function* fetchVisibleParticipants(id: Id) {
    const isLoggedIn = yield* select(AuthSelectors.isLoggedIn);
    const isVisible = yield* select(may(isLoggedIn ? 'participant.view.all' : 'view_public_participant'));
    if (isVisible) yield* fetchParticipants({id, actionName: 'participant'});
  }

  return {
    fetchStoredRegistrations,
    fetchPriceSet,

    /** All at once, since each answer shows as soon as it is there. Only the event itself is indispensable. */
    *fetchOne({id}: {id: Id}) {
      if (!(yield* select(AuthSelectors.isLoggedIn))) yield* fetchStoredRegistrations();
      const extra = (name: string, steps: () => Generator<any, unknown, any>) =>
        call(guarded, `FETCH ${name} ERROR`, steps);
      yield* all([
        call(fetchEvent, id),
        extra('PARTICIPANTS', () => fetchVisibleParticipants(id)),
        extra('PARTICIPANT STATUSES', choices.fetchStatuses),
        extra('PARTICIPANT ROLES', choices.fetchRoles),
        extra('TICKET', () => fetchTicket(id)),
        extra('PRICE SET', () => fetchPriceSet({eventId: id})),
      ]);
      yield* choices.fetchMissingTypes();
    },
  };
};
