import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {ActivitiesState} from './slice';
import type {
  Activity,
  ActivityCustomFields,
  ActivityDestination,
  ActivityDuration,
  ActivityFilter,
  ActivityOption,
  ActivitySaveParams,
  RelatedEvent,
} from './types';

/** Keys under which the `global` slice keeps the status of reads and writes. */
export const requestKeys = {
  dependencies: 'activityDependencies',
  fetchOne: (activityId: Id) => `updateActivities-${activityId}`,
  delete: (activityId: Id) => `deleteActivities-${activityId}`,
  save: (activityOrForm: Id) => `saveActivity-${activityOrForm}`,
  saveCustomFields: (activityId: Id) => `saveActivityCustomFields-${activityId}`,
};

export const {Actions, ActionTypes} = createModuleActions('ACTIVITIES', {
  // What the worker does

  /** The first page of the user's activities, or the next one. */
  fetchActivitiesPageRequest: (reset: boolean) => ({reset}),
  /** Reads again what the list holds. */
  fetchActivitiesSnapshotRequest: () => ({}),
  /** The newest activities of a contact. */
  fetchActivitiesForContact: (id: Id) => ({id}),
  fetchOneRequest: (id: Id, destination: ActivityDestination = 'default') => ({
    id,
    destination,
    requestKey: requestKeys.fetchOne(id),
  }),
  /** Types, statuses and priorities. */
  fetchActivityDependencies: () => ({requestKey: requestKeys.dependencies}),
  checkFetchActivityDuration: () => ({}),
  /** `contactIdToUpdate` is the contact whose calendar changes too. */
  updateActivityRequest: (
    params: ActivitySaveParams,
    destination: ActivityDestination = 'default',
    contactIdToUpdate?: Id | null,
  ) => ({
    params,
    destination,
    contactIdToUpdate,
    requestKey: requestKeys.save(params.activityId || params.formId || ''),
  }),
  updateActivityCustomFieldsRequest: (params: ActivityCustomFields) => ({
    params,
    requestKey: requestKeys.saveCustomFields(params.activity_id),
  }),
  /** `statusId` is the status' name. */
  updateActivityStatus: (activityId: Id, statusId: string) => ({activityId, statusId}),
  deleteActivityRequest: (id: Id) => ({id, requestKey: requestKeys.delete(id)}),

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
  fetchOneActivityForContactSuccess: (data: Activity) => ({data}),
  fetchOneSuccess: (data: Activity, relatedEvent: RelatedEvent | null) => ({data, relatedEvent}),
  deleteActivitySuccess: (id: Id) => ({id}),
  applyFilter: (data: ActivityFilter) => ({data}),
  clearFilter: () => ({}),
});
