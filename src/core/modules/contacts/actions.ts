import type {Id} from '#/core/utils/values';
import {createModuleActions} from '#/core/store/moduleActions';

import type {ContactsState} from './slice';

export const {Actions, ActionTypes} = createModuleActions('CONTACTS', {
  loadSuccess: (data: Partial<ContactsState>) => ({data}),
  /** Loads the profile of the user who has just logged in. */
  fetchUserData: (contactId: Id) => ({contactId}),
});
