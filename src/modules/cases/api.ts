import {deleteOnce, findNewRecords, getNewest, isGone} from '#/core/api/lostResponses';
import {ALL_CHOICES, type RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import type {PageRange} from '#/core/store/pagedList';
import {parseSortFromString} from '#/core/utils/ApiUtils';
import {QuilleryUtils, type ServerFilters} from '#/core/utils/QuilleryUtils';
import type {AnyRecord, Id} from '#/core/utils/values';
import {DUPLICATE} from '#/modules/relationships/DuplicateRelationships';

import type {Case, CaseActivity, CaseParticipant, CaseRole, CaseStatistic, CaseStatus, CaseType} from './types';

/** Archived cases aren't removed, only marked as deleted. */
const ALIVE = {is_deleted: '0'};

/** The cases module's requests. */
export class CasesApi {
  constructor(private api: RestApi) {}

  getAllCases(range: PageRange, filters: ServerFilters, sort: string) {
    const {fields, filters: always} = AppConfig.cases.apiAllCases;
    return this.api.getList<Case>('Case', {
      fields,
      filters: {...always, ...filters},
      ...parseSortFromString(sort),
      ...range,
    });
  }

  /** Returns the number of cases with each status. */
  getCaseStatistics(filters: ServerFilters) {
    return this.api.getList<CaseStatistic>('FernhopCase', {filters});
  }

  // One case

  getCase(id: Id) {
    const {fieldsDetail: fields, extraRequests} = AppConfig.cases.apiAllCases;
    return this.api.get<Case>('Case', id, {
      fields,
      extraRequests: QuilleryUtils.extractRequest(extraRequests, {caseId: id}),
    });
  }

  /** Whether a request for the case has failed because it was archived. */
  isCaseGone(error: unknown, id: Id) {
    return isGone(error, this.api, 'Case', id, ALIVE);
  }

  getCaseParticipants(caseId: Id, clientId?: Id) {
    return this.api.getList<CaseParticipant>('FernhopCaseRole', {filters: {case_id: caseId, contact_id: clientId}});
  }

  /** Newest first, as many as the site returns at a time. */
  getActivities(ids: Id[]) {
    return this.api.getList<CaseActivity>('Activity', {
      fields: AppConfig.cases.apiAllCases.fieldsActivities,
      filters: {id: {IN: ids}, is_deleted: 0},
      sortBy: 'activity_date_time',
      sortAsc: false,
    });
  }

  // Options for forms and filters

  getCaseTypes() {
    return this.api.getList<CaseType>('CaseType', {
      fields: ['id', 'title', 'name', 'value'],
      filters: {is_active: '1'},
      ...ALL_CHOICES,
      sortBy: 'title',
    });
  }

  getCaseRoles() {
    return this.api.getList<CaseRole>('RelationshipType', {
      fields: ['id', 'label_a_b', 'name_a_b', 'contact_type_b', 'contact_type_a'],
      filters: {is_active: '1', type: 'case'},
      ...ALL_CHOICES,
      sortBy: 'label_a_b',
    });
  }

  getCasesStatuses() {
    return this.api.getList<CaseStatus>('OptionValue', {filters: {option_group_id: 'case_status'}, ...ALL_CHOICES});
  }

  // Writes

  /** Creates a case if `fields` has no `case_id`. Returns the case's id, which may change with a new client. */
  async updateCase(fields: AnyRecord) {
    const {updated_case_id: id} = await this.api.post<{updated_case_id?: Id}>('FernhopCase', {fields});
    return id || undefined;
  }

  findNewCases(subject: string | undefined, clientId: Id | undefined, since: number) {
    return findNewRecords(this.api, 'Case', {subject, contact_id: clientId}, since);
  }

  deleteCase(id: Id) {
    return deleteOnce(this.api, 'Case', id, ALIVE);
  }

  assignRole(contactA: Id, contactB: Id, roleId: Id, caseId: Id) {
    return this.api.post('Relationship', {
      fields: {contact_id_a: contactA, contact_id_b: contactB, relationship_type_id: roleId, case_id: caseId},
      // An earlier try, whose response was lost, may have assigned the role.
      handledErrorCodes: [DUPLICATE],
    });
  }

  /** Whether the role is assigned, for when the response to `assignRole` was lost. */
  async hasRole(contactA: Id, contactB: Id, roleId: Id, caseId: Id) {
    const values = {contact_id_a: contactA, contact_id_b: contactB, relationship_type_id: roleId, case_id: caseId};
    return (await getNewest(this.api, 'Relationship', {filters: {...values, is_active: '1'}, limit: 1})).length > 0;
  }

  deleteRole(relationId: Id) {
    return deleteOnce(this.api, 'Relationship', relationId);
  }
}
