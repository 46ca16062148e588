import {isRefusal} from '#/core/api/lostResponses';
import {all, call, put, select} from '#/core/store/effects';
import type {WorkerDependencies} from '#/core/store/FeatureModule';
import {isRecord, sameId, type Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {Actions} from '../actions';
import {entryAt, entryFor, paymentsAt, type PublicRegistrations} from '../publicRegistrations';
import {standingOf} from '../registrationState';
import {Selectors} from '../slice';
import {DOOR_STATUSES, OWN_LISTS, STATUS, type PublicRegistration, type Ticket} from '../types';
import type {Site} from './site';

/** Kept through logouts and changes of site, since visitors can't get these back from anywhere. */
const KEY = 'myPublicEvents';

const keysOf = ({publicKey, earlierKeys = []}: Partial<PublicRegistration> = {}) =>
  publicKey ? [publicKey, ...earlierKeys] : earlierKeys;

/** Visitors' registrations, which only this phone knows. */
export const createOwnRegistrations = (site: Site, {keyValueStore}: WorkerDependencies) => {
  const read = async (): Promise<PublicRegistrations> => {
    const stored = await keyValueStore.get(KEY);
    return isRecord(stored) ? stored : {};
  };

  const keep = async (eventId: Id, registration: PublicRegistration) =>
    keyValueStore.update(KEY, entryFor(eventId, registration, await read()));

  function* showStored() {
    yield* put(Actions.fetchDataFromStorageSuccess(yield* call(read)));
  }

  /** Stores the new status of a registration or payment. */
  function* change(domain: string, eventId: Id, statusId: Id) {
    // Read again, since another payment may have been started meanwhile.
    const entry = entryAt(domain, eventId, yield* call(read));
    if (entry) yield* call(keep, eventId, {...entry, statusId, isPaying: false});
    yield* showStored();
  }

  /**
   * Fetches a visitor's tickets for an event, starting with one that gives a place. A ticket also proves that a payment
   * has led to a registration, if the app missed its end. Throws if a response was lost; returns undefined if the site
   * refuses a key, or if there is none.
   */
  function* readTickets(eventId: Id): Generator<any, Ticket[] | undefined, any> {
    const domain = yield* select(AuthSelectors.domain);
    const entry = entryAt(domain, eventId, yield* call(read));
    const keys = keysOf(entry);
    const results = yield* call(() => Promise.allSettled(keys.map((key) => site.visitors.getParticipantTicket(key))));
    const tickets = results.flatMap((result) => (result.status === 'fulfilled' ? result.value : []));
    if (!entry || !tickets.length) {
      const failures = results.flatMap((result) => (result.status === 'rejected' ? [result.reason] : []));
      const lost = failures.find((reason) => !isRefusal(reason));
      if (lost) throw lost;
      return results.length && !failures.length ? [] : undefined;
    }

    const {participantStatuses} = yield* select(Selectors.state);
    /** Tickets only have the status's name in the site's language, and visitors may not get the list of statuses. */
    const statusOf = ({participant_status_name: name = ''}: Ticket) =>
      participantStatuses.find((status) => [status.label, status.name].includes(name))?.id ??
      Object.keys(DOOR_STATUSES).find((id) => DOOR_STATUSES[id] === name);
    const best = tickets.find((ticket) => standingOf(statusOf(ticket)) === 'confirmed') ?? tickets[0];
    const statusId = statusOf(best) ?? entry.statusId;
    if (entry.isPaying || !sameId(entry.statusId, statusId)) yield* change(domain, eventId, statusId);
    return [best, ...tickets.filter((ticket) => ticket !== best)];
  }

  return {
    read,
    keep,
    showStored,
    readTickets,

    /** Keeps the keys of earlier payment pages, as the visitor may have paid on one of them. */
    keepPayment: async (eventId: Id, payment: PublicRegistration) => {
      const stored = keysOf(entryAt(payment.domain, eventId, await read()));
      const earlierKeys = stored.filter((key) => key !== payment.publicKey);
      await keep(eventId, {...payment, isPaying: true, earlierKeys});
    },

    /** A registration, or a payment that may have led to one. */
    *find(eventId: Id) {
      return entryAt(yield* select(AuthSelectors.domain), eventId, yield* call(read));
    },

    /** Finds out which payments have led to a registration. Throws if a response was lost. */
    *settlePayments(domain: string) {
      const payments = paymentsAt(domain, yield* call(read));
      yield* all(payments.map(([id]) => call(readTickets, id)));
    },

    /** Called when the payment page has confirmed the payment. */
    *confirmPayment(eventId: Id) {
      yield* change(yield* select(AuthSelectors.domain), eventId, STATUS.registered);
    },

    /** Shows the changed registrations in the visitor's lists. */
    *show() {
      yield* showStored();
      yield* put(Actions.fetchEventsPageRequest(OWN_LISTS, true));
    },
  };
};

export type OwnRegistrations = ReturnType<typeof createOwnRegistrations>;
