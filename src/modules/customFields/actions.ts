import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

export const {Actions, ActionTypes} = createModuleActions('CUSTOM_FIELDS', {
  /** `contactType` is the server's: `Individual` … or, for an activity, `Activity` with the id of its type. */
  getCustomFieldsByEntityId: (contactId: Id, contactType: string, activityType?: Id) => ({
    contactId,
    contactType,
    activityType,
  }),
});
