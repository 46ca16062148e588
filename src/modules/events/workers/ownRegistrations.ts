import {all, call, put, select} from '#/core/store/effects';

import {isRefusal} from '#/core/api/lostAnswers';
import type {WorkerDependencies} from '#/core/store/FeatureModule';
import {isRecord, sameId, type Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {Actions} from '../actions';
import {entryAt, entryFor, paymentsAt, type PublicRegistrations} from '../publicRegistrations';
import {standingOf} from '../registrationState';
import {Selectors} from '../slice';
import {DOOR_STATUSES, OWN_LISTS, STATUS, type PublicRegistration, type Ticket} from '../types';
import type {Site} from './site';

/** Outlives logouts and changes of site: nobody could give a visitor these back. */
const KEY = 'myPublicEvents';

const keysOf = ({publicKey, earlierKeys = []}: Partial<PublicRegistration> = {}) =>
  publicKey ? [publicKey, ...earlierKeys] : [];

/** What a visitor has registered for is known to this phone only. */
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

  /** What has become of it. */
  function* change(domain: string, eventId: Id, statusId: Id) {
    // Another payment may have begun meanwhile.
    const entry = entryAt(domain, eventId, yield* call(read));
    if (entry) yield* call(keep, eventId, {...entry, statusId, isPaying: false});
    yield* showStored();
  }

  /**
   * Nobody may have seen the end of a payment: it has led to a registration when there is a ticket. Of several tickets the
   * one comes first that gives a place. Fails when the answer got lost; gives nothing when the site refuses one, and where
   * there is no key.
   */
  function* readTickets(eventId: Id): Generator<any, Ticket[] | undefined, any> {
    const domain = yield* select(AuthSelectors.domain);
    const entry = entryAt(domain, eventId, yield* call(read));
    const keys = keysOf(entry);
    const answers = yield* call(() => Promise.allSettled(keys.map((key) => site.visitors.getParticipantTicket(key))));
    const tickets = answers.flatMap((answer) => (answer.status === 'fulfilled' ? answer.value : []));
    if (!entry || !tickets.length) {
      const failures = answers.flatMap((answer) => (answer.status === 'rejected' ? [answer.reason] : []));
      const lost = failures.find((reason) => !isRefusal(reason));
      if (lost) throw lost;
      return answers.length && !failures.length ? [] : undefined;
    }

    const {participantStatuses} = yield* select(Selectors.state);
    /** Tickets name it in the site's language, and visitors may not be told more. */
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

    /** Who has left one payment page and opens another may have paid on the first. */
    keepPayment: async (eventId: Id, payment: PublicRegistration) => {
      const held = keysOf(entryAt(payment.domain, eventId, await read()));
      const earlierKeys = held.filter((key) => key !== payment.publicKey);
      await keep(eventId, {...payment, isPaying: true, earlierKeys});
    },

    /** A registration, or a payment that may have led to one. */
    *find(eventId: Id) {
      return entryAt(yield* select(AuthSelectors.domain), eventId, yield* call(read));
    },

    /** Fails when one may have led to a registration of which the site couldn't tell. */
    *settlePayments(domain: string) {
      const payments = paymentsAt(domain, yield* call(read));
      yield* all(payments.map(([id]) => call(readTickets, id)));
    },

    /** The payment page has thanked. */
    *confirmPayment(eventId: Id) {
      yield* change(yield* select(AuthSelectors.domain), eventId, STATUS.registered);
    },

    /** Shows what has been added to them. */
    *show() {
      yield* showStored();
      yield* put(Actions.fetchEventsPageRequest(OWN_LISTS, true));
    },
  };
};

export type OwnRegistrations = ReturnType<typeof createOwnRegistrations>;
