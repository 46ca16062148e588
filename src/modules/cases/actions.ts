import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {CasesState} from './slice';
import type {
  Case,
  CaseActivity,
  CaseFilter,
  CaseParticipant,
  CaseRole,
  CaseStatistic,
  CaseStatus,
  CaseType,
  CaseUpdateParams,
} from './types';

/** Keys under which the `global` slice keeps the status of reads and writes. */
export const requestKeys = {
  fetchOne: (caseId: Id) => `fetchCase-${caseId}`,
  dependencies: 'fetchCaseDependencies',
  save: (caseOrForm: Id) => `saveCase-${caseOrForm}`,
  delete: (caseId: Id) => `deleteCase-${caseId}`,
  changeRole: (caseId: Id) => `changeCaseRole-${caseId}`,
};

/** `isDashboard` tells everybody's cases from the user's own. */
export const {Actions, ActionTypes} = createModuleActions('CASES', {
  // What the worker does

  /** The first page of a list, or the next one. */
  fetchCasesPageRequest: (reset: boolean, isDashboard = false) => ({reset, isDashboard}),
  /** Reads again what a list holds. */
  fetchCasesSnapshotRequest: (isDashboard = false) => ({isDashboard}),
  fetchCasesStatistics: () => ({}),
  fetchOneRequest: (id: Id) => ({id, requestKey: requestKeys.fetchOne(id)}),
  /** Types, roles and statuses. */
  fetchCaseDependencies: () => ({requestKey: requestKeys.dependencies}),
  updateCaseRequest: (params: CaseUpdateParams) => ({
    params,
    requestKey: requestKeys.save(params.caseId ?? params.formId),
  }),
  /** Archives the case. */
  deleteOneRequest: (id: Id) => ({id, requestKey: requestKeys.delete(id)}),
  assignCaseRole: (payload: {
    caseId: Id;
    clientId: Id;
    contactId: Id;
    /** A role's id, with its direction where a role that the case has goes to somebody. */
    roleId: Id;
    /** The relationship by which another has the role until now. */
    replacedRelationId?: Id;
  }) => ({...payload, requestKey: requestKeys.changeRole(payload.caseId)}),
  deleteCaseRole: (relationId: Id, caseId: Id) => ({relationId, caseId, requestKey: requestKeys.changeRole(caseId)}),

  // What the slice remembers

  loadSuccess: (data: Partial<CasesState>) => ({data}),
  fetchCasesPageSuccess: (data: Case[], reset: boolean, isDashboard: boolean) => ({data, reset, isDashboard}),
  fetchCasesPageError: (isDashboard: boolean) => ({isDashboard}),
  fetchCasesSnapshotStarted: (isDashboard: boolean) => ({isDashboard}),
  fetchCasesSnapshotSuccess: (data: Case[], requestedCount: number, isDashboard: boolean) => ({
    data,
    requestedCount,
    isDashboard,
  }),
  fetchCasesSnapshotError: (isDashboard: boolean) => ({isDashboard}),
  fetchCasesStatisticsSuccess: (data: CaseStatistic[]) => ({data}),
  fetchOneSuccess: (data: Case, relatedActivities: CaseActivity[] | null, participants: CaseParticipant[]) => ({
    data,
    relatedActivities,
    participants,
  }),
  fetchCaseTypesSuccess: (data: CaseType[]) => ({data}),
  fetchCaseRolesSuccess: (data: CaseRole[]) => ({data}),
  fetchCasesStatusesSuccess: (data: CaseStatus[]) => ({data}),
  updateCaseSuccess: (caseId: Id) => ({caseId}),
  deleteCaseSuccess: (id: Id) => ({id}),
  applyFilter: (data: CaseFilter, forDashboard = false) => ({data, forDashboard}),
  clearFilter: (forDashboard = false) => ({forDashboard}),
  setSortBy: (sortBy: string) => ({sortBy}),
});
