import {page, type SiteReply} from '../http/exchange';

/** A browser doesn't tell the app where a page inside it has gone, so these tell it themselves. */
const TELL_APP = `<script>
parent.postMessage({fernhopPage: {url: location.href, title: document.title, html: document.body.innerHTML}}, '*');
</script>`;

/** A page on the way to a payment. */
export const paymentPage = (title: string, content: string): SiteReply => page(title, content + TELL_APP);
