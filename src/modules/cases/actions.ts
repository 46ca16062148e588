import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {CasesState} from './slice';
import type {Case, CaseFilter, CaseRole, CaseStatistic, CaseStatus, CaseType, CaseUpdateParams} from './types';

/** `isDashboard` chooses the list of all cases instead of the user's own. */
export const {Actions, ActionTypes} = createModuleActions('CASES', {
  // For the worker

  /** Fetches the first page of a list (`reset`), or the next one. */
  fetchCasesPageRequest: (reset: boolean, isDashboard = false) => ({reset, isDashboard}),
  /** Re-fetches the loaded rows of a list. */
  fetchCasesSnapshotRequest: (isDashboard = false) => ({isDashboard}),
  fetchCasesStatistics: () => ({requestKey: 'fetchCasesStatistics'}),
  fetchOneRequest: (id: Id) => ({id, requestKey: `fetchCase-${id}`}),
  /** Fetches types, roles and statuses. */
  fetchCaseDependencies: () => ({requestKey: 'fetchCaseDependencies'}),
  updateCaseRequest: (params: CaseUpdateParams) => ({
    params,
    requestKey: `saveCase-${params.caseId ?? params.formId}`,
  }),
  /** Archives the case. */
  deleteOneRequest: (id: Id) => ({id, requestKey: `deleteCase-${id}`}),
  assignCaseRole: (payload: {
    caseId: Id;
    clientId: Id;
    contactId: Id;
    /** The role's id. For a role that the case already has, its direction follows, as in `7_b_a`. */
    roleId: Id;
    /** The relationship that assigns the role to its present holder. */
    replacedRelationId?: Id;
  }) => ({...payload, requestKey: `changeCaseRole-${payload.caseId}`}),
  deleteCaseRole: (relationId: Id, caseId: Id) => ({relationId, caseId, requestKey: `changeCaseRole-${caseId}`}),

  // For the slice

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
  /** Missing fields of the case stay unchanged. */
  fetchOneSuccess: (data: Case) => ({data}),
  fetchCaseTypesSuccess: (data: CaseType[]) => ({data}),
  fetchCaseRolesSuccess: (data: CaseRole[]) => ({data}),
  fetchCasesStatusesSuccess: (data: CaseStatus[]) => ({data}),
  updateCaseSuccess: (caseId: Id | null) => ({caseId}),
  deleteCaseSuccess: (id: Id) => ({id}),
  applyFilter: (data: CaseFilter, forDashboard = false) => ({data, forDashboard}),
  clearFilter: (forDashboard = false) => ({forDashboard}),
  setSortBy: (sortBy: string) => ({sortBy}),
});
