/*
 * Answers requests for event registration, payment, tickets and price sets. The paths that
 * register somebody keep one order: findEvent settles the event, contactOf or contactOfVisitor the
 * person, then checkIsNew runs and addParticipant comes last. A payment link goes through
 * preparePayment instead. Tickets are found by contact and event for users, or by public key for
 * visitors, and ticketOf builds both.
 */
import {
  addParticipant,
  checkIsNew,
  findEvent,
  PAY_LATER,
  preparePayment,
  REGISTERED,
  ticketOf,
} from '../../site/eventRegistration';
import {contactOfVisitor} from '../../site/visitors';
import {listReply, runAction} from '../actions';
import {ApiFailure} from '../errors';
import type {Params} from '../read';
import {answerRows, contactOf, type Call, type Result} from './call';

/** Registers a contact, who may be the user or somebody whom the user can see. */
const register = (call: Call, amount: number, status: string) => {
  const {site, params} = call;
  const eventId = findEvent(site, params.event_id).id;
  const {id: contactId} = contactOf(call);
  // Has to come before addParticipant, which would otherwise add a second participant for the same
  // contact and event.
  checkIsNew(site, eventId, contactId);
  const participant = addParticipant(site, {eventId, contactId, amount}, params.role_id, status);
  return listReply([{id: participant.id, event_id: eventId, contact_id: contactId}], params);
};

/**
 * One entry of the chosen prices: the ids of its options and the number by which their summed
 * price is multiplied.
 */
interface Chosen {
  filed_value_id: string[];
  filed_value_count: number;
}

export const REGISTRATION_ENTITIES: Record<string, Result> = {
  Participant: (call) => {
    const {site, user, action, params} = call;
    // Only a create without an id is a new registration, entered with an amount of 0. With an id
    // it goes to runAction, as the other actions do.
    return action === 'create' && !params.id
      ? register(call, 0, REGISTERED)
      : runAction(site.viewOf(user), 'Participant', action, params);
  },

  FernhopParticipantPayment: (call) => {
    const chosen = (call.params.price_set_selected_values ?? []) as Chosen[];
    // Amounts are read from the PriceOption table, not from the request. Options of 10 and 5 with
    // a count of 2 add 2 * (10 + 5) = 30. Without any chosen values the amount is 0.
    const amount = chosen.reduce((sum, {filed_value_id, filed_value_count}) => {
      const prices = filed_value_id.map((id) => Number(call.site.tables.find('PriceOption', String(id))?.amount));
      return sum + filed_value_count * prices.reduce((all, price) => all + price, 0);
    }, 0);
    return register(call, amount, PAY_LATER);
  },

  /** Users are identified by their contact, visitors by the data that they send. */
  FernhopParticipantPaymentLink: (call) => {
    const {site, params} = call;
    const contactId = params.email ? contactOfVisitor(site, params) : contactOf(call).id;
    return listReply([preparePayment(site, findEvent(site, params.event_id).id, contactId, params.price_set)], params);
  },

  FernhopPublicParticipant: ({site, action, params}) => {
    if (action === 'get_ticket') {
      // The reply options are fixed, so the caller's own do not count here.
      return listReply(ticketsByKey({site, params}), {sequential: 1});
    }
    const eventId = findEvent(site, params.event_id).id;
    // Visitors send their address as contact_email, while contactOfVisitor is given it as email;
    // being last, it replaces any email in the request.
    const contactId = contactOfVisitor(site, {...params, email: params.contact_email});
    checkIsNew(site, eventId, contactId);
    // No amount or role is passed for visitors. The public_key returned here is the one that
    // get_ticket looks for.
    const {id, status_id, public_key} = addParticipant(site, {eventId, contactId}, undefined, REGISTERED);
    return listReply([{id, contact_id: contactId, status_id, participant_public_key: public_key}], params);
  },

  FernhopMyTicket: (call) => {
    const {site, params} = call;
    // All of the contact's registrations are read first, then narrowed to the event; without a
    // match the reply has no rows.
    const own = site.tables.where('Participant', 'contact_id', contactOf(call).id);
    return answerRows(
      own.filter((row) => row.event_id === String(params.event_id)).map((row) => ticketOf(site, row)),
      params,
    );
  },

  FernhopGetPriceSetByEvent: ({site: {tables}, params}) => {
    const fields = tables.where('PriceField', 'event_id', String(params.event_id));
    if (fields.length === 0) throw new ApiFailure('There is no price set for this Event.', 'not_found');
    return answerRows(
      fields.map((field) => ({...field, items: tables.where('PriceOption', 'price_field_id', field.id)})),
      params,
    );
  },
};

/**
 * A key that matches no participant gives an empty list, not a failure.
 */
const ticketsByKey = ({site, params}: Pick<Call, 'site'> & {params: Params}) =>
  site.tables.where('Participant', 'public_key', String(params.public_key)).map((row) => ticketOf(site, row));
