import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';

/** What a page about one contact is opened with. A tab, which gets nothing, is about the user. */
export type AboutContact = {contactId?: Id; organizationId?: Id};

export const useShownContact = ({contactId, organizationId}: AboutContact): Id => {
  const userId = useAppSelector(({auth}) => auth.userId);
  return contactId ?? organizationId ?? userId;
};

/** For a screen's `extensionPermission`: `tags.view` stands for `tags.view.my` or, with somebody else, `tags.view.all`. */
export const rightFor =
  (right: string) =>
  ({contactId, organizationId, userContactId}: AboutContact & {userContactId: Id}) =>
    `${right}.${sameId(contactId ?? organizationId ?? userContactId, userContactId) ? 'my' : 'all'}`;
