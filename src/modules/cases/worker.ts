import {AppConfig} from '#/core/config/AppConfig';
import {createFormMemory} from '#/core/store/createOnce';
import {call, put, select} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {fetchAndStore} from '#/core/store/fetchAndStore';
import {createModuleSaga, on, onWrite} from '#/core/store/moduleSaga';
import {onReturn} from '#/core/store/onReturn';
import {createPagedList} from '#/core/store/pagedList';
import {hasExtension} from '#/core/store/permissions';
import {readParts, readRecord, RecordIncomplete} from '#/core/store/readRecord';
import type {RootState} from '#/core/store/RootState';
import {settleAll} from '#/core/store/settleAll';
import {DateUtils} from '#/core/utils/DateUtils';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {given, sameId, type Id} from '#/core/utils/values';
import {Actions as ActivitiesActions} from '#/modules/activities/actions';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {Actions as CalendarActions} from '#/modules/calendar/actions';
import {SharedSagas as CommentsSagas} from '#/modules/comments';
import {Selectors as GlobalSelectors} from '#/modules/global/slice';

import {Actions} from './actions';
import {CasesApi} from './api';
import {caseListKey, casesList, Selectors} from './slice';
import type {Case, CaseUpdateParams} from './types';

type ListRequest = {reset?: boolean; isDashboard?: boolean};

/** The offset for the starts of cases. Some sites only store their day, which no time zone may change. */
const startOffset = (state: RootState) =>
  Object.values(state.cases.casesById).some(({start_date = ''}) => DateUtils.isCalendarDay(start_date))
    ? DateUtils.getDeviceTimezoneOffset()
    : GlobalSelectors.serverTimeZoneUTCOffset(state);

/** Returns a list's filter as conditions for the site. */
const conditionsOf = (state: RootState, isDashboard?: boolean) => {
  const filter = Selectors.isFiltered(isDashboard)(state) ? Selectors.filter(isDashboard)(state) : {};
  return QuilleryUtils.constructFilterForCases(filter, startOffset(state));
};

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new CasesApi(dependencies.restApi);
  const createOnce = createFormMemory();

  // Lists

  const list = createPagedList({
    name: 'CASES',
    list: casesList,
    keyOf: ({isDashboard}: ListRequest) => caseListKey(isDashboard),
    *fetchRows(range, {isDashboard}) {
      const state = yield* select();
      const whose = isDashboard ? {'IS NOT NULL': 1} : AuthSelectors.userId(state);
      // `activity_type` is only a condition of the statistics.
      const {activity_type: _counted, ...conditions} = conditionsOf(state, isDashboard);
      return yield* call(() => api.getAllCases(range, {contact_id: whose, ...conditions}, state.cases.sortBy));
    },
    pageFetched: (rows, {reset = false, isDashboard = false}) =>
      Actions.fetchCasesPageSuccess(rows, reset, isDashboard),
    pageFailed: ({isDashboard = false}) => Actions.fetchCasesPageError(isDashboard),
    refetching: {
      started: ({isDashboard = false}) => Actions.fetchCasesSnapshotStarted(isDashboard),
      fetched: (rows, count, {isDashboard = false}) => Actions.fetchCasesSnapshotSuccess(rows, count, isDashboard),
      failed: ({isDashboard = false}) => Actions.fetchCasesSnapshotError(isDashboard),
    },
  });

  function* fetchStatistics() {
    const state = yield* select();
    const conditions = conditionsOf(state, true);
    yield* put(Actions.fetchCasesStatisticsSuccess(yield* call(() => api.getCaseStatistics(conditions))));
  }

  /** Also re-fetches calendar and activities: a new case comes with planned activities, which archiving removes. */
  function* refreshLists() {
    yield* put(Actions.fetchCasesSnapshotRequest());
    yield* put(CalendarActions.fetchSnapshot());
    yield* put(ActivitiesActions.fetchActivitiesSnapshotRequest());
  }

  // One case

  /** Fetches a case with its activities, participants and comments. */
  function* fetchOne({id}: {id: Id}) {
    const found = yield* readRecord({
      read: () => api.getCase(id),
      isGone: (error) => api.isCaseGone(error, id),
      gone: () => Actions.deleteCaseSuccess(id),
    });
    const hasRoles = yield* select(hasExtension(AppConfig.cases.extVersion));
    const parts: Pick<Case, 'relatedActivities' | 'participants'> = {};
    const isComplete = yield* readParts([
      function* () {
        const ids = found.activities ?? [];
        parts.relatedActivities = ids.length ? yield* call(() => api.getActivities(ids)) : null;
      },
      function* () {
        parts.participants = hasRoles ? yield* call(() => api.getCaseParticipants(id, found.contact_id?.[1])) : [];
      },
      function* () {
        if (AppConfig.cases.commentsEnabled) yield* CommentsSagas.fetchComments('case', id);
      },
    ]);
    yield* put(Actions.fetchOneSuccess({...found, ...parts}));
    if (!isComplete) throw new RecordIncomplete('API_ERROR');
  }

  /** Creates or changes a case. With a new client the site creates another case, which must not happen twice either. */
  function* writeCase({formId, caseId, date, ...params}: CaseUpdateParams) {
    const state = yield* select();
    const {casesById} = state.cases;
    const {contactId, reasignContactId: newClientId} = params;
    const subject = params.subject ?? casesById[caseId ?? '']?.subject;
    return yield* createOnce({
      formId,
      id: newClientId ? undefined : caseId,
      knownIds: Object.keys(casesById),
      find: (since) => api.findNewCases(subject, newClientId ?? contactId, since),
      write: async (id) => {
        const client =
          id && newClientId ? {contact_id: newClientId} : {contact_id: contactId, reassign_contact_id: newClientId};
        const savedId = await api.updateCase({
          ...client,
          case_id: id ?? caseId,
          case_type_id: params.typeId,
          status_id: params.statusId,
          subject: params.subject,
          details: params.details,
          duration: params.duration,
          start_date: date ? DateUtils.formatDateToServer(date, startOffset(state)) : undefined,
        });
        return {id: savedId};
      },
    });
  }

  /** Adds the new holder before removing the old one, so that the role is never empty. */
  function* assignRole({
    caseId,
    clientId,
    contactId,
    roleId,
    replacedRelationId,
  }: ReturnType<typeof Actions.assignCaseRole>) {
    const [contactA, contactB] = String(roleId).includes('b_a') ? [contactId, clientId] : [clientId, contactId];
    const typeId = String(roleId).replace(/\D/g, '');
    try {
      yield* call(() => api.assignRole(contactA, contactB, typeId, caseId));
    } catch (error) {
      // The role may be assigned all the same: by an earlier try, or by this one if its response was lost.
      const isDone = () => api.hasRole(contactA, contactB, typeId, caseId).catch(() => false);
      if (!(yield* call(isDone))) throw error;
    }
    if (replacedRelationId) yield* call(() => api.deleteRole(replacedRelationId));
  }

  /** Re-fetches the case after a change of its roles, even if that has failed. */
  const changingRole = <Request extends {caseId: Id}>(change: (request: Request) => Generator<any, void, any>) =>
    function* (request: Request) {
      try {
        yield* change(request);
      } catch (error) {
        yield* put(Actions.fetchOneRequest(request.caseId));
        throw error;
      }
      yield* put(Actions.fetchOneRequest(request.caseId));
    };

  // Options for forms and filters

  const choices = [
    fetchAndStore(() => api.getCaseTypes(), Actions.fetchCaseTypesSuccess),
    fetchAndStore(() => api.getCaseRoles(), Actions.fetchCaseRolesSuccess),
    fetchAndStore(() => api.getCasesStatuses(), Actions.fetchCasesStatusesSuccess),
  ];

  return createModuleSaga({
    storageKey: 'cases-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(Actions.fetchCasesPageRequest, list.fetchPage),
      on(Actions.fetchCasesSnapshotRequest, list.refetchRows),
      on(Actions.fetchCasesStatistics, fetchStatistics),
      on(Actions.fetchOneRequest, fetchOne),
      // Fetched separately, since a case can be created even without the roles.
      on(Actions.fetchCaseDependencies, () => settleAll(choices)),
      onWrite(
        Actions.updateCaseRequest,
        function* ({params}) {
          const id = yield* writeCase(params);
          yield* put(Actions.updateCaseSuccess(id ?? null));
          // Stores the saved texts at once: a form opened before the re-fetch would start with the old ones.
          const {caseId, subject, details, duration} = params;
          const sent = given({subject, details, short_description: details, duration});
          if (id && sameId(id, caseId)) yield* put(Actions.fetchOneSuccess({...sent, id}));
          if (caseId && id) yield* put(Actions.fetchOneRequest(id));
          yield* refreshLists();
        },
        ({params, requestKey}) => params.caseId ?? requestKey,
      ),
      onWrite(
        Actions.deleteOneRequest,
        function* ({id}) {
          yield* call(() => api.deleteCase(id));
          yield* put(Actions.deleteCaseSuccess(id));
          yield* refreshLists();
        },
        ({id}) => id,
      ),
      onWrite(Actions.assignCaseRole, changingRole(assignRole), ({caseId}) => caseId),
      onWrite(
        Actions.deleteCaseRole,
        changingRole(function* ({relationId}) {
          yield* call(() => api.deleteRole(relationId));
        }),
        ({caseId}) => caseId,
      ),
      onReturn(function* () {
        yield* put(Actions.fetchCasesSnapshotRequest());
      }),
    ],
  })(dependencies);
};
