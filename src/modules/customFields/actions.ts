import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {CustomFieldsState} from './slice';
import type {CustomGroup} from './types';

export const {Actions, ActionTypes} = createModuleActions('CUSTOM_FIELDS', {
  loadSuccess: (data: Partial<CustomFieldsState>) => ({data}),
  /** `contactType` is the server's: `Individual` … or, for an activity, `Activity` with the id of its type. */
  getCustomFieldsByEntityId: (contactId: Id, contactType: string, activityType?: Id) => ({
    contactId,
    contactType,
    activityType,
    requestKey: `customFields-${contactType}-${contactId}`,
  }),
  fetchCustomFieldsSuccess: (data: CustomGroup[], contactId: Id, contactType: string) => ({
    data,
    contactId,
    contactType,
  }),
  /** What a form has saved: the new values by the fields' ids. */
  updateCustomFieldsFromForm: (
    contactId: Id,
    contactType: string,
    customGroupId: Id,
    values: Record<string, string | string[]>,
  ) => ({contactId, contactType, customGroupId, values}),
});
