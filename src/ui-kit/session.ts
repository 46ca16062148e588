import {useSelector} from 'react-redux';

import {DateUtils} from '#/core/utils/DateUtils';
import {QuilleryUtils, type PermissionMap} from '#/core/utils/QuilleryUtils';
import {isSet, sameId} from '#/core/utils/values';

/** What the kit's rows read of the app's state. The slices belong to modules, which the kit doesn't know. */
type Session = {
  global?: {permission?: PermissionMap; serverTimeZoneUTCOffset?: number | string | null};
  auth?: {userId?: string | number};
};

/** The site's offset from UTC in hours; the phone's while the site hasn't told its own. 0 is a site on UTC. */
export const useServerOffset = (): number => {
  const offset = useSelector(({global}: Session) => parseFloat(String(global?.serverTimeZoneUTCOffset)));
  return Number.isNaN(offset) ? DateUtils.getDeviceTimezoneOffset() : offset;
};

/** Whether the user may change the contact: by their own rights, or because the site says so for this very record. */
export const useContactEditRight = (contactId?: string | number, editByACL?: unknown): boolean =>
  useSelector(({global, auth}: Session) => {
    const key = sameId(auth?.userId, contactId) ? 'contact.edit.my' : 'contact.edit.all';
    return QuilleryUtils.isPermission(key, global?.permission ?? {}) || isSet(editByACL);
  });
