import type {ReactNode} from 'react';

import {useAppSelector} from '#/core/store/useAppSelector';
import type {PermissionMap} from '#/core/utils/QuilleryUtils';
import type {AnyRecord, Id} from '#/core/utils/values';

export type PermissionAndSystemProps = {
  /** What the user may do, as the site sends it. Empty until the site has told. */
  permission: PermissionMap;
  /** What the site runs: `cms`, `crm_version`, `ext_version`. */
  system: AnyRecord;
  userContactId: Id;
};

export const usePermissionAndSystem = (): PermissionAndSystemProps => ({
  permission: useAppSelector(({global}) => global.permission),
  system: useAppSelector(({global}) => global.system),
  userContactId: useAppSelector(({auth}) => auth.userId),
});

/** Draws what its child makes of the user's rights and the site's versions. */
export const PermissionAndSystem = ({children}: {children: (known: PermissionAndSystemProps) => ReactNode}) =>
  children(usePermissionAndSystem());
