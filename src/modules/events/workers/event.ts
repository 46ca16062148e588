import {all, call, put, select} from '#/core/store/effects';

import {downloadPicture} from '#/core/api/downloadPicture';
import {isRefusal} from '#/core/api/lostAnswers';
import {QuilApiError} from '#/core/api/RestApi';
import {may, runs} from '#/core/store/rights';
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

/** Extensions before this one know neither tickets nor prices. */
const TICKETS_VERSION = '4.0';

/** One event, and what hangs on it. */
export const createEvent = (site: Site, ownRegistrations: OwnRegistrations) => {
  function* fetchEvent(id: Id) {
    const userId = yield* select(AuthSelectors.userId);
    const isLoggedIn = yield* select(AuthSelectors.isLoggedIn);
    const held = yield* select(Selectors.event(id));
    try {
      const data = yield* call(() => (isLoggedIn ? site.users.getEvent(id, userId) : site.visitors.getEvent(id)));
      yield* put(Actions.fetchOneSuccess({data}));
      // The user has registered since it was read last, by a form here, a payment page or somebody else.
      const isNew = held?.['api.Participant.get'] && !ownRegistrationOf(held, userId);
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
      // One that got lost is asked for again at once: without it the event's page leads to no ticket.
      return yield* call(() => read().catch((error) => (isRefusal(error) ? Promise.reject(error) : read())));
    }
    const before = yield* select(Selectors.publicRegistration(eventId));
    const tickets = yield* ownRegistrations.readTickets(eventId);
    // A payment has led to it.
    const isNew = !before && (yield* select(Selectors.publicRegistration(eventId)));
    if (isNew) yield* put(Actions.fetchEventsPageRequest(OWN_LISTS, true));
    return tickets;
  }

  function* fetchTicket(eventId: Id) {
    if (!(yield* select(runs(TICKETS_VERSION)))) return;
    const held = yield* select(Selectors.ticket(eventId));
    const tickets = yield* readTickets(eventId);
    if (!tickets) return;
    const found = (data: Ticket[]) => Actions.fetchParticipantTicketSuccess({data, eventId});
    const [ticket, ...others] = tickets;
    const link = ticket?.qr_code_link;
    if (!link) return yield* put(found(tickets));
    // The code has to show at the door, where there may be no connection.
    const known = held?.qr_code_link === link ? held.qr_code_picture : undefined;
    yield* put(found([{...ticket, qr_code_picture: known}, ...others]));
    if (known) return;
    const qr_code_picture = yield* call(() => downloadPicture(link));
    yield* put(found([{...ticket, qr_code_picture}, ...others]));
  }

  function* findOwnRegistration(eventId: Id) {
    if (!(yield* select(AuthSelectors.isLoggedIn))) return yield* ownRegistrations.find(eventId);
    return ownRegistrationOf(yield* select(Selectors.event(eventId)), yield* select(AuthSelectors.userId));
  }

  /** Asked for by their own action: their list may be reading them, too. */
  function* askForParticipants(id: Id) {
    const isLoggedIn = yield* select(AuthSelectors.isLoggedIn);
    const isVisible = yield* select(may(isLoggedIn ? 'participant.view.all' : 'view_public_participant'));
    if (isVisible) yield* put(Actions.fetchParticipantsByEvent(id, 'participant'));
  }

  return {
    *fetchPriceSet({eventId}: {eventId: Id}) {
      const reader = yield* site.reader();
      const priceSet = yield* call(() => reader.getPriceSet(eventId));
      yield* put(Actions.fetchPriceSetSuccess({eventId, priceSet}));
    },

    /**
     * All at once, since each answer shows as soon as it is there. Only the event itself is indispensable, and the ticket to
     * those who take part: no other way leads to it, and nothing else tells a visitor whether their payment has counted.
     */
    *fetchOne({id}: {id: Id}) {
      if (!(yield* select(AuthSelectors.isLoggedIn))) yield* ownRegistrations.showStored();
      yield* askForParticipants(id);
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
