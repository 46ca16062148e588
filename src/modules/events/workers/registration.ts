import {call, put, select} from '#/core/store/effects';

import {isFrom, isRefusal} from '#/core/api/lostAnswers';
import {QuilApiError} from '#/core/api/RestApi';
import {siteMessage} from '#/core/api/siteMessage';
import {t} from '#/core/i18n/t';
import {readAgain} from '#/core/store/followRequest';
import {ofUser} from '#/core/store/ofUser';
import {may} from '#/core/store/rights';
import type {Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {dialogs} from '#/platform/dialogs';

import {Actions, type PaidRegistration, type Registration} from '../actions';
import {ALREADY_REGISTERED, type PublicEventsApi} from '../api';
import type {FeeData} from '../prices';
import {AlreadyRegistered} from '../registrationErrors';
import {ownRegistrationOf} from '../registrationState';
import {Selectors} from '../slice';
import {STATUS} from '../types';
import type {OwnRegistrations} from './ownRegistrations';
import type {Site} from './site';

const wasRegistered = (error: unknown) => error instanceof QuilApiError && error.code === ALREADY_REGISTERED;

/** It is put behind the site's address: without it that would be another host's. */
const linkFrom = (link?: string) => {
  if (!link) throw new Error('The site gave no payment page');
  return link;
};

type OwnRegistration = {eventId: Id; data: Partial<Registration>; feeData: FeeData; role?: Id[]};
type ContactsRegistration = {eventId: Id; contactIds: Id[]; feeData: FeeData; role: Id[]};

/** Who registers for an event, and for whom. */
export const createRegistration = (site: Site, ownRegistrations: OwnRegistrations) => {
  /** Registrations that count, or may count, though the form that made them has failed. */
  const unconfirmed = ofUser(new Set<string>());
  const keyOf = ({contactId, eventId}: {contactId: Id; eventId: Id}) => `${contactId} ${eventId}`;

  /** Whether somebody couldn't be registered because they are so by an earlier try, whose answer was lost. */
  const hasCounted = (error: unknown, key: string) => {
    if (wasRegistered(error)) return unconfirmed.delete(key);
    if (!isRefusal(error)) unconfirmed.add(key);
    return false;
  };

  function* registerContact(registration: Parameters<Site['users']['registerToEvent']>[0]) {
    try {
      yield* call(() => site.users.registerToEvent(registration));
    } catch (error) {
      if (!hasCounted(error, keyOf(registration))) throw error;
    }
  }

  function* registerUser({data, ...registration}: OwnRegistration) {
    const contactId = yield* select(AuthSelectors.userId);
    const profile = (yield* select(may('contact.edit.my'))) ? data : undefined;
    yield* registerContact({...registration, contactId, profile});
  }

  /**
   * No reset ends it: whoever logs in before the answer is registered all the same, and needs the key. The form has gone with
   * the visitors' pages then, so a failure is told here.
   */
  function* sendForVisitor<Answer>(eventId: Id, send: (visitors: PublicEventsApi, domain: string) => Promise<Answer>) {
    const domain = yield* select(AuthSelectors.domain);
    const title = (yield* select(Selectors.event(eventId)))?.title ?? t('common.error');
    const answer = send(site.visitorsOfNow(), domain);
    let isFormGone = false;
    answer.catch((error) => isFormGone && dialogs.alert(title, siteMessage(error)));
    try {
      return yield* call(() => answer);
    } finally {
      isFormGone = true;
    }
  }

  function* registerVisitor({eventId, data}: OwnRegistration) {
    yield* sendForVisitor(eventId, async (visitors, domain) => {
      // The key to the ticket may be lost with the answer. That they take part can be said all the same.
      const created = await visitors.registerToEvent(eventId, data).catch((error) => {
        if (!hasCounted(error, [eventId, ...Object.values(data)].join(' '))) throw error;
      });
      await ownRegistrations.keep(eventId, {
        contactId: created?.contact_id,
        statusId: created?.status_id ?? STATUS.registered,
        publicKey: created?.participant_public_key,
        regDate: Date.now(),
        domain,
      });
    });
    yield* ownRegistrations.show();
  }

  /** From here on the payment may succeed and the phone end the app: only with its key the ticket can be asked for then. */
  const fetchVisitorsLink = (payload: PaidRegistration) =>
    sendForVisitor(payload.eventId, async (visitors, domain) => {
      const {link, participantPublicKey} = await visitors.registerToPaidEvent(payload);
      await ownRegistrations.keepPayment(payload.eventId, {
        statusId: STATUS.payLater,
        publicKey: participantPublicKey,
        regDate: Date.now(),
        domain,
      });
      return link;
    });

  /** The event's page then has the ticket and the new faces. */
  function* reread(eventId: Id) {
    yield* put(Actions.fetchOneRequest(eventId));
  }

  return {
    *register(request: OwnRegistration) {
      const {eventId} = request;
      const since = Date.now();
      try {
        yield* (yield* select(AuthSelectors.isLoggedIn)) ? registerUser(request) : registerVisitor(request);
        yield* reread(eventId);
      } catch (error) {
        if (!wasRegistered(error)) throw error;
        yield* readAgain(Actions.fetchOneRequest(eventId));
        // A phone whose connection changes sends a request again by itself: the second one has found the first.
        const own = ownRegistrationOf(yield* select(Selectors.event(eventId)), yield* select(AuthSelectors.userId));
        if (!isFrom(own?.participant_register_date, since)) throw new AlreadyRegistered();
      }
    },

    /** One after the other. Who is registered already doesn't keep the others out. */
    *registerContacts({eventId, contactIds, feeData, role}: ContactsRegistration) {
      const made: string[] = [];
      let count = 0;
      try {
        for (const contactId of contactIds) {
          try {
            yield* registerContact({contactId, eventId, feeData, role});
            made.push(keyOf({contactId, eventId}));
          } catch (error) {
            if (!wasRegistered(error)) throw error;
            count++;
          }
        }
      } catch (error) {
        // The form is sent once more for all of them.
        made.forEach((key) => unconfirmed.add(key));
        yield* reread(eventId);
        throw error;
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
          yield* put(Actions.paidRegistrationSuccess(linkFrom(yield* fetchVisitorsLink(payload))));
        }
      } catch (error) {
        if (!wasRegistered(error)) throw error;
        yield* reread(payload.eventId);
        throw new AlreadyRegistered();
      }
    },

    *keepPaidRegistration({eventId}: {eventId: Id}) {
      yield* ownRegistrations.confirmPayment(eventId);
      yield* ownRegistrations.show();
      yield* reread(eventId);
    },
  };
};
