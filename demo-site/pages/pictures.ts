/*
 * Answers requests for pictures, with an uploaded file taking precedence over a drawn one of the
 * same name.
 */
import type {SiteReply, SiteRequest} from '../http/exchange';
import type {Site} from '../site/site';
import {drawPortrait} from './portrait';

/** Returns a contact's picture: the uploaded one, or one drawn for the contact. */
export function showPicture(site: Site, {query}: SiteRequest): SiteReply {
  const file = query.photo ?? '';
  const sent = site.pictures.get(file);
  const headers = {'Cache-Control': 'public, max-age=3600'};
  if (sent) return {status: 200, type: sent.type, body: sent.bytes, headers};
  // `logo-3.png` gives the kind `logo` and the id 3. Any other form leaves `id` undefined and ends
  // in the 404 below.
  const [, kind, id] = /^(portrait|logo)-(\d+)\.png$/.exec(file) ?? [];
  if (!id) return {status: 404, type: 'text/plain', body: 'No such picture'};
  return {status: 200, type: 'image/png', body: drawPortrait(kind as 'portrait' | 'logo', Number(id)), headers};
}
