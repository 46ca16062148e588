/*
 * Builds the reply that tells the app, before any login, what a site is and what it allows. Nearly
 * everything is derived from the site's profile: `isPublic` switches the visitors' permissions,
 * the news feed and the public lists together, and `fault` shows up as flags about the extension's
 * folder and the REST plugin.
 */
import {json, type SiteReply} from '../http/exchange';
import {SITE_ADDRESS} from './address';
import type {Site} from './site';

export const COMPONENTS = ['QuilEvent', 'QuilContribute', 'QuilMember', 'QuilCase', 'QuilCampaign'];

/**
 * Sent to the app with the public settings. The registration tests stay close to these limits:
 * "ad" is one character short, and "Short1" has 6 of the 8 needed.
 */
export const REGISTRATION_RULES = {
  min_username_length: 3,
  max_username_length: 24,
  min_password_length: 8,
  max_password_length: 32,
  min_password_upper_case: 1,
  min_password_lower_case: 1,
  min_password_integers: 1,
};

export const newsFeed = (file: string): string => `${SITE_ADDRESS}/news/${file}`;

/** Returns the permissions of visitors without an account, as flags ("1" or "0"). */
export function visitorPermissions(site: Site): Record<string, string> {
  const {isPublic, key} = site.profile;
  const allowed = (right: boolean) => (right ? '1' : '0');
  // One public site allows everything. The other one has no donations, and its petitions can only be read.
  return {
    view_public_event: allowed(isPublic),
    register_for_public_event: allowed(isPublic),
    view_public_participant: allowed(isPublic),
    view_agenda: allowed(isPublic),
    access_uploaded_files: allowed(isPublic),
    view_public_donation: allowed(isPublic && key === 'main'),
    view_petition: allowed(isPublic),
    sign_petition: allowed(isPublic && key === 'main'),
  };
}

/** Returns the site's public data, which can be read without a login. */
export function publicSettings(site: Site): SiteReply {
  const {profile} = site;
  const isWordPress = profile.cms === 'WordPress';
  // Flags are the numbers 1 and 0 here, but strings within `permissions`. A site that isn't public
  // sends an empty feed address, and the flag for the REST plugin is left out entirely unless the
  // CMS is WordPress.
  return json({
    is_allow_public_info_api: profile.isPublic ? 1 : 0,
    site_name: profile.name,
    permissions: visitorPermissions(site),
    cms: profile.cms,
    crm_version: profile.crmVersion,
    ext_version: profile.extensionVersion,
    cms_registration_requirements: REGISTRATION_RULES,
    is_allow_cms_registration: profile.registration ? 1 : 0,
    is_fernhop_ext_has_right_folder_name: profile.fault === 'wrong-folder' ? 0 : 1,
    ...(isWordPress ? {is_wp_rest_plugin_active: profile.fault === 'no-plugin' ? 0 : 1} : {}),
    quillery_enable_components: COMPONENTS,
    news_rss_feed_url: profile.isPublic ? newsFeed(site.feed) : '',
    is_showed_news_in_public_area: profile.isPublic ? 1 : 0,
    is_showed_events_in_public_area: profile.isPublic ? 1 : 0,
    time_zone_utc_offset: profile.utcOffset,
  });
}
