import {isLaterThan, isRefusal} from '#/core/api/lostResponses';
import {QuilApiError} from '#/core/api/RestApi';
import {siteMessage} from '#/core/api/siteMessage';
import {t} from '#/core/i18n/t';
import {call, put, select} from '#/core/store/effects';
import {refetch} from '#/core/store/followRequest';
import {hasPermission} from '#/core/store/permissions';
import {perUser} from '#/core/store/perUser';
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

/** The path is appended to the site's address: "undefined" there would make it another host's. */
const linkFrom = (link?: string) => {
  if (!link) throw new Error('The site gave no payment page');
  return link;
};

type OwnRegistration = {eventId: Id; data: Partial<Registration>; feeData: FeeData; role?: Id[]};
type ContactsRegistration = {eventId: Id; contactIds: Id[]; feeData: FeeData; role: Id[]; formId: string};

/** Registers users, visitors and other contacts for events. */
export const createRegistration = (site: Site, ownRegistrations: OwnRegistrations) => {
  /** Registrations that may have reached the site, although their form has failed. */
  const unconfirmed = perUser(new Set<string>());
  /** The people whom a form has registered, by form and contact. */
  const registered = perUser(new Set<string>());
  const keyOf = ({contactId, eventId}: {contactId: Id; eventId: Id}) => `${contactId} ${eventId}`;

  /** Whether somebody was refused only because an earlier try, whose response was lost, has registered them. */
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
    const profile = (yield* select(hasPermission('contact.edit.my'))) ? data : undefined;
    yield* registerContact({...registration, contactId, profile});
  }

  /**
   * Not cancelled by a reset: a visitor who logs in before the response is registered all the same, and needs the key.
   * By then the form is closed, so a failure is shown here.
   */
  function* sendForVisitor<Result>(eventId: Id, send: (visitors: PublicEventsApi, domain: string) => Promise<Result>) {
    const domain = yield* select(AuthSelectors.domain);
    const title = (yield* select(Selectors.event(eventId)))?.title ?? t('common.error');
    const sent = send(site.visitorsOfNow(), domain);
    let isFormClosed = false;
    sent.catch((error) => isFormClosed && dialogs.alert(title, siteMessage(error)));
    try {
      return yield* call(() => sent);
    } finally {
      isFormClosed = true;
    }
  }

  function* registerVisitor({eventId, data}: OwnRegistration) {
    yield* sendForVisitor(eventId, async (visitors, domain) => {
      // After a lost response the ticket's key is unknown, but the registration can be stored without it.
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

  /** Stores the key before the payment starts: if the app is killed then, the ticket can't be fetched without it. */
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

  /** Updates the ticket and the participants on the event's page. */
  function* refetchEvent(eventId: Id) {
    yield* put(Actions.fetchOneRequest(eventId));
  }

  return {
    *register(request: OwnRegistration) {
      const {eventId} = request;
      const since = Date.now();
      try {
        yield* (yield* select(AuthSelectors.isLoggedIn)) ? registerUser(request) : registerVisitor(request);
        yield* refetchEvent(eventId);
      } catch (error) {
        if (!wasRegistered(error)) throw error;
        yield* refetch(Actions.fetchOneRequest(eventId));
        // Phones resend a request when the connection changes; the second one finds the first one's registration.
        const own = ownRegistrationOf(yield* select(Selectors.event(eventId)), yield* select(AuthSelectors.userId));
        if (!isLaterThan(own?.participant_register_date, since)) throw new AlreadyRegistered();
      }
    },

    /** One after the other. People who are registered already are skipped and counted. */
    *registerContacts({eventId, contactIds, feeData, role, formId}: ContactsRegistration) {
      let count = 0;
      try {
        for (const contactId of contactIds) {
          const key = `${formId} ${contactId}`;
          if (registered.has(key)) continue;
          try {
            yield* registerContact({contactId, eventId, feeData, role});
            registered.add(key);
          } catch (error) {
            if (!wasRegistered(error)) throw error;
            count++;
          }
        }
      } catch (error) {
        yield* refetchEvent(eventId);
        throw error;
      }
      yield* refetchEvent(eventId);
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
        yield* refetchEvent(payload.eventId);
        throw new AlreadyRegistered();
      }
    },

    *keepPaidRegistration({eventId}: {eventId: Id}) {
      yield* ownRegistrations.confirmPayment(eventId);
      yield* ownRegistrations.show();
      yield* refetchEvent(eventId);
    },
  };
};
