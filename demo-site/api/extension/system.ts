/*
 * Answers requests about the site as a whole: its versions and settings, the user's permissions,
 * the enabled components and a news item. Each reply is a single row built on the spot from the
 * site's profile, the user's role or constants, and no table is read or changed.
 */
import {SITE_ADDRESS} from '../../site/address';
import {permissionMap} from '../../site/permissions';
import {COMPONENTS, newsFeed} from '../../site/settings';
import {listReply} from '../actions';
import type {Result} from './call';

export const SYSTEM_ENTITIES: Record<string, Result> = {
  // Always returns its whole row, whichever fields are requested.
  FernhopSystem: ({site, params}) => {
    // The offset is converted to text for the reply.
    const {cms, crmVersion, extensionVersion, name, utcOffset} = site.profile;
    const row = {
      cms,
      crm_version: crmVersion,
      ext_version: extensionVersion,
      site_name: name,
      time_zone_utc_offset: String(utcOffset),
      is_showed_news: '1',
      news_rss_feed_url: newsFeed(site.feed),
      renewal_membership_contribution_page_url: `${SITE_ADDRESS}/pay/renewal?reset=1`,
    };
    return listReply([row], params);
  },

  // Depends only on the user's role, so users with the same role get the same permissions.
  FernhopPermission: ({user, params}) => listReply([permissionMap(user.role)], params),

  Setting: ({params}) => listReply([{enable_components: COMPONENTS}], params),

  news: ({site, params}) =>
    listReply(
      [
        {
          html: `<h1>${site.profile.name}</h1><p>The summer fair is on its way: <a href="${SITE_ADDRESS}/">read more</a></p>`,
        },
      ],
      params,
    ),
};
