import {page, type SiteReply, type SiteRequest} from '../http/exchange';
import {SITE_ADDRESS} from '../site/address';

/** The site's own form, in two steps: pay, and be thanked. The address of the second tells that all went well. */
export function showPayment({path, query}: SiteRequest): SiteReply {
  if (path === '/pay/unfinished') return {status: 200, type: 'text/html', body: ''};
  if (query._qf_ThankYou_display) return page('Thank you', '<p>We have received your payment.</p>');
  const fields = [
    ['_qf_ThankYou_display', 'true'],
    ['qfKey', 'paid'],
  ];
  return page(
    path === '/pay/renewal' ? 'Renew your membership' : 'Make a donation',
    `<form action="${SITE_ADDRESS}${path === '/pay/renewal' ? path : '/pay/donation'}">
<p><label>Amount <input name="amount" type="number" min="1" value="15" required></label></p>
${fields.map(([name, value]) => `<input type="hidden" name="${name}" value="${value}">`).join('\n')}
<p><button>Pay</button></p></form>`,
  );
}
