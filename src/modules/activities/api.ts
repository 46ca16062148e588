import {choicesOf, type OptionValue} from '#/core/api/choicesOf';
import {deleteOnce, findNewRecords, isGone} from '#/core/api/lostResponses';
import {ALL_CHOICES, type RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import type {PageRange} from '#/core/store/pagedList';
import {QuilleryUtils, type ServerFilters} from '#/core/utils/QuilleryUtils';
import type {AnyRecord, Id} from '#/core/utils/values';

import type {Activity, ActivityDuration, RelatedEvent} from './types';

/** The activities module's requests. */
export class ActivitiesApi {
  constructor(private api: RestApi) {}

  getActivities({offset, limit}: PageRange, filters: ServerFilters) {
    return this.getRows(AppConfig.activities.apiActivities.fields, {offset, limit}, filters);
  }

  /** The same with fewer fields, for refreshing rows. */
  getActivitiesSnapshot(limit: number, filters: ServerFilters) {
    const {fieldsForSnapshot, extraRequestsForSnapshot} = AppConfig.activities.apiActivities;
    return this.getRows(fieldsForSnapshot, {offset: 0, limit}, filters, extraRequestsForSnapshot);
  }

  private getRows(fields: string[], range: PageRange, filters: ServerFilters, extraRequests = {}) {
    const {filters: always, sort, sortAsc} = AppConfig.activities.apiActivities;
    return this.api.getList<Activity>('Activity', {
      fields,
      filters: {...always, ...filters},
      sortBy: sort,
      sortAsc,
      extraRequests,
      ...range,
    });
  }

  /** An activity with its attachments. */
  getActivity(id: Id) {
    const {fields, extraRequests} = AppConfig.activities.apiActivities;
    return this.api.get<Activity>('Activity', id, {
      fields,
      extraRequests: QuilleryUtils.extractRequest(extraRequests, {id}),
    });
  }

  /** Whether a request for the activity has failed because it was deleted. */
  isActivityGone(error: unknown, id: Id) {
    return isGone(error, this.api, 'Activity', id);
  }

  /** Returns the event that a participant record belongs to. */
  getEvent(participantId: Id) {
    const {fieldsForEvent} = AppConfig.activities.apiActivities;
    return this.api.get<RelatedEvent>('Participant', participantId, {fields: fieldsForEvent});
  }

  // Options for forms and filters

  getActivityTypes() {
    return this.api.getList<OptionValue>('OptionValue', {
      ...choicesOf('activity_type', {is_visible_in_ui: '1'}),
      sortBy: 'label',
    });
  }

  /** Returns the types that the logged-in user may create. The server requires a contact id, but ignores it. */
  getAllowedActivityTypes() {
    return this.api.getList<OptionValue>('FernhopAllowedActivityTypes', {
      filters: {contact_id: '2'},
      sortBy: 'label',
      emptyListErrors: ALL_CHOICES.emptyListErrors,
    });
  }

  getActivityStatuses() {
    return this.getOptions('activity_status');
  }

  getActivityPriorities() {
    return this.getOptions('priority');
  }

  private getOptions(group: string) {
    return this.api.getList<OptionValue>('OptionValue', choicesOf(group));
  }

  async getActivityDurationList() {
    const durations: unknown = await this.api.getList('SpDuration', {
      sequential: false,
      emptyListErrors: ALL_CHOICES.emptyListErrors,
    });
    return durations as ActivityDuration;
  }

  // Writes

  /** Creates an activity if `fields` has no id. */
  updateActivity(fields: AnyRecord) {
    return this.api.post('Activity', {fields});
  }

  deleteActivity(id: Id) {
    return deleteOnce(this.api, 'Activity', id);
  }

  /** Returns the ids of activities with that title and creator that were created after `since`. */
  findNewActivities(subject: string | undefined, creatorId: Id | undefined, since: number) {
    return findNewRecords(this.api, 'Activity', {subject, source_contact_id: creatorId}, since);
  }
}
