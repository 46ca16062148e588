import {call, put, select} from '#/core/store/effects';

import {may, runs} from '#/core/store/rights';
import type {RootState} from '#/core/store/RootState';
import {DateUtils} from '#/core/utils/DateUtils';
import type {Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import type {Site} from './site';

/** Older extensions have no agendas. */
const hasAgendas = runs('5.2');

export const createAgenda = (site: Site) => ({
  *fetchSessions({eventId}: {eventId: Id}) {
    if (!(yield* select(hasAgendas))) return;
    const reader = yield* site.reader();
    const sessions = yield* call(() => reader.getAllSessions(eventId));
    // One that has no time yet is in no timetable.
    const data = sessions.filter(({start_time}) => DateUtils.timestampFromServerDate(start_time) > 0);
    yield* put(Actions.fetchAllSessionsSuccess({eventId, data}));
    if (!(yield* select(AuthSelectors.isLoggedIn))) yield* put(Actions.updateStoredSessions());
  },

  *fetchSpeakers({eventId}: {eventId: Id}) {
    if (!(yield* select(hasAgendas))) return;
    const reader = yield* site.reader();
    yield* put(Actions.fetchSpeakersSuccess({eventId, data: yield* call(() => reader.getSpeakers(eventId))}));
  },

  /** Visitors aren't told who they are, and who may see everybody has them already. */
  *fetchParticipants({eventId}: {eventId: Id}) {
    if (!(yield* select(AuthSelectors.isLoggedIn)) || (yield* select(may('participant.view.all')))) return;
    const data = yield* call(() => site.users.getPartisipantsList(eventId));
    yield* put(Actions.fetchParticipantsListSuccess({eventId, data}));
  },

  /** And the agenda itself, where there is one: it has to be at hand when the connection has gone. */
  *fetchConfig({eventId}: {eventId: Id}) {
    if (!(yield* select(hasAgendas))) return yield* put(Actions.fetchAgendaConfigReset(eventId));
    const reader = yield* site.reader();
    yield* put(Actions.fetchAgendaConfigSuccess({eventId, data: yield* call(() => reader.getAgendaConfig(eventId))}));
    if (!(yield* select(Selectors.showsAgenda(eventId)))) return;
    yield* put(Actions.fetchAllSessions(eventId));
    yield* put(Actions.fetchSpeakers(eventId));
    yield* put(Actions.fetchParticipantsList(eventId));
  },

  *fetchVenues({locationId}: {locationId: Id}) {
    if (!(yield* select(hasAgendas))) return;
    const reader = yield* site.reader();
    yield* put(
      Actions.fetchEventsVenuesSuccess({locationId, data: yield* call(() => reader.getEventsVenues(locationId))}),
    );
  },

  /**
   * The star shows each press at once, so the site is told of the last one only. What it refuses is taken back, with all
   * that was pressed meanwhile.
   */
  *updateFavourite({id, isFav}: {id: Id; isFav: 0 | 1}) {
    if (!(yield* select(AuthSelectors.isLoggedIn))) {
      yield* put(Actions.saveSessionSuccess({id}));
      yield* put(Actions.updateSessionSuccess({id, isFav}));
      return;
    }
    const wishes = ({events}: RootState) => events.favouriteWishes;
    const {[id]: wish} = yield* select(wishes);
    // The run of an earlier press has settled this one, too.
    if (wish === undefined) return;
    try {
      const {is_favourite = wish} = yield* call(() => site.users.updateSessionRequest(id, wish));
      if ((yield* select(wishes))[id] === wish) yield* put(Actions.updateSessionSuccess({id, isFav: is_favourite}));
    } catch (error) {
      yield* put(Actions.updateSessionSuccess({id, isFav: wish ? 0 : 1}));
      throw error;
    }
  },
});
