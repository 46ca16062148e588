import {escapeHtml, type SiteReply, type SiteRequest} from '../http/exchange';
import {addParticipant, findEvent, PAY_LATER, REGISTERED} from '../site/eventRegistration';
import type {Site} from '../site/site';
import {showGift} from './gifts';
import {paymentPage} from './paymentPage';

/** A form that leads to the thank-you page, by whose address the app recognises success. */
const payForm = (address: string, fields: Record<string, string>, content: string): string => {
  const hidden = Object.entries({...fields, _qf_ThankYou_display: 'true', qfKey: 'paid'});
  return `<form action="${address}">
${hidden.map(([name, value]) => `<input type="hidden" name="${name}" value="${escapeHtml(value)}">`).join('\n')}
${content}<p><button>Pay</button></p></form>`;
};

export const showPayment = (site: Site, request: SiteRequest): SiteReply =>
  request.path === '/pay/event' ? showEventPayment(site, request) : showGift(site, request);

/** Returns another name of this machine, which the app treats as a different site. */
const elsewhere = (origin: string): string =>
  origin.includes('localhost') ? origin.replace('localhost', '127.0.0.1') : origin.replace('127.0.0.1', 'localhost');

/**
 * The payment of a registration, on the site itself or at the user's bank. The registration is saved before the user is
 * sent to the bank, to reserve the place.
 */
function showEventPayment(site: Site, {query, origin}: SiteRequest): SiteReply {
  const {registration = '', at = ''} = query;
  const payment = site.payments.get(registration);
  if (!payment) return paymentPage('Error', '<p>This registration is no longer open.</p>');
  const {tables} = site;
  const event = findEvent(site, payment.eventId);
  const existing = tables
    .where('Participant', 'contact_id', payment.contactId)
    .find(({event_id}) => event_id === payment.eventId);

  if (query._qf_ThankYou_display) {
    if (existing) tables.change('Participant', existing, {status_id: REGISTERED});
    else addParticipant(site, payment, undefined, REGISTERED);
    return paymentPage('Thank you', `<p>You are registered for ${escapeHtml(String(event.title))}.</p>`);
  }
  const sum = `<p>£ ${payment.amount.toFixed(2)}</p>`;
  const form = payForm('/pay/event', {registration}, sum);
  if (at === 'bank') {
    if (!existing) addParticipant(site, payment, undefined, PAY_LATER);
    return paymentPage('Your bank', form);
  }
  const bank = `${elsewhere(origin)}/pay/event?registration=${registration}&at=bank`;
  return paymentPage(String(event.title), `${form}<p><a href="${bank}">Pay at my bank</a></p>`);
}
