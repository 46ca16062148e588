import type {ReactNode} from 'react';

import {useAppSelector} from '#/core/store/useAppSelector';
import type {PermissionMap} from '#/core/utils/QuilleryUtils';
import type {AnyRecord, Id} from '#/core/utils/values';

export type PermissionAndSystemProps = {
  /** The user's permissions as the site sends them. Empty until they are loaded. */
  permission: PermissionMap;
  /** The site's software: `cms`, `crm_version`, `ext_version`. */
  system: AnyRecord;
  userContactId: Id;
};

export const usePermissionAndSystem = (): PermissionAndSystemProps => ({
  permission: useAppSelector(({global}) => global.permission),
  system: useAppSelector(({global}) => global.system),
  userContactId: useAppSelector(({auth}) => auth.userId),
});

/** Renders its child function with the user's permissions and the site's versions. */
export const PermissionAndSystem = ({children}: {children: (known: PermissionAndSystemProps) => ReactNode}) =>
  children(usePermissionAndSystem());
