import {AppConfig} from '#/core/config/AppConfig';
import {createFormMemory} from '#/core/store/createOnce';
import {call, put, select, spawn} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {fetchAndStore} from '#/core/store/fetchAndStore';
import {createModuleSaga, guarded, on, onWrite, untilReset} from '#/core/store/moduleSaga';
import {onReturn} from '#/core/store/onReturn';
import {createPagedList, type PageRequest} from '#/core/store/pagedList';
import {hasExtension} from '#/core/store/permissions';
import {readParts, readRecord, RecordIncomplete} from '#/core/store/readRecord';
import {settleAll} from '#/core/store/settleAll';
import {DateUtils} from '#/core/utils/DateUtils';
import {given, type Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {Actions as CalendarActions} from '#/modules/calendar/actions';
import {SharedSagas as CommentsSagas} from '#/modules/comments';
import {SharedSagas as ContactsSagas} from '#/modules/contacts';
import {Selectors as GlobalSelectors} from '#/modules/global/slice';

import {Actions} from './actions';
import {ActivitiesApi} from './api';
import {listFilter} from './listFilter';
import {participantIds} from './participants';
import {activitiesList, Selectors} from './slice';
import type {Activity, ActivitySaveParams, RelatedEvent} from './types';

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new ActivitiesApi(dependencies.restApi);
  const createOnce = createFormMemory();

  // Option lists

  function* fetchTypes() {
    const hasAllowedTypes = yield* select(hasExtension('3.0'));
    // Some sites refuse this request. Forms and filters only need the full list.
    const readAllowed = () => api.getAllowedActivityTypes().catch(() => undefined);
    const read = () => Promise.all([api.getActivityTypes(), hasAllowedTypes ? readAllowed() : undefined]);
    const [types, allowed] = yield* call(read);
    yield* put(Actions.fetchActivityTypesSuccess(types, allowed));
  }
  const fetchStatuses = fetchAndStore(() => api.getActivityStatuses(), Actions.fetchActivityStatusesSuccess);
  const fetchPriorities = fetchAndStore(() => api.getActivityPriorities(), Actions.fetchActivityPrioritiesSuccess);

  /** Re-fetches the option lists that lack an option used by one of the activities. */
  function* checkOptions(activities: Activity[]) {
    const state = yield* select();
    const typeValues = new Set(Selectors.activityTypes(state).all?.map(({value}) => value));
    const names = (field: keyof Activity, isKnown: (value: string) => boolean) =>
      activities.some(({[field]: value}) => value && !isKnown(String(value)));
    yield* settleAll([
      ...(names('activity_type_id', (value) => typeValues.has(value)) ? [fetchTypes] : []),
      ...(names('status_id', (value) => value in Selectors.activityStatuses(state)) ? [fetchStatuses] : []),
      ...(names('priority_id', (value) => value in Selectors.activityPriorities(state)) ? [fetchPriorities] : []),
    ]);
  }

  /** Runs in the background: activities can be shown without the options, as their rows include the labels. */
  function* lookUpOptions(activities: Activity[]) {
    yield* spawn(untilReset, () => guarded('FETCH ACTIVITY OPTIONS ERROR', () => checkOptions(activities)));
  }

  // Lists

  const list = createPagedList({
    name: 'ACTIVITIES',
    list: activitiesList,
    *fetchRows({offset, limit}, _request: PageRequest, isRefetch) {
      const state = yield* select();
      const filter = listFilter(
        state.activities,
        AuthSelectors.userId(state),
        GlobalSelectors.serverTimeZoneUTCOffset(state),
      );
      if (isRefetch) return yield* call(() => api.getActivitiesSnapshot(limit, filter));
      const activities = yield* call(() => api.getActivities({offset, limit}, filter));
      yield* lookUpOptions(activities);
      return activities;
    },
    pageFetched: (rows, {reset}) => Actions.fetchActivitiesPageSuccess(rows, Boolean(reset)),
    pageFailed: Actions.fetchActivitiesPageError,
    refetching: {
      started: Actions.fetchActivitiesSnapshotStarted,
      fetched: Actions.fetchActivitiesSnapshotSuccess,
      failed: Actions.fetchActivitiesSnapshotError,
    },
  });

  function* fetchForContact({id}: {id: Id}) {
    yield* put(Actions.fetchActivitiesForContactStarted(id));
    const range = {offset: 0, limit: activitiesList.limit()};
    const steps = function* () {
      const activities = yield* call(() => api.getActivities(range, {contact_id: id}));
      yield* put(Actions.fetchActivitiesForContactSuccess(activities));
    };
    yield* guarded('FETCH ACTIVITIES ERROR', steps, Actions.fetchActivitiesForContactError);
  }

  // One activity

  function* fetchOne({id}: {id: Id}) {
    const activity = yield* readRecord({
      read: () => api.getActivity(id),
      isGone: (error) => api.isActivityGone(error, id),
      gone: () => Actions.deleteActivitySuccess(id),
    });
    // Activities are stored by id, so the form would wait for this one for ever.
    if (!activity.id) throw new Error('The site sent no activity');
    yield* lookUpOptions([activity]);
    const {source_record_id: sourceId, source_record_type: sourceType} = activity;
    let event: RelatedEvent | null = null;
    const isComplete = yield* readParts([
      // It may be deleted, or hidden from the user like some of the contacts.
      function* () {
        if (sourceId && sourceType === 'event') event = yield* call(() => api.getEvent(sourceId));
      },
      () => ContactsSagas.downloadContacts(participantIds(activity)),
      function* () {
        if (AppConfig.activities.commentsEnabled) yield* CommentsSagas.fetchComments('activity', id);
      },
    ]);
    yield* put(Actions.fetchOneSuccess(activity, event));
    if (!isComplete) throw new RecordIncomplete('API_ERROR');
  }

  // Writes

  /** Re-fetches what a write affects: page, list and calendar. The save doesn't wait for this. */
  function* refetch(id?: Id) {
    if (id) yield* put(Actions.fetchOneRequest(id));
    yield* put(CalendarActions.fetchSnapshot());
    yield* put(Actions.fetchActivitiesSnapshotRequest());
  }

  /** Stores the saved texts at once: a form opened before the re-fetch would start with the old ones. */
  function* storeSent(id: Id, {subject, details, duration}: ActivitySaveParams) {
    const stored = (yield* select()).activities.activitiesById[id];
    if (!stored) return;
    const sent = {...stored, ...given({subject, details, short_description: details, duration})};
    yield* put(Actions.fetchOneSuccess(sent, stored.relatedEvent));
  }

  function* writeActivity({formId, date, ...params}: ActivitySaveParams) {
    const offset = yield* select(GlobalSelectors.serverTimeZoneUTCOffset);
    const write = (id?: Id) =>
      api.updateActivity({
        case_id: params.caseId,
        activity_id: id ?? '',
        source_contact_id: params.contactId,
        assignee_contact_id: params.assigneeContacts,
        target_contact_id: params.targetContacts,
        status_id: params.statusId,
        activity_type_id: params.typeId,
        priority_id: params.priorityId,
        subject: params.subject,
        details: params.details,
        duration: params.duration,
        activity_date_time: date ? DateUtils.formatDateToServer(date, offset) : undefined,
      });
    const find = (since: number) => api.findNewActivities(params.subject, params.contactId, since);
    const knownIds = Object.keys(yield* select(({activities}) => activities.activitiesById));
    return yield* createOnce({formId, id: params.activityId || undefined, write, find, knownIds});
  }

  return createModuleSaga({
    storageKey: 'activities-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(Actions.fetchActivitiesPageRequest, list.fetchPage),
      on(Actions.fetchActivitiesSnapshotRequest, list.refetchRows),
      on(Actions.fetchActivitiesForContact, fetchForContact),
      on(Actions.fetchOneRequest, fetchOne),
      on(Actions.fetchActivityDependencies, () => settleAll([fetchTypes, fetchStatuses, fetchPriorities])),
      on(Actions.checkFetchActivityDuration, function* () {
        if (Object.keys(yield* select(Selectors.activityDuration)).length) return;
        yield* put(Actions.fetchActivityDurationSuccess(yield* call(() => api.getActivityDurationList())));
      }),
      // On a slow site, an older edit could undo a later change of status, so writes to one activity run in turn.
      onWrite(
        Actions.updateActivityRequest,
        function* ({params}) {
          yield* writeActivity(params);
          if (params.activityId) yield* storeSent(params.activityId, params);
          yield* refetch(params.activityId);
        },
        ({params, requestKey}) => params.activityId || requestKey,
      ),
      onWrite(
        Actions.updateActivityCustomFieldsRequest,
        function* ({params}) {
          yield* call(() => api.updateActivity(params));
          yield* refetch();
        },
        ({params}) => params.activity_id,
      ),
      onWrite(
        Actions.updateActivityStatus,
        function* ({activityId, statusId}) {
          yield* call(() => api.updateActivity({id: activityId, status_id: statusId}));
          yield* refetch(activityId);
        },
        ({activityId}) => activityId,
      ),
      onWrite(
        Actions.deleteActivityRequest,
        function* ({id}) {
          yield* call(() => api.deleteActivity(id));
          yield* put(Actions.deleteActivitySuccess(id));
          yield* refetch();
        },
        ({id}) => id,
      ),
      onReturn(function* () {
        yield* put(Actions.fetchActivitiesSnapshotRequest());
      }),
    ],
  })(dependencies);
};
