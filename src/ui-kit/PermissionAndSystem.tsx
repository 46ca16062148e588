import type {ReactNode} from 'react';
import {useSelector} from 'react-redux';

import type {PermissionMap} from '#/core/utils/QuilleryUtils';
import type {AnyRecord, Id} from '#/core/utils/values';

export type PermissionAndSystemProps = {
  /** What the user may do, as the site sends it. Empty until the site has told. */
  permission: PermissionMap;
  /** What the site runs: `cms`, `crm_version`, `ext_version`. */
  system: AnyRecord;
  userContactId: Id;
};

/** The slices belong to modules, which the kit doesn't know. */
type Session = {
  global?: {permission?: PermissionMap | null; system?: AnyRecord | null};
  auth?: {userId?: Id | null};
};

const nothing = {};

export const usePermissionAndSystem = (): PermissionAndSystemProps => ({
  permission: useSelector(({global}: Session) => global?.permission ?? nothing),
  system: useSelector(({global}: Session) => global?.system ?? nothing),
  userContactId: useSelector(({auth}: Session) => auth?.userId ?? ''),
});

/** Draws what its child makes of the user's rights and the site's versions. */
export const PermissionAndSystem = ({children}: {children: (known: PermissionAndSystemProps) => ReactNode}) =>
  children(usePermissionAndSystem());
