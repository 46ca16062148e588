import {useMay, useMayFor} from '#/core/store/rights';
import {useAppSelector} from '#/core/store/useAppSelector';
import {isSet, sameId} from '#/core/utils/values';

import {participantIds} from '../participants';
import type {Activity} from '../types';

/** The site writes it down itself when a case is opened. */
const OPEN_CASE = 'Open Case';

/** What the user may do with an activity. */
export const useActivityRights = (activity: Activity = {id: ''}) => {
  const {source_contact_id, source_record_type, can_edit, can_delete, can_edit_status, case_type_is_active} = activity;
  const userId = useAppSelector(({auth}) => auth.userId);
  const mayEdit = useMayFor('activity.edit', source_contact_id);
  const mayDelete = useMayFor('activity.delete', source_contact_id);
  const mayEditOwn = useMay('activity.edit.my');

  // In a case its managers decide.
  const isInCase = source_record_type === 'case';
  const isInvolved = participantIds(activity).some((id) => sameId(id, userId));
  return {
    canEdit: isInCase ? isSet(can_edit) : mayEdit,
    canDelete: (isInCase ? isSet(can_delete) : mayDelete) && activity['activity_type_id.label'] !== OPEN_CASE,
    canChangeStatus:
      (mayEditOwn || Boolean(parseInt(String(can_edit_status), 10))) &&
      isInvolved &&
      String(case_type_is_active) !== '0',
  };
};
