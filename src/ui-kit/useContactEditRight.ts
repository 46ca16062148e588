import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {isSet, sameId, type Id} from '#/core/utils/values';
import {usePermissionAndSystem} from '#/ui-kit/PermissionAndSystem';

/** Whether the user may change the contact: by their own rights, or because the site says so for this very record. */
export const useContactEditRight = (contactId?: Id, editByACL?: unknown): boolean => {
  const {permission, userContactId} = usePermissionAndSystem();
  const key = sameId(userContactId, contactId) ? 'contact.edit.my' : 'contact.edit.all';
  return QuilleryUtils.isPermission(key, permission) || isSet(editByACL);
};
