import {QuilleryUtils, type PermissionMap} from '#/core/utils/QuilleryUtils';
import {sameId, type Id} from '#/core/utils/values';

import type {RootState} from './RootState';
import {useAppSelector} from './useAppSelector';

/**
 * May the user …? The site checks again; asking here spares people a refusal. Workers write
 * `yield* select(may('case.view.all'))`, components `useMay('case.view.all')`. Of several rights all are needed.
 */
export const may =
  (right: string | readonly string[]) =>
  ({global}: RootState): boolean =>
    QuilleryUtils.isPermission(right, global.permission);

/** The same where the own contact and everybody's have a right each: `note.edit` is `note.edit.my` or `note.edit.all`. */
export const mayFor =
  (right: string, contactId: Id | null | undefined) =>
  (state: RootState): boolean =>
    may(`${right}.${sameId(contactId, state.auth.userId) ? 'my' : 'all'}`)(state);

/** For a screen's `extensionPermission` where any of several rights will do: one that the user has, or else one they lack. */
export const anyOf =
  (...rights: readonly string[]) =>
  ({permission}: {permission: PermissionMap}): string =>
    rights.find((right) => QuilleryUtils.isPermission(right, permission)) ?? rights[0];

/** Whether the site's extension is at least that version. */
export const runs =
  (version: string) =>
  ({global}: RootState): boolean =>
    QuilleryUtils.isExtensionVersion(version, global.system);

export const useMay = (right: string | readonly string[]): boolean => useAppSelector(may(right));
export const useMayFor = (right: string, contactId: Id | null | undefined): boolean =>
  useAppSelector(mayFor(right, contactId));
export const useRuns = (version: string): boolean => useAppSelector(runs(version));
