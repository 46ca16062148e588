import {useMayFor} from '#/core/store/rights';
import {isSet, type Id} from '#/core/utils/values';

/** Whether the user may change the contact: by their own permissions, or because the site allows it for this record. */
export const useContactEditRight = (contactId?: Id, editByACL?: unknown): boolean =>
  useMayFor('contact.edit', contactId) || isSet(editByACL);
