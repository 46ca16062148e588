/*
 * Answers the entities that have no table of their own, each by a function found under the
 * entity's name. The functions get the whole `Call` and reply through `listReply`, so they follow
 * `sequential` as tables do. None of them looks at the action: `changePicture`, the only one that
 * changes data, goes by the `method` field of the form.
 */
import {optionsOf} from '../db/options';
import type {SiteRequest} from '../http/exchange';
import type {Account} from '../site/accounts';
import {pictureAddress, SITE_ADDRESS} from '../site/address';
import {permissionMap} from '../site/permissions';
import {COMPONENTS, newsFeed} from '../site/settings';
import type {Site} from '../site/site';
import {listReply} from './actions';
import {ApiFailure} from './errors';
import {present, type Output, type Params} from './read';
import {mayTouch} from './rights';

export interface Call {
  site: Site;
  user: Account;
  action: string;
  params: Params;
  /**
   * Carries the form fields and uploads, which are not part of `params`.
   */
  request: SiteRequest;
}

type Answer = (call: Call) => Output;

/** Entities that are no tables: the extension works them out. */
export const EXTENSION_ENTITIES: Record<string, Answer> = {
  // Sends its whole row, whatever fields were asked for.
  FernhopSystem: ({site: {profile}, params}) =>
    listReply(
      [
        {
          cms: profile.cms,
          crm_version: profile.crmVersion,
          ext_version: profile.extensionVersion,
          site_name: profile.name,
          time_zone_utc_offset: String(profile.utcOffset),
          is_showed_news: '1',
          news_rss_feed_url: newsFeed('rss.xml'),
          renewal_membership_contribution_page_url: `${SITE_ADDRESS}/pay/renewal?reset=1`,
        },
      ],
      params,
    ),

  FernhopPermission: ({user, params}) => listReply([permissionMap(user.role)], params),

  // The row has no id, so unless a list is asked for it is keyed by its position, '0'.
  Setting: ({params}) => listReply([{enable_components: COMPONENTS}], params),

  FernhopAllowedActivityTypes: ({site, user, params}) =>
    listReply(
      optionsOf(site.tables, 'activity_type').map((row) =>
        present(site.viewOf(user), 'OptionValue', row, 'label,name,value'),
      ),
      params,
    ),

  FernhopContact: changePicture,
};

/**
 * The accepted types and the endings for their file names. An upload of another type is refused.
 */
const IMAGE_TYPES: Record<string, string> = {'image/png': 'png', 'image/jpeg': 'jpg', 'image/gif': 'gif'};

/** Stores or removes a contact's picture, sent as a form beside the request object. */
function changePicture({site, user, params, request}: Call): Output {
  const view = site.viewOf(user);
  const contact = site.tables.find('Contact', String(params.contact_id ?? ''));
  if (!contact) throw new ApiFailure('The contact does not exist.', 'not_found');
  // Checked before the form is read, so it covers removing as well as storing.
  if (!mayTouch(view, 'Contact', 'edit', contact)) {
    throw new ApiFailure('You do not have permission to edit this contact.', 'unauthorized');
  }
  if (request.form.method === 'DeletePic') {
    site.tables.change('Contact', contact, {image_URL: undefined});
    return listReply([{id: contact.id}], params);
  }
  const file = request.uploads.image_file;
  const ending = file && IMAGE_TYPES[file.type];
  // Catches three cases at once: an unknown method, no file, and a file of a type that isn't
  // listed.
  if (request.form.method !== 'UploadPic' || !ending) throw new ApiFailure('A picture is missing.', 'invalid_file');
  // With four pictures stored, a PNG for contact 7 is named `upload-7-5.png`. The count grows with
  // each upload, so a new picture gets another address than the one it replaces.
  const name = `upload-${contact.id}-${site.pictures.size + 1}.${ending}`;
  site.pictures.set(name, file);
  site.tables.change('Contact', contact, {image_URL: pictureAddress(name)});
  return listReply([{id: contact.id, image_URL: pictureAddress(name)}], params);
}
