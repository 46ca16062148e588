import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {MembershipsState} from './slice';
import type {Membership, MembershipFilter, MembershipStatistics, MembershipStatus, MembershipType} from './types';

export const {Actions, ActionTypes} = createModuleActions('MEMBERSHIPS', {
  // Handled by the worker

  /** Fetches the first (`reset`) or next page of a contact's memberships or, without a contact, of everybody's. */
  fetchUserMemberships: (contactId: Id | undefined, reset: boolean) => ({contactId, reset}),
  /** Re-fetches the loaded rows of such a list. */
  refetchUserMemberships: (contactId?: Id) => ({contactId}),
  fetchMembershipsStatistics: () => ({requestKey: 'fetchMembershipsStatistics'}),
  /** Fetches one membership and, `withPicture`, the picture of its QR code. */
  fetchOne: (id: Id, withPicture = false) => ({id, withPicture, requestKey: `membership-${id}`}),
  /** Fetches the picture of a card's QR code. If that fails, the last picture of the same code is kept. */
  fetchPicture: (id: Id, address: string) => ({id, address}),
  /** Fetches the filter's options. */
  fetchMembershipsDependencies: () => ({requestKey: 'fetchMembershipsDependencies'}),

  // Stored in the slice. `contactId` is the key of a list here.

  loadSuccess: (data: Partial<MembershipsState>) => ({data}),
  fetchDataSuccess: (payload: {data: Membership[]; contactId: string; shouldReset: boolean}) => ({payload}),
  fetchDataFailure: (payload: {contactId: string}) => ({payload}),
  fetchMembershipsStatisticsSuccess: (payload: {statistics?: MembershipStatistics}) => ({payload}),
  fetchOneSuccess: (payload: {data: Membership}) => ({payload}),
  deleteMembershipSuccess: (id: Id) => ({id}),
  fetchPictureSuccess: (payload: {id: Id; address: string; picture: string}) => ({payload}),
  fetchMembershipsStatusesSuccess: (data: MembershipStatus[]) => ({data}),
  fetchMembershipsTypesSuccess: (data: MembershipType[]) => ({data}),
  fetchRenewalContributionPageUrl: (data: string) => ({data}),
  applyFilter: (data: MembershipFilter) => ({data}),
  clearFilter: () => ({}),
  setSortBy: (sortBy: string) => ({sortBy}),
});
