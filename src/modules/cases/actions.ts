import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {CasesState} from './slice';
import type {Case, CaseFilter, CaseRole, CaseStatistic, CaseStatus, CaseType, CaseUpdateParams} from './types';

/** `isDashboard` tells everybody's cases from the user's own. */
export const {Actions, ActionTypes} = createModuleActions('CASES', {
  // What the worker does

  /** The first page of a list, or the next one. */
  fetchCasesPageRequest: (reset: boolean, isDashboard = false) => ({reset, isDashboard}),
  /** Reads again what a list holds. */
  fetchCasesSnapshotRequest: (isDashboard = false) => ({isDashboard}),
  fetchCasesStatistics: () => ({requestKey: 'fetchCasesStatistics'}),
  fetchOneRequest: (id: Id) => ({id, requestKey: `fetchCase-${id}`}),
  /** Types, roles and statuses. */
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
    /** A role's id, with its direction where a role that the case has goes to somebody. */
    roleId: Id;
    /** The relationship by which another has the role until now. */
    replacedRelationId?: Id;
  }) => ({...payload, requestKey: `changeCaseRole-${payload.caseId}`}),
  deleteCaseRole: (relationId: Id, caseId: Id) => ({relationId, caseId, requestKey: `changeCaseRole-${caseId}`}),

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
  /** What the site hasn't told of the case is left out. */
  fetchOneSuccess: (data: Case) => ({data}),
  fetchCaseTypesSuccess: (data: CaseType[]) => ({data}),
  fetchCaseRolesSuccess: (data: CaseRole[]) => ({data}),
  fetchCasesStatusesSuccess: (data: CaseStatus[]) => ({data}),
  updateCaseSuccess: (caseId: Id) => ({caseId}),
  deleteCaseSuccess: (id: Id) => ({id}),
  applyFilter: (data: CaseFilter, forDashboard = false) => ({data, forDashboard}),
  clearFilter: (forDashboard = false) => ({forDashboard}),
  setSortBy: (sortBy: string) => ({sortBy}),
});
