import {isGone} from '#/core/api/lostResponses';
import {ALL_CHOICES, type RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import type {PageRange} from '#/core/store/pagedList';
import {parseSortFromString} from '#/core/utils/ApiUtils';
import type {AnyRecord, Id} from '#/core/utils/values';

import type {Membership, MembershipStatistics, MembershipStatus, MembershipType} from './types';

/** For the filter's options: all active ones, without a limit. */
const active = {filters: {is_active: 1}, ...ALL_CHOICES};

/** The memberships module's requests. */
export class MembershipsApi {
  constructor(private api: RestApi) {}

  getSingleMembership(id: Id) {
    return this.api.get<Membership>('Membership', id, {fields: AppConfig.memberships.userMemberships.apiFields});
  }

  /** Whether fetching the membership has failed because it was deleted. */
  isMembershipGone(error: unknown, id: Id) {
    return isGone(error, this.api, 'Membership', id);
  }

  /** Without a contact, returns everybody's memberships. */
  getUserMemberships(contactId: Id | undefined, range: PageRange, conditions: AnyRecord, sortBy: string) {
    const {apiFields: fields, filters, sort} = AppConfig.memberships.userMemberships;
    return this.api.getList<Membership>('Membership', {
      fields,
      filters: {...filters, contact_id: contactId, ...conditions, is_test: 0},
      ...parseSortFromString(sortBy || sort[0].value),
      ...range,
    });
  }

  getMembershipsTypes() {
    return this.api.getList<MembershipType>('MembershipType', {fields: ['name'], ...active});
  }

  getMembershipsStatuses() {
    return this.api.getList<MembershipStatus>('MembershipStatus', {fields: ['label'], ...active});
  }

  getMembershipStatistics(conditions: AnyRecord) {
    return this.api.getList<MembershipStatistics>('FernhopMembershipStatistic', {filters: conditions});
  }
}
