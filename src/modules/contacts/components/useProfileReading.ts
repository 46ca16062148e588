import {useMay} from '#/core/store/rights';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';

import {Actions} from '../actions';

/** What reads a contact's profile for a form, where the user may. Nobody needs a right to see their own. */
export const useProfileReading = (contactId: Id = '') => {
  const mayViewAll = useMay('contact.view.all');
  const isOwn = useAppSelector(({auth}) => sameId(contactId, auth.userId));
  return mayViewAll || isOwn ? () => Actions.fetchOrganizationData(contactId) : undefined;
};
