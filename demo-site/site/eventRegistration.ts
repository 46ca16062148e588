import {createHash} from 'node:crypto';

import {ApiFailure} from '../api/errors';
import type {Output} from '../api/read';
import {readField} from '../db/fields';
import type {Row} from '../db/tables';
import {SITE_ADDRESS} from './address';
import {serverTime} from './clock';
import type {Site} from './site';

export const REGISTERED = '1';
export const PAY_LATER = '5';

/** The beginning of every ticket's QR code, by which the app's scanner recognises tickets. */
const CODE_START = 'http://fernhop.example/events?qr=';

/** A registration that waits for its payment. */
export interface Payment {
  eventId: string;
  contactId: string;
  amount: number;
  publicKey: string;
}

const keyFor = (...parts: string[]): string => createHash('sha256').update(parts.join('|')).digest('hex').slice(0, 16);

export function findEvent({tables}: Site, id: unknown): Row {
  const event = tables.find('Event', String(id));
  if (!event) throw new ApiFailure('The event does not exist.', 'not_found');
  return event;
}

/** Throws if the contact is already registered. With `isPayment`, registrations that aren't paid yet are accepted. */
export function checkIsNew({tables}: Site, eventId: string, contactId: string, isPayment = false): void {
  const own = tables.where('Participant', 'contact_id', contactId);
  if (own.some((row) => row.event_id === eventId && !(isPayment && row.status_id === PAY_LATER))) {
    throw new ApiFailure('The contact is already registered.', 'contact_already_registered');
  }
}

/** Adds a participant to an event. The key opens their ticket without a login. */
export function addParticipant(site: Site, payment: Partial<Payment>, roleId: unknown, status: string): Row {
  const {eventId = '', contactId = '', amount = 0} = payment;
  const event = findEvent(site, eventId);
  return site.tables.add('Participant', {
    event_id: eventId,
    contact_id: contactId,
    status_id: status,
    role_id: String([roleId].flat()[0] ?? event.default_role_id),
    register_date: serverTime(site.profile.utcOffset, new Date()),
    fee_amount: amount ? amount.toFixed(2) : undefined,
    is_test: '0',
    public_key: payment.publicKey || keyFor('ticket', eventId, contactId),
  });
}

/** Returns the price of the selected options: {price set: [{field: [{option: quantity}]}]}. */
function priceOf({tables}: Site, priceSet: unknown): number {
  const fields = Object.values((priceSet ?? {}) as Record<string, Record<string, Record<string, string>[]>[]>).flat();
  const options = fields.flatMap((field) => Object.values(field).flat());
  return options
    .flatMap((option) => Object.entries(option))
    .reduce((sum, [id, quantity]) => {
      const price = Number(tables.find('PriceOption', id)?.amount ?? 0);
      return sum + price * (quantity === '' ? 1 : Number(quantity));
    }, 0);
}

/** Prepares the payment page and returns its path on the site. */
export function preparePayment(site: Site, eventId: string, contactId: string, priceSet: unknown): Output {
  checkIsNew(site, eventId, contactId, true);
  const publicKey = keyFor('ticket', eventId, contactId);
  const key = keyFor('payment', eventId, contactId);
  site.payments.set(key, {eventId, contactId, amount: priceOf(site, priceSet), publicKey});
  return {link: `/pay/event?reset=1&registration=${key}`, participantPublicKey: publicKey};
}

/** Returns the ticket as its owner sees it. */
export function ticketOf(site: Site, participant: Row): Output {
  const read = (field: string) => readField(site.ownView, 'Participant', participant, field) ?? '';
  return {
    id: participant.id,
    event_name: read('event_title'),
    event_start_date: read('event_start_date'),
    event_end_date: read('event_id.end_date'),
    participant_contact_display_name: read('display_name'),
    participant_role_name: read('participant_role'),
    participant_status_name: read('participant_status'),
    participant_fee_amount_currency: participant.fee_amount ? `£ ${String(participant.fee_amount)}` : '',
    qr_code_link: `${SITE_ADDRESS}/files/ticket-${participant.id}_${String(read('qr_token'))}.png`,
  };
}

/** Returns the content of a ticket's QR code, given the ticket's id and token. */
export const codeOf = (ticket: string): string => CODE_START + ticket;
