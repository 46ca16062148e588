/*
 * Chooses the reply to a request by its address and by the CMS and fault in the site's profile.
 * Faults that leave the app nothing to talk to are handled first, with web pages. Then come the
 * extension's pages, the REST address, pictures, news, payment pages, files and the front page;
 * the first match wins, so the order of the checks matters. What matches nothing gets a 404 page.
 */
import {answerPublic, answerRest} from '../api/endpoint';
import {page, type SiteReply, type SiteRequest} from '../http/exchange';
import {lookUp} from '../lookUp';
import {showNews} from '../pages/feeds';
import {showFile} from '../pages/files';
import {showHome} from '../pages/home';
import {showPayment} from '../pages/payments';
import {showPicture} from '../pages/pictures';
import {checkSmsCode, deletePushToken, login, sendSmsCode} from './login';
import {REST_PATHS, type Cms} from './profiles';
import {publicSettings} from './settings';
import type {Site} from './site';

type Handler = (site: Site, request: SiteRequest) => SiteReply;

/** The extension's own pages. */
const ROUTES: Record<string, Handler> = {
  auth: login,
  double_authentications: sendSmsCode,
  check_sms_code: checkSmsCode,
  delete_push_token: deletePushToken,
  'public/settings': publicSettings,
  'public/api': answerPublic,
};

/** Pages with the same address on every CMS. */
const SAME_EVERYWHERE = new Set(['double_authentications', 'check_sms_code', 'delete_push_token']);

const PREFIX = 'quillery/fernhop/';
/**
 * Matches "/", "/index.php" and "/index.php/quillery/", but not "/quillery".
 */
const INDEX = /^\/(index\.php)?(\/quillery)?\/?$/;

export function route(site: Site, request: SiteRequest): SiteReply {
  const {cms, fault, restPath} = site.profile;
  if (fault === 'no-crm' || fault === 'no-extension' || fault === 'other-site') return answerWithoutApp(site, request);
  const handler = lookUp(ROUTES, extensionRoute(cms, request));
  if (handler) return handler(site, request);
  // With the fault "no-plugin" this address falls through to the checks below, while the
  // extension's pages above still work.
  if (request.path === (restPath ?? REST_PATHS[cms]) && fault !== 'no-plugin') return answerRest(site, request);
  if (request.query.q === 'quillery/contact/imagefile') return showPicture(site, request);
  if (request.path.startsWith('/news/')) return showNews(site, request);
  if (request.path.startsWith('/pay/')) return showPayment(site, request);
  // An index address whose query names no known page ends at the front page, so a login address
  // meant for another CMS can get a web page instead of data.
  return showFile(request.path) ?? (INDEX.test(request.path) ? showHome(site, request) : notFound());
}

/** Returns which of the extension's pages is requested. Each CMS has its own kind of address for them. */
function extensionRoute(cms: Cms, {path, query}: SiteRequest): string | undefined {
  // The extra 1 is for the leading slash: "/quillery/fernhop/auth" becomes "auth".
  const clean = path.startsWith(`/${PREFIX}`) ? path.slice(PREFIX.length + 1) : undefined;
  const byQuery = INDEX.test(path) && query.page === 'Quillery' ? afterPrefix(query.q) : undefined;
  const byTask = INDEX.test(path) && query.option === 'com_quillery' ? afterPrefix(query.task) : undefined;
  const own = {WordPress: byQuery, Joomla: byTask, Drupal8: clean, Drupal: byQuery ?? clean}[cms];
  // On WordPress, "/quillery/fernhop/auth" gives undefined, but "/quillery/fernhop/check_sms_code"
  // is found here by way of SAME_EVERYWHERE.
  const other = clean ?? byQuery;
  return own ?? (other && SAME_EVERYWHERE.has(other) ? other : undefined);
}

const afterPrefix = (address: string | undefined): string | undefined =>
  address?.startsWith(PREFIX) ? address.slice(PREFIX.length) : undefined;

/** Responses of a server that lacks something the app needs: always web pages, never data. */
function answerWithoutApp(site: Site, request: SiteRequest): SiteReply {
  // With a `page` in the query, "/" is a call to the extension, so it has to fail like one.
  const isHome = request.path === '/' && !request.query.page;
  if (isHome || site.profile.fault === 'other-site') return showHome(site, request);
  if (site.profile.fault === 'no-crm') return notFound();
  return page('Error', '<p>The requested page does not belong to any installed extension.</p>', 500);
}

const notFound = (): SiteReply => page('Page not found', '<p>There is no page at this address.</p>', 404);
