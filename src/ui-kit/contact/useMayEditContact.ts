import {usePermissionFor} from '#/core/store/permissions';
import {isSet, type Id} from '#/core/utils/values';

/** Whether the user may change the contact: by their own permissions, or because the site allows it for this record. */
export const useMayEditContact = (contactId?: Id, editByACL?: unknown): boolean =>
  usePermissionFor('contact.edit', contactId) || isSet(editByACL);
