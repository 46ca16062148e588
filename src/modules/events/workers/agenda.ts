import {call, put, select} from 'typed-redux-saga/macro';

import {runs} from '#/core/store/rights';
import {sameId, type Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {Actions} from '../actions';
import type {Site} from './site';

/** Older extensions have no agendas. */
const hasAgendas = runs('5.2');

export const createAgenda = (site: Site) => ({
  *fetchSessions({eventId}: {eventId: Id}) {
    if (!(yield* select(hasAgendas))) return;
    const reader = yield* site.reader();
    const data = yield* call(() => reader.getAllSessions(eventId));
    yield* put(Actions.fetchAllSessionsSuccess({eventId, data}));
    if (!(yield* select(AuthSelectors.isLoggedIn))) yield* put(Actions.updateStoredSessions());
  },

  *fetchSpeakers({eventId}: {eventId: Id}) {
    if (!(yield* select(hasAgendas))) return;
    const reader = yield* site.reader();
    yield* put(Actions.fetchSpeakersSuccess({eventId, data: yield* call(() => reader.getSpeakers(eventId))}));
  },

  /** Visitors aren't told who they are. */
  *fetchParticipants({eventId}: {eventId: Id}) {
    if (!(yield* select(AuthSelectors.isLoggedIn))) return;
    const data = yield* call(() => site.users.getPartisipantsList(eventId));
    yield* put(Actions.fetchParticipantsListSuccess({eventId, data}));
  },

  *fetchConfig({eventId}: {eventId: Id}) {
    if (!(yield* select(hasAgendas))) return yield* put(Actions.fetchAgendaConfigReset(eventId));
    const reader = yield* site.reader();
    yield* put(Actions.fetchAgendaConfigSuccess({eventId, data: yield* call(() => reader.getAgendaConfig(eventId))}));
  },

  *fetchVenues({locationId}: {locationId: Id}) {
    if (!(yield* select(hasAgendas))) return;
    const reader = yield* site.reader();
    yield* put(
      Actions.fetchEventsVenuesSuccess({locationId, data: yield* call(() => reader.getEventsVenues(locationId))}),
    );
  },

  /** Shows at once, and is taken back when the site didn't take it. */
  *updateFavourite({id, isFav}: {id: Id; isFav: 0 | 1}) {
    if (!(yield* select(AuthSelectors.isLoggedIn))) {
      yield* put(Actions.saveSessionSuccess({id}));
      yield* put(Actions.updateStoredSessions());
      return;
    }
    yield* put(Actions.updateSessionSuccess({id, isFav}));
    try {
      const {is_favourite = isFav} = yield* call(() => site.users.updateSessionRequest(id, isFav));
      if (!sameId(is_favourite, isFav)) yield* put(Actions.updateSessionSuccess({id, isFav: is_favourite}));
    } catch (error) {
      yield* put(Actions.updateSessionSuccess({id, isFav: isFav ? 0 : 1}));
      throw error;
    }
  },
});
