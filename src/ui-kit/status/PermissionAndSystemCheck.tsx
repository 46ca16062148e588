import type {ReactNode} from 'react';

import {QuilleryUtils} from '#/core/utils/QuilleryUtils';

import {usePermissionAndSystem} from './PermissionAndSystem';

export type PermissionAndSystemCheckProps = {
  /** Key or keys of the permissions that the content needs. */
  permissionNeeded?: string | string[];
  /** Lowest version of the site's extension that supports the content. */
  versionNeeded?: string;
  /** Shown instead if a permission is missing. */
  noPermission?: ReactNode;
  /** Shown instead if the extension is too old. */
  updateVersion?: ReactNode;
  /** Whether the site allows the action for this record, regardless of the user's general permissions. */
  isAclPermisionAllowed?: boolean;
  children?: ReactNode;
};

/** Shows its content only to users who may use it. This just avoids refused requests: the site checks again. */
export const PermissionAndSystemCheck = ({
  permissionNeeded = '',
  versionNeeded = '',
  noPermission = null,
  updateVersion = null,
  isAclPermisionAllowed = false,
  children = null,
}: PermissionAndSystemCheckProps) => {
  const {permission, system} = usePermissionAndSystem();
  const mayUse =
    isAclPermisionAllowed === true ||
    permissionNeeded.length === 0 ||
    QuilleryUtils.isPermission(permissionNeeded, permission);
  if (!mayUse) return noPermission;
  if (versionNeeded && !QuilleryUtils.isExtensionVersion(versionNeeded, system)) return updateVersion;
  return children;
};
