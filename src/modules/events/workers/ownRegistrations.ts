import {call, put, select} from 'typed-redux-saga/macro';

import type {WorkerDependencies} from '#/core/store/FeatureModule';
import {isRecord, type Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {Actions} from '../actions';
import {entryAt, entryFor, paymentsAt, type PublicRegistrations} from '../publicRegistrations';
import {DOOR_STATUSES, OWN_LISTS, STATUS, type PublicRegistration} from '../types';
import type {Site} from './site';

/** Outlives logouts and changes of site: nobody could give a visitor these back. */
const KEY = 'myPublicEvents';

/** What a visitor has registered for is known to this phone only. */
export const createOwnRegistrations = (site: Site, {keyValueStore}: WorkerDependencies) => {
  const read = async (): Promise<PublicRegistrations> => {
    const stored = await keyValueStore.get(KEY);
    return isRecord(stored) ? stored : {};
  };

  const keep = async (eventId: Id, registration: PublicRegistration) =>
    keyValueStore.update(KEY, entryFor(eventId, registration, await read()));

  const keysOf = ({publicKey, earlierKeys = []}: Partial<PublicRegistration> = {}) =>
    [publicKey, ...earlierKeys].filter((key) => key !== undefined);

  /** Who left a payment page and opens another one may have paid on the first. */
  const keepPayment = async (eventId: Id, payment: PublicRegistration) => {
    const held = entryAt(payment.domain, eventId, await read());
    await keep(eventId, {...payment, isPaying: true, earlierKeys: held?.isPaying ? keysOf(held) : []});
  };

  /** Nobody may have seen the end of a payment. It has led to a registration when there is a ticket. */
  const readTickets = async (domain: string, eventId: Id) => {
    const entry = entryAt(domain, eventId, await read());
    let failure: unknown;
    for (const publicKey of keysOf(entry)) {
      try {
        const tickets = await site.visitors.getParticipantTicket(publicKey);
        if (!tickets.length) continue;
        const isRegistered = tickets[0].participant_status_name === DOOR_STATUSES[STATUS.registered];
        const status = isRegistered ? {statusId: STATUS.registered} : {};
        if (entry?.isPaying) await keep(eventId, {...entry, ...status, publicKey, earlierKeys: [], isPaying: false});
        return tickets;
      } catch (error) {
        failure ??= error;
      }
    }
    if (failure) throw failure;
    return entry?.publicKey ? [] : undefined;
  };

  return {
    read,
    keep,
    keepPayment,
    readTickets,

    settlePayments: async (domain: string) => {
      const ids = paymentsAt(domain, await read()).map(([id]) => id);
      await Promise.allSettled(ids.map((id) => readTickets(domain, id)));
    },

    /** The payment page has thanked. */
    *confirmPayment(eventId: Id) {
      const domain = yield* select(AuthSelectors.domain);
      const payment = entryAt(domain, eventId, yield* call(read));
      if (payment)
        yield* call(keep, eventId, {...payment, statusId: STATUS.registered, isPaying: false, earlierKeys: []});
    },

    /** Shows what has been added to them. */
    *show() {
      yield* put(Actions.fetchDataFromStorageSuccess(yield* call(read)));
      yield* put(Actions.fetchEventsPageRequest(OWN_LISTS, true));
    },
  };
};

export type OwnRegistrations = ReturnType<typeof createOwnRegistrations>;
