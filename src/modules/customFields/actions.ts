import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {CustomFieldsState} from './slice';
import type {CustomGroup} from './types';

export const {Actions, ActionTypes} = createModuleActions('CUSTOM_FIELDS', {
  loadSuccess: (data: Partial<CustomFieldsState>) => ({data}),
  /** `contactType` is the server's: `Individual` …, or `Activity` with the id of the activity's type. */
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
  /** Stores the values that a form has saved, keyed by field id. */
  updateCustomFieldsFromForm: (
    contactId: Id,
    contactType: string,
    customGroupId: Id,
    values: Record<string, string | string[]>,
  ) => ({contactId, contactType, customGroupId, values}),
});
