import type {RootState} from '#/core/store/RootState';

import {activityPermissions} from './permissions';
import type {Activity} from './types';

const ALL = {my: '1', all: '1'};
const MY = {my: '1', all: '0'};
const NONE = {my: '0', all: '0'};

const own: Activity = {id: '1', source_contact_id: '7', can_edit_status: '0'};
const ofOther: Activity = {id: '1', source_contact_id: '8', assignee_contact_id: ['9'], target_contact_id: []};

test.each<[string, object, Activity, string]>([
  ["one's own activity", MY, own, 'edit delete status'],
  ["one's own activity without any permission", NONE, own, ''],
  ["somebody else's activity", MY, ofOther, ''],
  ["somebody else's activity with all permissions", ALL, ofOther, 'edit delete'],
  ["somebody else's activity that is assigned to the user", MY, {...ofOther, assignee_contact_id: [7]}, 'status'],
  [
    'an activity whose status may be changed only because the site says so',
    NONE,
    {...own, can_edit_status: 1},
    'status',
  ],
  [
    "an activity if the site doesn't say whether its status may be changed",
    NONE,
    {...own, can_edit_status: undefined},
    '',
  ],
  ['an activity of a disabled case type', ALL, {...own, case_type_is_active: '0'}, 'edit delete'],
  ['an activity of a case', ALL, {...own, source_record_type: 'case', can_edit: '1', can_delete: '0'}, 'edit status'],
  ['the activity that opened a case', ALL, {...own, 'activity_type_id.label': 'Open Case'}, 'edit status'],
])('the permissions for %s', (_, granted, activity, expected) => {
  const permission = {activity: {edit: granted, delete: granted}};
  const state = {global: {permission}, auth: {userId: 7}} as unknown as RootState;
  const {canEdit, canDelete, canChangeStatus} = activityPermissions(activity)(state);
  const allowed = [canEdit && 'edit', canDelete && 'delete', canChangeStatus && 'status'];
  expect(allowed.filter(Boolean).join(' ')).toBe(expected);
});
