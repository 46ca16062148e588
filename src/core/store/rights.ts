import {QuilleryUtils, type PermissionMap} from '#/core/utils/QuilleryUtils';
import {sameId, type Id} from '#/core/utils/values';

import type {RootState} from './RootState';
import {useAppSelector} from './useAppSelector';

/**
 * Whether the user has a right, or all of several rights. The site checks them again; this check hides what it would
 * refuse. Workers write `yield* select(may('case.view.all'))`, components `useMay('case.view.all')`.
 */
export const may =
  (right: string | readonly string[]) =>
  ({global}: RootState): boolean =>
    QuilleryUtils.isPermission(right, global.permission);

/** The same for rights that differ for the user's own contact: `note.edit` means `note.edit.my` or `note.edit.all`. */
export const mayFor =
  (right: string, contactId: Id | null | undefined) =>
  (state: RootState): boolean =>
    may(`${right}.${sameId(contactId, state.auth.userId) ? 'my' : 'all'}`)(state);

/** For a screen's `extensionPermission` if one of several rights is enough: one that the user has, or the first. */
export const anyOf =
  (...rights: readonly string[]) =>
  ({permission}: {permission: PermissionMap}): string =>
    rights.find((right) => QuilleryUtils.isPermission(right, permission)) ?? rights[0];

/** Whether the site's extension has at least this version. */
export const hasExtension =
  (version: string) =>
  ({global}: RootState): boolean =>
    QuilleryUtils.isExtensionVersion(version, global.system);

export const useMay = (right: string | readonly string[]): boolean => useAppSelector(may(right));
export const useMayFor = (right: string, contactId: Id | null | undefined): boolean =>
  useAppSelector(mayFor(right, contactId));
export const useHasExtension = (version: string): boolean => useAppSelector(hasExtension(version));
