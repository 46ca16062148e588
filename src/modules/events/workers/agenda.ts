import {call, put, select} from '#/core/store/effects';
import {hasExtension, hasPermission} from '#/core/store/permissions';
import type {RootState} from '#/core/store/RootState';
import {DateUtils} from '#/core/utils/DateUtils';
import {isSet, type Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import type {Site} from './site';

/** Older extensions have no agendas. */
const hasAgendas = hasExtension('5.2');

export const createAgenda = (site: Site) => ({
  *fetchSessions({eventId}: {eventId: Id}) {
    if (!(yield* select(hasAgendas))) return;
    const reader = yield* site.reader();
    const sessions = yield* call(() => reader.getAllSessions(eventId));
    // Sessions without a start time have no place in the timetable.
    const data = sessions.filter(({start_time}) => DateUtils.timestampFromServerDate(start_time) > 0);
    yield* put(Actions.fetchAllSessionsSuccess({eventId, data}));
    if (!(yield* select(AuthSelectors.isLoggedIn))) yield* put(Actions.updateStoredSessions());
  },

  *fetchSpeakers({eventId}: {eventId: Id}) {
    if (!(yield* select(hasAgendas))) return;
    const reader = yield* site.reader();
    yield* put(Actions.fetchSpeakersSuccess({eventId, data: yield* call(() => reader.getSpeakers(eventId))}));
  },

  /** Visitors may not see them, and users who may see all participants have them already. */
  *fetchParticipants({eventId}: {eventId: Id}) {
    if (!(yield* select(AuthSelectors.isLoggedIn)) || (yield* select(hasPermission('participant.view.all')))) return;
    const data = yield* call(() => site.users.getPartisipantsList(eventId));
    yield* put(Actions.fetchParticipantsListSuccess({eventId, data}));
  },

  /** Also fetches the agenda itself, if there is one, so that it is available offline. */
  *fetchConfig({eventId}: {eventId: Id}) {
    if (!(yield* select(hasAgendas))) return yield* put(Actions.fetchAgendaConfigReset(eventId));
    const reader = yield* site.reader();
    yield* put(Actions.fetchAgendaConfigSuccess({eventId, data: yield* call(() => reader.getAgendaConfig(eventId))}));
    if (!(yield* select(Selectors.showsAgenda(eventId)))) return;
    yield* put(Actions.fetchAllSessions(eventId));
    yield* put(Actions.fetchSpeakers(eventId));
    yield* put(Actions.fetchParticipantsList(eventId));
  },

  /** An event without a location has no venues. */
  *fetchVenues({locationId}: {locationId: Id}) {
    if (!isSet(locationId) || !(yield* select(hasAgendas))) return;
    const reader = yield* site.reader();
    yield* put(
      Actions.fetchEventsVenuesSuccess({locationId, data: yield* call(() => reader.getEventsVenues(locationId))}),
    );
  },

  /**
   * Only the latest choice is sent, as the star already shows each press. If the site refuses it, it is undone,
   * together with all presses made meanwhile.
   */
  *updateFavourite({id, isFav}: {id: Id; isFav: 0 | 1}) {
    if (!(yield* select(AuthSelectors.isLoggedIn))) {
      yield* put(Actions.saveSessionSuccess({id}));
      yield* put(Actions.updateSessionSuccess({id, isFav}));
      return;
    }
    const pendingFavourites = ({events}: RootState) => events.pendingFavourites;
    const {[id]: pending} = yield* select(pendingFavourites);
    // An earlier run has sent this choice, too.
    if (pending === undefined) return;
    try {
      const {is_favourite = pending} = yield* call(() => site.users.updateSessionRequest(id, pending));
      if ((yield* select(pendingFavourites))[id] === pending)
        yield* put(Actions.updateSessionSuccess({id, isFav: is_favourite}));
    } catch (error) {
      yield* put(Actions.updateSessionSuccess({id, isFav: pending ? 0 : 1}));
      throw error;
    }
  },
});
