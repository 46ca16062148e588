/*
 * Builds the front page from the site's profile, its accounts and its neighbours. Every address on
 * it derives from the origin of the request, so the links and the login code use the host by which
 * the visitor reached the site. The neighbours are set from outside once the sites have started;
 * until then, their section is left out.
 */
import {escapeHtml, page, type SiteReply, type SiteRequest} from '../http/exchange';
import {ACCOUNT_CASES, PASSWORD} from '../site/accounts';
import {SMS_CODE} from '../site/login';
import type {Site} from '../site/site';
import {drawQrCode, loginCode} from './qr';

/** The site's front page. On a working site it also shows how to log in. */
export function showHome(site: Site, request: SiteRequest): SiteReply {
  // The app rejects addresses without a dot.
  const origin = request.origin.replace('//localhost', '//127.0.0.1');
  const {name, about, fault} = site.profile;
  // `about` continues the sentence "This site …", so it has to start with a verb.
  const intro = `<p>This site ${escapeHtml(about)}. Type its address into the app: <code>${escapeHtml(origin)}</code></p>`;
  return page(name, `${intro}${fault ? '' : logins(site, origin)}${neighbours(site, origin)}`);
}

function logins(site: Site, origin: string): string {
  const rows = ACCOUNT_CASES.map(({login, about}) => {
    // A login without an account or a phone gets an empty cell, not the word "undefined".
    const phone = site.accountFor(login)?.phone ?? '';
    return `<tr><td><code>${login}</code></td><td>${escapeHtml(about)}</td><td>${escapeHtml(phone)}</td></tr>`;
  });
  return `<h2>Logins</h2>
<p>All have the password <code>${PASSWORD}</code>. Where a code is sent to a phone, it is <code>${SMS_CODE}</code>.</p>
<table><tr><th>login</th><th>the user</th><th>phone</th></tr>${rows.join('')}</table>
<p>Or scan this code with the app:</p>
${drawQrCode(loginCode(origin, 'staff', PASSWORD))}`;
}

function neighbours(site: Site, origin: string): string {
  if (site.neighbours.length === 0) return '';
  const rows = site.neighbours.map(({port, profile}) => {
    const address = new URL(origin);
    // Only the port changes. The sites share one host, so a phone that opened this page by the
    // computer's network address can follow the links too.
    address.port = String(port);
    return `<tr><td><a href="${address.origin}">${escapeHtml(address.origin)}</a></td><td>${escapeHtml(profile.name)}</td><td>${escapeHtml(profile.about)}</td></tr>`;
  });
  return `<h2>Other sites</h2><table>${rows.join('')}</table>`;
}
