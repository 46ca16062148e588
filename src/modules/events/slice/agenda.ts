import type {ReducerBuilder} from '#/core/store/plainReducer';
import {withoutKey} from '#/core/utils/keyedBy';
import {isSet, sameId} from '#/core/utils/values';

import {Actions} from '../actions';
import type {EventSession} from '../types';
import type {EventsState} from './state';

const withSessions = (state: EventsState, change: (session: EventSession) => EventSession): EventsState => ({
  ...state,
  eventSessions: Object.fromEntries(
    Object.entries(state.eventSessions).map(([eventId, sessions]) => [eventId, sessions.map(change)]),
  ),
});

/** Overrides fetched favourites with the user's latest choices, until the site has confirmed these. */
const withPendingFavourites = (state: EventsState): EventsState =>
  withSessions(state, (session) => {
    const pending = state.pendingFavourites[session.id];
    return pending === undefined ? session : {...session, is_favourite: pending};
  });

export const addAgendaCases = (builder: ReducerBuilder<EventsState>) =>
  builder
    .addCase(Actions.fetchAllSessionsSuccess, (state, {payload: {eventId, data}}) =>
      withPendingFavourites({...state, eventSessions: {...state.eventSessions, [eventId]: data}}),
    )
    .addCase(Actions.fetchSpeakersSuccess, (state, {payload: {eventId, data}}) => ({
      ...state,
      eventSpeakers: {...state.eventSpeakers, [eventId]: data},
    }))
    .addCase(Actions.fetchAgendaConfigReset, (state, {eventId}) => ({
      ...state,
      showAgenda: {...state.showAgenda, [eventId]: '0'},
    }))
    .addCase(Actions.fetchAgendaConfigSuccess, (state, {payload: {eventId, data}}) => ({
      ...state,
      showAgenda: {...state.showAgenda, [eventId]: isSet(data[0]?.is_active) ? '1' : '0'},
    }))
    .addCase(Actions.fetchEventsVenuesSuccess, (state, {payload: {locationId, data}}) => ({
      ...state,
      eventsVenues: {...state.eventsVenues, [locationId]: data},
    }))
    .addCase(Actions.updateSessionRequest, (state, {id, isFav}) =>
      withPendingFavourites({...state, pendingFavourites: {...state.pendingFavourites, [id]: isFav}}),
    )
    .addCase(Actions.updateSessionSuccess, (state, {payload: {id, isFav}}) =>
      withSessions({...state, pendingFavourites: withoutKey(state.pendingFavourites, id)}, (session) =>
        sameId(session.id, id) ? {...session, is_favourite: isFav} : session,
      ),
    )
    .addCase(Actions.saveSessionSuccess, (state, {payload}) => {
      const id = String(payload.id);
      const stored = state.savedSessionsIds;
      return {
        ...state,
        savedSessionsIds: stored.includes(id) ? stored.filter((other) => other !== id) : [...stored, id],
      };
    })
    .addCase(Actions.updateStoredSessions, (state) =>
      withSessions(state, (session) => ({
        ...session,
        is_favourite: state.savedSessionsIds.includes(String(session.id)) ? '1' : '0',
      })),
    );
