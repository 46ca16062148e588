import {page, type SiteReply, type SiteRequest} from '../http/exchange';
import type {Site} from '../site/site';

export const showPayment = (site: Site, _request: SiteRequest): SiteReply =>
  page(site.profile.name, '<p>Thank you.</p>');
