import {QuilleryUtils, type PermissionMap} from '#/core/utils/QuilleryUtils';
import {sameId, type Id} from '#/core/utils/values';

import type {RootState} from './RootState';
import {useAppSelector} from './useAppSelector';

/**
 * Whether the user has a permission, or all of several. The site checks them again; this check hides what it would
 * refuse. Workers write `yield* select(hasPermission('case.view.all'))`, components `usePermission('case.view.all')`.
 */
export const hasPermission =
  (name: string | readonly string[]) =>
  ({global}: RootState): boolean =>
    QuilleryUtils.isPermission(name, global.permission);

/**
 * The same for permissions that differ for the user's own contact: `note.edit` means `note.edit.my` or `note.edit.all`.
 */
export const hasPermissionFor =
  (name: string, contactId: Id | null | undefined) =>
  (state: RootState): boolean =>
    hasPermission(`${name}.${sameId(contactId, state.auth.userId) ? 'my' : 'all'}`)(state);

/**
 * For a screen's `extensionPermission` if one of several permissions is enough: one that the user has, or the first.
 */
export const anyOf =
  (...names: readonly string[]) =>
  ({permission}: {permission: PermissionMap}): string =>
    names.find((name) => QuilleryUtils.isPermission(name, permission)) ?? names[0];

/** Whether the site's extension has at least this version. */
export const hasExtension =
  (version: string) =>
  ({global}: RootState): boolean =>
    QuilleryUtils.isExtensionVersion(version, global.system);

export const usePermission = (name: string | readonly string[]): boolean => useAppSelector(hasPermission(name));
export const usePermissionFor = (name: string, contactId: Id | null | undefined): boolean =>
  useAppSelector(hasPermissionFor(name, contactId));
export const useHasExtension = (version: string): boolean => useAppSelector(hasExtension(version));
