/*
 * Builds the complete list of permission names and asks a role about each of them. The result is a
 * tree that follows the dots in the names, and denied permissions are present in it too, as "0".
 */
import type {Role} from './accounts';

const SCOPED = ['activity', 'case', 'contact', 'contribution', 'event', 'group', 'membership', 'note', 'participant'];

/**
 * A role can grant a name that isn't listed here, but it won't appear in the map. The first block
 * alone yields 66 names: 11 sections, 3 actions, 2 scopes.
 */
const PERMISSIONS = [
  'access.accessQuillery',
  ...[...SCOPED, 'relationship', 'tags'].flatMap((section) =>
    ['view', 'edit', 'delete'].flatMap((action) => [`${section}.${action}.my`, `${section}.${action}.all`]),
  ),
  ...['activity', 'case', 'event', 'note', 'relationship'].flatMap((section) => [
    `${section}.create.my`,
    `${section}.create.all`,
  ]),
  ...['tags.add', 'tags.remove', 'group.remove', 'group.rejoin', 'custom_fields.edit', 'relationship.disable'].flatMap(
    (permission) => [`${permission}.my`, `${permission}.all`],
  ),
  ...['contact.create', 'contact.access_uploaded_files', 'agenda.view', 'profile.view', 'profile.create'],
  ...['case.case_dashboard', 'contribution.contribution_dashboard', 'membership.membership_dashboard'],
  ...['contribution.make_contributions', 'event.register', 'event.view_my_tickets'],
  ...['event.is_enough_permission_for_changing_participant_statuses', 'participant.register_for_events'],
  ...['administer_quil_campaign', 'manage_campaign', 'reserve_campaign_contacts', 'release_campaign_contacts'].map(
    (action) => `surveys.${action}`,
  ),
  ...['interview_campaign_contacts', 'gotv_campaign_contacts', 'sign_quillery_petition'].map(
    (action) => `surveys.${action}`,
  ),
];

interface PermissionMap {
  [part: string]: string | PermissionMap;
}

/** Returns all of the site's permissions as nested flags ("1" or "0"), as the app requests them. */
export function permissionMap(role: Role): PermissionMap {
  const map: PermissionMap = {};
  for (const permission of PERMISSIONS) {
    const parts = permission.split('.');
    const last = parts.pop()!;
    let section = map;
    // Descends one level per part, so "contact.view.my" sets `map.contact.view.my`. No name may be
    // the beginning of another, since a flag would then stand where a section is needed.
    for (const part of parts) section = (section[part] ??= {}) as PermissionMap;
    section[last] = role.grants(permission) ? '1' : '0';
  }
  return map;
}
