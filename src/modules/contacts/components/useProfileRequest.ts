import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';

import {Actions} from '../actions';

/** The request for a contact's profile, if the user may see it. Their own needs no permission. */
export const useProfileRequest = (contactId: Id = '') => {
  const mayViewAll = usePermission('contact.view.all');
  const isOwn = useAppSelector(({auth}) => sameId(contactId, auth.userId));
  return mayViewAll || isOwn ? () => Actions.fetchOrganizationData(contactId) : undefined;
};
