import type {TopBarButton} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';
import type {ConfiguredRow} from '#/ui-kit/lists/ConfiguredList';

import type {Activity} from './types';

const detailsList: ConfiguredRow[] = [
  {type: 'title', field: 'subject'},
  {type: 'time', field: 'activity_date_time'},
  {type: 'separator', kind: 'long'},
  {type: 'text', field: 'activity_type_id.label', title: 'activities.details.type'},
  {type: 'separator', kind: 'medium'},
  {type: 'status', field: 'status', field2: 'status_id.name', field3: 'case_type_is_active', title: 'Status'},
  {type: 'prioritySeparator', kind: 'medium', field2: 'priority_id.name'},
  {type: 'priority', field: 'priority_id.label', field2: 'priority_id.name', title: 'Priority'},
  {type: 'entitySeparator', kind: 'medium', field: 'source_record_id'},
  {type: 'entity-link', field: 'source_record_id'},
  {type: 'detailsHeader'},
  {type: 'summary', fieldShortDescription: 'short_description', fieldDescription: 'details'},
  {type: 'conditionalSpacer'},
  {type: 'location'},
  {type: 'attached-files'},
  {type: 'participantsHeader'},
  {type: 'participants'},
  {type: 'comments'},
  {type: 'spacer'},
  {type: 'additionalInfo'},
];

const filterList: ConfiguredRow[] = [
  {type: 'search'},
  {type: 'header', title: 'activities.filter.dateHeader'},
  {type: 'date'},
  {type: 'header', title: 'activities.filter.statusesHeader'},
  {type: 'statuses'},
  {type: 'header', title: 'activities.filter.rolesHeader'},
  {type: 'roles'},
  {type: 'header', title: 'activities.filter.typesHeader'},
  {type: 'types'},
];

export const activitiesConfig = {
  apiActivities: {
    fields: [
      'subject',
      'activity_date_time',
      'activity_type_id',
      'status_id.name',
      'status_id',
      'status',
      'priority_id',
      'priority_id.label',
      'priority_id.name',
      'details',
      'duration',
      'source_contact_id',
      'assignee_contact_id',
      'target_contact_id',
      'activity_type_id.label',
      'status_id.label',
      'short_description',
      'location',
      'case_type_is_active',
      'can_edit',
      'can_delete',
    ],
    fieldsForSnapshot: [
      'subject',
      'activity_date_time',
      'activity_type_id',
      'activity_type_id.label',
      'status_id',
      'status',
      'priority_id.label',
    ],
    fieldsForEvent: ['event_id', 'event_title'],
    pageLimit: 20,
    sort: 'activity_date_time',
    sortAsc: false,
    filters: {is_deleted: 0, is_current_revision: 1, is_test: 0},
    extraRequests: {
      attachment: ({id}: {id?: Id}) =>
        id ? {'api.Attachment.get': {entity_table: 'quillery_activity', entity_id: id}} : {},
    },
    extraRequestsForSnapshot: {},
  },
  /** Derives fields that the response for a single activity lacks. */
  activityEntityFromDetail: (activity: Activity): Partial<Activity> => ({status: activity['status_id.label']}),
  filterList,
  detailsList,
  /** Further buttons of the list's top bar. */
  rightButtons: [] as TopBarButton[],
  /** Whether activities have comments. The `comments` module must be among the `featureModules` then. */
  commentsEnabled: false,
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    activities: typeof activitiesConfig;
  }
}
