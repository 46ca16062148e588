import {readField} from '../db/fields';
import {escapeHtml, type SiteReply, type SiteRequest} from '../http/exchange';
import {serverDate, serverTime} from '../site/clock';
import type {Site} from '../site/site';
import {paymentPage} from './paymentPage';

/** The response for a page that isn't set up yet: an empty page. */
const UNFINISHED = `<!doctype html><title></title><script>
onload = () => parent.postMessage({fernhopPage: {url: location.href, title: '', html: ''}}, '*');
</script>`;

/** Parameters for the payer and the purpose, which each page passes on to the next. */
const HANDED_ON = ['id', 'cid', 'api_key', 'key'];

/** Shows the payment form and its result: a refusal, or thanks, by whose address the app recognises success. */
export function showGift(site: Site, {path, query}: SiteRequest): SiteReply {
  if (path === '/pay/unfinished') return {status: 200, type: 'text/html', body: UNFINISHED};
  const isRenewal = path === '/pay/renewal';
  const given = Object.entries(query).filter(([name]) => HANDED_ON.includes(name));
  const form = isRenewal ? path : '/pay/donation';
  const addressOf = (...fields: [string, string][]) =>
    `${form}?${new URLSearchParams([...fields, ...given]).toString()}`;

  if (query._qf_ThankYou_display) return paymentPage('Thank you', '<p>We have received your payment.</p>');
  if (query.card === 'refused') {
    return paymentPage(
      'Payment failed',
      `<p>Your card was refused. You have not been charged.</p>
<p><a href="${escapeHtml(addressOf(['reset', '1']))}">Try again</a></p>`,
    );
  }
  if (query.card) {
    if (isRenewal) renew(site, query);
    keepContribution(site, query, isRenewal);
    const Location = addressOf(['_qf_ThankYou_display', 'true'], ['qfKey', 'paid']);
    return {status: 302, type: 'text/plain', body: '', headers: {Location}};
  }

  const appeal = isRenewal ? undefined : site.tables.find('ContributionPage', query.id);
  if (appeal?.end_date && String(appeal.end_date) < serverTime(site.profile.utcOffset, new Date())) {
    return paymentPage(String(appeal.title), '<p>This appeal has ended. Thank you to everybody who gave!</p>');
  }
  return paymentPage(
    isRenewal ? 'Renew your membership' : String(appeal?.title ?? 'Make a donation'),
    `<form action="${form}">
${isRenewal ? chooseMembership(site, query) : ''}
<p><label>Amount <input name="amount" type="number" min="1" value="15" required></label></p>
<p><label>Card <select name="card"><option value="good">that pays</option><option value="refused">that is refused</option></select></label></p>
${given.map(([name, value]) => `<input type="hidden" name="${name}" value="${escapeHtml(value)}">`).join('\n')}
<p><button>Pay</button></p></form>`,
  );
}

/** Returns the paying contact: the one in the address, or the user whose key is in it. */
const payerOf = (site: Site, {cid, api_key: apiKey}: SiteRequest['query']) =>
  cid || site.accounts.find((account) => account.apiKey === apiKey)?.contactId;

function keepContribution(site: Site, query: SiteRequest['query'], isRenewal: boolean): void {
  const payer = payerOf(site, query);
  if (!payer || !query.amount) return;
  site.tables.add('Contribution', {
    contact_id: payer,
    financial_type_id: isRenewal ? '2' : '1',
    contribution_status_id: '1',
    payment_instrument_id: '1',
    receive_date: serverTime(site.profile.utcOffset, new Date()),
    total_amount: Number(query.amount).toFixed(2),
    currency: 'GBP',
    is_test: '0',
  });
}

/** Returns the payer's renewable memberships, earliest end first, as the address doesn't say which one to renew. */
const renewableOf = (site: Site, query: SiteRequest['query']) =>
  site.tables
    .where('Membership', 'contact_id', payerOf(site, query))
    .filter((row) => readField(site.ownView, 'Membership', row, 'can_renewal') === '1')
    .sort((a, b) => String(a.end_date).localeCompare(String(b.end_date)));

const chooseMembership = (site: Site, query: SiteRequest['query']): string => {
  const options = renewableOf(site, query).map(({id, membership_type_id, end_date}) => {
    const type = site.tables.find('MembershipType', membership_type_id);
    return `<option value="${id}">${escapeHtml(`${type?.name}, until ${end_date}`)}</option>`;
  });
  return `<p><label>Membership <select name="membership" required>${options.join('')}</select></label></p>`;
};

/** Extends a membership by a year, from its end or, if it has expired, from today. */
function renew(site: Site, query: SiteRequest['query']): void {
  const membership = renewableOf(site, query).find(({id}) => id === query.membership);
  if (!membership) return;
  const today = serverDate(site.profile.utcOffset, new Date());
  const from = String(membership.end_date) > today ? String(membership.end_date) : today;
  const end_date = `${Number(from.slice(0, 4)) + 1}${from.slice(4)}`;
  site.tables.change('Membership', membership, {end_date, status_id: '2'});
}
