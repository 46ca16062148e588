import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {MembershipsState} from './slice';
import type {Membership, MembershipFilter, MembershipStatistics, MembershipStatus, MembershipType} from './types';

export const {Actions, ActionTypes} = createModuleActions('MEMBERSHIPS', {
  // What the worker does

  /** A contact's memberships, or without a contact all there are: the first page, or the next one. */
  fetchUserMemberships: (contactId: Id | undefined, reset: boolean) => ({contactId, reset}),
  /** Reads again what is held of them. */
  refetchUserMemberships: (contactId?: Id) => ({contactId}),
  fetchMembershipsStatistics: () => ({requestKey: 'fetchMembershipsStatistics'}),
  /** One membership, with the picture of its code if the member wants to show it. */
  fetchOne: (id: Id, withPicture = false) => ({id, withPicture, requestKey: `membership-${id}`}),
  /** The picture of a card's code. If it doesn't come, the last one of that code stays. */
  fetchPicture: (id: Id, address: string) => ({id, address}),
  /** What the filter chooses from. */
  fetchMembershipsDependencies: () => ({requestKey: 'fetchMembershipsDependencies'}),

  // What the slice remembers. `contactId` is the key of a list here.

  loadSuccess: (data: Partial<MembershipsState>) => ({data}),
  fetchDataSuccess: (payload: {data: Membership[]; contactId: string; shouldReset: boolean}) => ({payload}),
  fetchDataFailure: (payload: {contactId: string}) => ({payload}),
  fetchMembershipsStatisticsSuccess: (payload: {statistics?: MembershipStatistics}) => ({payload}),
  fetchOneSuccess: (payload: {data: Membership}) => ({payload}),
  fetchPictureSuccess: (payload: {id: Id; address: string; picture: string}) => ({payload}),
  fetchMembershipsStatusesSuccess: (data: MembershipStatus[]) => ({data}),
  fetchMembershipsTypesSuccess: (data: MembershipType[]) => ({data}),
  fetchRenewalContributionPageUrl: (data: string) => ({data}),
  applyFilter: (data: MembershipFilter) => ({data}),
  clearFilter: () => ({}),
  setSortBy: (sortBy: string) => ({sortBy}),
});
