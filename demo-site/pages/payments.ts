import {page, type SiteReply, type SiteRequest} from '../http/exchange';
import {SITE_ADDRESS} from '../site/address';

/** A browser doesn't tell the app where a page inside it has gone, so these tell it themselves. */
const TELL_APP = `<script>
parent.postMessage({fernhopPage: {url: location.href, title: document.title, html: document.body.innerHTML}}, '*');
</script>`;

const paymentPage = (title: string, content: string): SiteReply => page(title, content + TELL_APP);

/** The site's own form, in two steps: pay, and be thanked. The address of the second tells that all went well. */
export function showPayment({path, query}: SiteRequest): SiteReply {
  if (path === '/pay/unfinished') return {status: 200, type: 'text/html', body: ''};
  if (query._qf_ThankYou_display) return paymentPage('Thank you', '<p>We have received your payment.</p>');
  const fields = [
    ['_qf_ThankYou_display', 'true'],
    ['qfKey', 'paid'],
  ];
  return paymentPage(
    path === '/pay/renewal' ? 'Renew your membership' : 'Make a donation',
    `<form action="${SITE_ADDRESS}${path === '/pay/renewal' ? path : '/pay/donation'}">
<p><label>Amount <input name="amount" type="number" min="1" value="15" required></label></p>
${fields.map(([name, value]) => `<input type="hidden" name="${name}" value="${value}">`).join('\n')}
<p><button>Pay</button></p></form>`,
  );
}
