import {call, put, select} from 'typed-redux-saga/macro';

import {QuilApiError} from '#/core/api/RestApi';
import type {WorkerDependencies} from '#/core/store/FeatureModule';
import {may} from '#/core/store/rights';
import type {Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {Actions, type PaidRegistration, type Registration} from '../actions';
import {ALREADY_REGISTERED} from '../api';
import type {FeeData} from '../prices';
import {entryFor} from '../publicRegistrations';
import {AlreadyRegistered} from '../registrationErrors';
import {Selectors} from '../slice';
import {OWN_LISTS, STATUS, type PublicRegistration} from '../types';
import type {Site} from './site';
import {addRegistrations, readRegistrations} from './storage';

const wasRegistered = (error: unknown) => error instanceof QuilApiError && error.code === ALREADY_REGISTERED;
const isLost = (error: unknown) => error instanceof QuilApiError && error.kind !== 'API_ERROR';

/** It is put behind the site's address: without it that would be another host's. */
const linkFrom = (link?: string) => {
  if (!link) throw new Error('The site gave no payment page');
  return link;
};

type OwnRegistration = {eventId: Id; data: Registration; feeData: FeeData; role?: Id[]};
type ContactsRegistration = {eventId: Id; contactIds: Id[]; feeData: FeeData; role: Id[]};

/** Who registers for an event, and for whom. */
export const createRegistration = (site: Site, {keyValueStore}: WorkerDependencies) => {
  /** A visitor's registration is known to this phone only. */
  function* keep(eventId: Id, registration: Omit<PublicRegistration, 'domain' | 'regDate'>) {
    const domain = yield* select(AuthSelectors.domain);
    const entry = {...registration, regDate: Date.now(), domain};
    yield* addRegistrations(keyValueStore, entryFor(eventId, entry, yield* readRegistrations(keyValueStore)));
    yield* put(Actions.fetchDataFromStorageSuccess(yield* readRegistrations(keyValueStore)));
    yield* put(Actions.fetchEventsPageRequest(OWN_LISTS, true));
  }

  /** Registrations that count, or may count, though the form that made them has failed. */
  const unconfirmed = new Set<string>();
  const keyOf = ({contactId, eventId}: {contactId: Id; eventId: Id}) => `${contactId} ${eventId}`;

  function* registerContact(registration: Parameters<Site['users']['registerToEvent']>[0]) {
    const key = keyOf(registration);
    try {
      yield* call(() => site.users.registerToEvent(registration));
    } catch (error) {
      // It did count, and this is the second try.
      if (wasRegistered(error) && unconfirmed.delete(key)) return;
      if (isLost(error)) unconfirmed.add(key);
      throw error;
    }
  }

  function* registerUser({data, ...registration}: OwnRegistration) {
    const contactId = yield* select(AuthSelectors.userId);
    const profile = (yield* select(may('contact.edit.my'))) ? data : undefined;
    yield* registerContact({...registration, contactId, profile});
  }

  function* registerVisitor({eventId, data}: OwnRegistration) {
    const created = yield* call(() => site.visitors.registerToEvent(eventId, data));
    yield* keep(eventId, {
      contactId: created.contact_id,
      statusId: created.status_id,
      publicKey: created.participant_public_key,
    });
  }

  /** The event's page then has the ticket and the new faces, also when the user has left the form meanwhile. */
  function* reread(eventId: Id) {
    yield* put(Actions.fetchOneRequest(eventId));
  }

  function* refused(error: unknown, eventId: Id): Generator<any, never, any> {
    if (!wasRegistered(error)) throw error;
    yield* reread(eventId);
    throw new AlreadyRegistered();
  }

  return {
    /** The next user may know other people by the same ids. */
    forget: () => unconfirmed.clear(),

    *register(request: OwnRegistration) {
      try {
        yield* (yield* select(AuthSelectors.isLoggedIn)) ? registerUser(request) : registerVisitor(request);
        yield* reread(request.eventId);
      } catch (error) {
        yield* refused(error, request.eventId);
      }
    },

    /** One after the other. Who is registered already doesn't keep the others out. */
    *registerContacts({eventId, contactIds, feeData, role}: ContactsRegistration) {
      const made: string[] = [];
      let count = 0;
      for (const contactId of contactIds) {
        try {
          yield* registerContact({contactId, eventId, feeData, role});
          made.push(keyOf({contactId, eventId}));
        } catch (error) {
          if (!wasRegistered(error)) {
            // The form is sent once more for all of them.
            made.forEach((key) => unconfirmed.add(key));
            throw error;
          }
          count++;
        }
      }
      yield* reread(eventId);
      if (count) throw new AlreadyRegistered(count);
    },

    *fetchPaymentLink({payload}: {payload: PaidRegistration}) {
      try {
        if (yield* select(AuthSelectors.isLoggedIn)) {
          const {link} = yield* call(() => site.users.registerToPaidEvent(payload));
          yield* put(Actions.paidRegistrationSuccess(linkFrom(link)));
        } else {
          const {link, participantPublicKey} = yield* call(() => site.visitors.registerToPaidEvent(payload));
          yield* put(Actions.paidPublicRegistrationSuccess(linkFrom(link), payload.eventId, participantPublicKey));
        }
      } catch (error) {
        yield* refused(error, payload.eventId);
      }
    },

    *keepPaidRegistration({status, eventId}: {status: string; eventId: Id}) {
      // Two payments may be under way, each in a tab of its own.
      const {[eventId]: publicKey} = (yield* select(Selectors.state)).publicKeys;
      yield* keep(eventId, {statusId: status === 'Registered' ? STATUS.registered : STATUS.payLater, publicKey});
      yield* put(Actions.savePublicPaidRegistration(eventId));
      yield* reread(eventId);
    },
  };
};
