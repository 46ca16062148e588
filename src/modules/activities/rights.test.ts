import type {RootState} from '#/core/store/RootState';

import {activityRights} from './rights';
import type {Activity} from './types';

const ALL = {my: '1', all: '1'};
const MY = {my: '1', all: '0'};
const NONE = {my: '0', all: '0'};

const own: Activity = {id: '1', source_contact_id: '7', can_edit_status: '0'};
const ofOther: Activity = {id: '1', source_contact_id: '8', assignee_contact_id: ['9'], target_contact_id: []};

test.each<[string, object, Activity, string]>([
  ['own activity', MY, own, 'edit delete status'],
  ['own activity without any right', NONE, own, ''],
  ['activity of others', MY, ofOther, ''],
  ['activity of others with all rights', ALL, ofOther, 'edit delete'],
  ['activity of others that is the user’s to do', MY, {...ofOther, assignee_contact_id: [7]}, 'status'],
  ['status that only the site allows', NONE, {...own, can_edit_status: 1}, 'status'],
  ['status of which the site says nothing', NONE, {...own, can_edit_status: undefined}, ''],
  ['closed kind of case', ALL, {...own, case_type_is_active: '0'}, 'edit delete'],
  ['activity of a case', ALL, {...own, source_record_type: 'case', can_edit: '1', can_delete: '0'}, 'edit status'],
  ['opening of a case', ALL, {...own, 'activity_type_id.label': 'Open Case'}, 'edit status'],
])('%s', (_, rights, activity, expected) => {
  const permission = {activity: {edit: rights, delete: rights}};
  const state = {global: {permission}, auth: {userId: 7}} as unknown as RootState;
  const {canEdit, canDelete, canChangeStatus} = activityRights(activity)(state);
  const deeds = [canEdit && 'edit', canDelete && 'delete', canChangeStatus && 'status'];
  expect(deeds.filter(Boolean).join(' ')).toBe(expected);
});
