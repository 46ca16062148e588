import type {OptionValue} from '#/core/api/choicesOf';
import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {ActivitiesState} from './slice';
import type {
  Activity,
  ActivityCustomFields,
  ActivityDuration,
  ActivityFilter,
  ActivitySaveParams,
  RelatedEvent,
} from './types';

export const {Actions, ActionTypes} = createModuleActions('ACTIVITIES', {
  // For the worker

  /** Fetches the first page of the user's activities (`reset`), or the next one. */
  fetchActivitiesPageRequest: (reset: boolean) => ({reset}),
  /** Re-fetches the loaded rows of the list. */
  fetchActivitiesSnapshotRequest: () => ({}),
  /** Fetches the newest activities of a contact. */
  fetchActivitiesForContact: (id: Id) => ({id}),
  fetchOneRequest: (id: Id) => ({id, requestKey: `updateActivities-${id}`}),
  /** Fetches types, statuses and priorities. */
  fetchActivityDependencies: () => ({requestKey: 'activityDependencies'}),
  /** Fetches durations to choose from. No screen dispatches it, so the form accepts any number; editions may. */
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

  // For the slice

  loadSuccess: (data: Partial<ActivitiesState>) => ({data}),
  fetchActivityTypesSuccess: (allTypes: OptionValue[], typesForCreation?: OptionValue[]) => ({
    allTypes,
    typesForCreation,
  }),
  fetchActivityStatusesSuccess: (data: OptionValue[]) => ({data}),
  fetchActivityPrioritiesSuccess: (data: OptionValue[]) => ({data}),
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
