import {describeError} from '#/core/utils/describeError';
import type {AnyRecord} from '#/core/utils/values';
import {compareVersions} from '#/core/utils/versions';

/** Nested record of permissions: `contact.view.my` is "1" if granted. Before a login the keys are flat. */
export type PermissionMap = AnyRecord;

const isDenied = (value: unknown) =>
  !value || value === '0' || (typeof value === 'object' && Object.keys(value).length === 0);

/**
 * Whether a permission, or all of several (one of them without `requireAll`), is granted. Without a map: `byDefault`.
 */
export const isPermission = (
  keys: string | readonly string[],
  permissions: PermissionMap | null | undefined,
  byDefault = true,
  requireAll = true,
): boolean => {
  if (!permissions) return byDefault;
  const isGranted = (key: string) => {
    const value = key.split('.').reduce<any>((found, part) => found?.[part], permissions);
    return value === '1' || (!isDenied(value) && byDefault);
  };
  if (typeof keys === 'string') return isGranted(keys);
  return requireAll ? keys.every(isGranted) : keys.some(isGranted);
};

const FEATURE_PERMISSIONS: Record<string, (scope: string) => string> = {
  relationships: (scope) => `relationship.view.${scope}`,
  memberships: (scope) => `membership.view.${scope}`,
  contributions: () => 'contribution.make_contributions',
  notes: (scope) => `note.view.${scope}`,
  groups: (scope) => `group.view.${scope}`,
  tags: (scope) => `tags.view.${scope}`,
  cases: (scope) => `case.view.${scope}`,
  events: (scope) => `event.view.${scope}`,
  contacts: (scope) => `contact.view.${scope}`,
};

/** Whether the user may see a feature (`events`). Features that need no permission are open to everybody. */
export const checkPermissions = (
  feature: string,
  permissions: PermissionMap | null | undefined,
  scope = 'my',
): boolean =>
  !Object.hasOwn(FEATURE_PERMISSIONS, feature) || isPermission(FEATURE_PERMISSIONS[feature](scope), permissions);

/** Whether the site's extension has at least this version. */
export const isExtensionVersion = (minimum: string, system: {ext_version?: string} | null | undefined): boolean => {
  if (!system?.ext_version) return false;
  try {
    return compareVersions(system.ext_version, minimum) >= 0;
  } catch (error) {
    console.log(`! isExtensionVersion error: ${describeError(error)}`);
    return false;
  }
};
