import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';

/** The properties of a page about a contact. Without any, as in a tab, the page is about the user. */
export type AboutContact = {contactId?: Id; organizationId?: Id};

export const useShownContact = ({contactId, organizationId}: AboutContact): Id => {
  const userId = useAppSelector(({auth}) => auth.userId);
  return contactId ?? organizationId ?? userId;
};

/** For a screen's `extensionPermission`: `tags.view` means `tags.view.my` or, for other contacts, `tags.view.all`. */
export const permissionFor =
  (name: string) =>
  ({contactId, organizationId, userContactId}: AboutContact & {userContactId: Id}) =>
    `${name}.${sameId(contactId ?? organizationId ?? userContactId, userContactId) ? 'my' : 'all'}`;
