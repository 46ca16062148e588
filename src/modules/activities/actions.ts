import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {ActivitiesState} from './slice';
import type {
  Activity,
  ActivityCustomFields,
  ActivityDuration,
  ActivityFilter,
  ActivityOption,
  ActivitySaveParams,
  RelatedEvent,
} from './types';

export const {Actions, ActionTypes} = createModuleActions('ACTIVITIES', {
  // What the worker does

  /** The first page of the user's activities, or the next one. */
  fetchActivitiesPageRequest: (reset: boolean) => ({reset}),
  /** Reads again what the list holds. */
  fetchActivitiesSnapshotRequest: () => ({}),
  /** The newest activities of a contact. */
  fetchActivitiesForContact: (id: Id) => ({id}),
  fetchOneRequest: (id: Id) => ({id, requestKey: `updateActivities-${id}`}),
  /** Types, statuses and priorities. */
  fetchActivityDependencies: () => ({requestKey: 'activityDependencies'}),
  /** Durations to choose from. No screen asks for them, so the form takes any number; an edition may ask. */
  checkFetchActivityDuration: () => ({}),
  updateActivityRequest: (params: ActivitySaveParams) => ({
    params,
    requestKey: `saveActivity-${params.activityId || params.formId}`,
  }),
  updateActivityCustomFieldsRequest: (params: ActivityCustomFields) => ({
    params,
    requestKey: `saveActivityCustomFields-${params.activity_id}`,
  }),
  /** `statusId` is the status' name. */
  updateActivityStatus: (activityId: Id, statusId: string) => ({
    activityId,
    statusId,
    requestKey: `updateActivityStatus-${activityId}`,
  }),
  deleteActivityRequest: (id: Id) => ({id, requestKey: `deleteActivities-${id}`}),

  // What the slice remembers

  loadSuccess: (data: Partial<ActivitiesState>) => ({data}),
  fetchActivityTypesSuccess: (allTypes: ActivityOption[], typesForCreation?: ActivityOption[]) => ({
    allTypes,
    typesForCreation,
  }),
  fetchActivityStatusesSuccess: (data: ActivityOption[]) => ({data}),
  fetchActivityPrioritiesSuccess: (data: ActivityOption[]) => ({data}),
  fetchActivityDurationSuccess: (data: ActivityDuration) => ({data}),
  fetchActivitiesPageSuccess: (data: Activity[], reset: boolean) => ({data, reset}),
  fetchActivitiesPageError: () => ({}),
  fetchActivitiesSnapshotStarted: () => ({}),
  fetchActivitiesSnapshotSuccess: (data: Activity[], requestedCount: number) => ({data, requestedCount}),
  fetchActivitiesSnapshotError: () => ({}),
  fetchActivitiesForContactStarted: (id: Id) => ({id}),
  fetchActivitiesForContactSuccess: (data: Activity[]) => ({data}),
  fetchActivitiesForContactError: () => ({}),
  fetchOneSuccess: (data: Activity, relatedEvent: RelatedEvent | null | undefined) => ({data, relatedEvent}),
  deleteActivitySuccess: (id: Id) => ({id}),
  applyFilter: (data: ActivityFilter) => ({data}),
  clearFilter: () => ({}),
});
