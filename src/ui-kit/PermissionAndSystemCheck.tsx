import type {ReactNode} from 'react';

import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {usePermissionAndSystem} from '#/ui-kit/PermissionAndSystem';

export type PermissionAndSystemCheckProps = {
  /** Key or keys of the right that the content needs. */
  permissionNeeded?: string | string[];
  /** Lowest version of the site's extension that can serve the content. */
  versionNeeded?: string;
  /** Stands in its place when the right is missing … */
  noPermission?: ReactNode;
  /** … and when the extension is too old. */
  updateVersion?: ReactNode;
  /** The site grants the action for this very record, whatever the user's general rights. */
  isAclPermisionAllowed?: boolean;
  children?: ReactNode;
};

/** Shows its content to those who may use it. The site checks again; this only spares people a refusal. */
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
