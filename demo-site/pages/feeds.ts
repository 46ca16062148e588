import {text, type SiteReply, type SiteRequest} from '../http/exchange';
import type {Site} from '../site/site';

export const showFeed = (site: Site, _request: SiteRequest): SiteReply =>
  text(`<rss version="2.0"><channel><title>${site.profile.name}</title></channel></rss>`, 'application/rss+xml');
