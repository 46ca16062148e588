import {page, type SiteReply} from '../http/exchange';

/** Reports the page to the app, which in a browser can't see where a page inside it has gone. */
const REPORT_PAGE = `<script>
parent.postMessage({fernhopPage: {url: location.href, title: document.title, html: document.body.innerHTML}}, '*');
</script>`;

/** A page of the payment process. */
export const paymentPage = (title: string, content: string): SiteReply => page(title, content + REPORT_PAGE);
