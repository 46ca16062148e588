import {downloadPicture} from '#/core/api/downloadPicture';
import {isRefusal} from '#/core/api/lostResponses';
import {QuilApiError} from '#/core/api/RestApi';
import {all, call, put, select} from '#/core/store/effects';
import {hasExtension, hasPermission} from '#/core/store/permissions';
import type {Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {Actions as CalendarActions} from '#/modules/calendar/actions';

import {Actions} from '../actions';
import {NO_EVENT} from '../api';
import {ownRegistrationOf} from '../registrationState';
import {Selectors} from '../slice';
import {OWN_LISTS, type Event, type Ticket} from '../types';
import type {OwnRegistrations} from './ownRegistrations';
import type {Site} from './site';

/** Older extensions have neither tickets nor prices. */
const hasTicketsAndPrices = hasExtension('4.0');

/** Fetches an event with its prices, participants and ticket. */
export const createEvent = (site: Site, ownRegistrations: OwnRegistrations) => {
  function* fetchEvent(id: Id) {
    const userId = yield* select(AuthSelectors.userId);
    const isLoggedIn = yield* select(AuthSelectors.isLoggedIn);
    const stored = yield* select(Selectors.event(id));
    try {
      const data = yield* call(() => (isLoggedIn ? site.users.getEvent(id, userId) : site.visitors.getEvent(id)));
      // Visitors get an empty record if the event is gone or hidden. It stays while there is a ticket for it.
      if (!data.id && !(yield* ownRegistrations.readTickets(id))?.length) throw new QuilApiError('API_ERROR', NO_EVENT);
      yield* put(Actions.fetchOneSuccess({data}));
      // The user was registered since the last fetch: in a form here, on a payment page or by somebody else.
      const isNew = stored?.['api.Participant.get'] && !ownRegistrationOf(stored, userId);
      if (isNew && ownRegistrationOf(data as Event, userId)) {
        yield* put(Actions.fetchEventsPageRequest(OWN_LISTS, true));
        yield* put(CalendarActions.fetchSnapshot());
      }
    } catch (error) {
      if (error instanceof QuilApiError && error.message === NO_EVENT) yield* put(Actions.removeEventFromStore(id));
      throw error;
    }
  }

  function* readTickets(eventId: Id): Generator<any, Ticket[] | undefined, any> {
    if (yield* select(AuthSelectors.isLoggedIn)) {
      const userId = yield* select(AuthSelectors.userId);
      const read = () => site.users.getParticipantTicket(eventId, userId);
      // Retried once if the response was lost: without a ticket, the event's page has no button for it.
      return yield* call(() => read().catch((error) => (isRefusal(error) ? Promise.reject(error) : read())));
    }
    const before = yield* select(Selectors.publicRegistration(eventId));
    const tickets = yield* ownRegistrations.readTickets(eventId);
    // A payment has led to a registration.
    const isNew = !before && (yield* select(Selectors.publicRegistration(eventId)));
    if (isNew) yield* put(Actions.fetchEventsPageRequest(OWN_LISTS, true));
    return tickets;
  }

  function* fetchTicket(eventId: Id) {
    if (!(yield* select(hasTicketsAndPrices))) return;
    const stored = yield* select(Selectors.ticket(eventId));
    const tickets = yield* readTickets(eventId);
    if (!tickets) return;
    const found = (data: Ticket[]) => Actions.fetchParticipantTicketSuccess({data, eventId});
    const [ticket, ...others] = tickets;
    const link = ticket?.qr_code_link;
    if (!link) return yield* put(found(tickets));
    // The code's picture is downloaded, since there may be no connection at the check-in.
    const known = stored?.qr_code_link === link ? stored.qr_code_picture : undefined;
    yield* put(found([{...ticket, qr_code_picture: known}, ...others]));
    if (known) return;
    const qr_code_picture = yield* call(() => downloadPicture(link));
    yield* put(found([{...ticket, qr_code_picture}, ...others]));
  }

  function* findOwnRegistration(eventId: Id) {
    if (!(yield* select(AuthSelectors.isLoggedIn))) return yield* ownRegistrations.find(eventId);
    return ownRegistrationOf(yield* select(Selectors.event(eventId)), yield* select(AuthSelectors.userId));
  }

  /** Uses the participant list's own action, as that list may be fetching them, too. */
  function* requestParticipants(id: Id) {
    const isLoggedIn = yield* select(AuthSelectors.isLoggedIn);
    const isVisible = yield* select(hasPermission(isLoggedIn ? 'participant.view.all' : 'view_public_participant'));
    if (isVisible) yield* put(Actions.fetchParticipantsByEvent(id, 'participant'));
  }

  return {
    *fetchPriceSet({eventId}: {eventId: Id}) {
      const reader = yield* site.reader();
      const priceSet = (yield* select(hasTicketsAndPrices)) ? yield* call(() => reader.getPriceSet(eventId)) : [];
      yield* put(Actions.fetchPriceSetSuccess({eventId, priceSet}));
    },

    /**
     * Fetches everything in parallel, to show each part as soon as it is there. Fails only without the event itself, or
     * without a participant's ticket: nothing else leads to it, or shows visitors whether their payment has counted.
     */
    *fetchOne({id}: {id: Id}) {
      if (!(yield* select(AuthSelectors.isLoggedIn))) yield* ownRegistrations.showStored();
      yield* requestParticipants(id);
      let failure: unknown;
      const readTicket = function* () {
        try {
          yield* fetchTicket(id);
        } catch (error) {
          failure = error;
        }
      };
      yield* all([call(fetchEvent, id), call(readTicket)]);
      if (failure && !isRefusal(failure) && (yield* findOwnRegistration(id))) throw failure;
    },
  };
};
