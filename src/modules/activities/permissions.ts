import {hasPermission, hasPermissionFor} from '#/core/store/permissions';
import type {RootState} from '#/core/store/RootState';
import {isSet, sameId} from '#/core/utils/values';

import {participantIds} from './participants';
import type {Activity} from './types';

/** Type of the activity that the site itself creates, once for each case. */
export const OPEN_CASE = {id: '18', label: 'Open Case'};

/** Returns the user's permissions for an activity. */
export const activityPermissions =
  (activity: Activity) =>
  (state: RootState): {canEdit: boolean; canDelete: boolean; canChangeStatus: boolean} => {
    const {source_contact_id: creatorId, source_record_type, can_edit, can_delete, can_edit_status} = activity;
    // For activities of a case, the site's flags count.
    const isInCase = source_record_type === 'case';
    const isInvolved = participantIds(activity).some((id) => sameId(id, state.auth.userId));
    const mayEditStatus = hasPermission('activity.edit.my')(state) || Boolean(parseInt(String(can_edit_status), 10));
    return {
      canEdit: isInCase ? isSet(can_edit) : hasPermissionFor('activity.edit', creatorId)(state),
      canDelete:
        activity['activity_type_id.label'] !== OPEN_CASE.label &&
        (isInCase ? isSet(can_delete) : hasPermissionFor('activity.delete', creatorId)(state)),
      canChangeStatus: mayEditStatus && isInvolved && String(activity.case_type_is_active) !== '0',
    };
  };
