import type {OptionValue} from '#/core/api/choicesOf';
import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {ContributionsState} from './slice';
import type {
  ContactFilter,
  ContributionListFilter,
  ContributionsResponse,
  ContributionStatistics,
  FinancialType,
} from './types';

export const {Actions, ActionTypes} = createModuleActions('CONTRIBUTIONS', {
  // Handled by the worker. Without a contact, these are about everybody's contributions.

  /** Fetches the first (`reset`) or next page of a list. */
  fetchContributionsRequest: (contactId: Id | undefined, reset: boolean) => ({contactId, reset}),
  /** Re-fetches the loaded rows of a list. */
  refetchContributions: (contactId?: Id) => ({contactId}),
  fetchContributionsStatistics: (contactId?: Id) => ({
    contactId,
    requestKey: `fetchContributionsStatistics-${contactId ?? ''}`,
  }),
  /** Fetches the filter's options. */
  fetchContributionsDependencies: () => ({requestKey: 'fetchContributionsDependencies'}),

  // Stored in the slice

  loadSuccess: (data: Partial<ContributionsState>) => ({data}),
  fetchDataSuccess: (payload: {data: ContributionsResponse; contactId?: Id; reset: boolean}) => ({payload}),
  fetchDataFailure: (payload: {contactId?: Id}) => ({payload}),
  fetchContributionsStatisticsSuccess: (payload: {statistics?: ContributionStatistics; contactId?: Id}) => ({payload}),
  fetchContributionStatusesSuccess: (data: OptionValue[]) => ({data}),
  fetchFinancialStatusesSuccess: (data: FinancialType[]) => ({data}),
  fetchPaymentMethodsSuccess: (data: OptionValue[]) => ({data}),
  /** With a contact, sets the filter that all contacts' own lists share. */
  applyFilter: (data: ContactFilter | ContributionListFilter, contactId?: Id) => ({data, contactId}),
  clearFilter: (contactId?: Id) => ({contactId}),
  setSortBy: (sortBy: string) => ({sortBy}),
});
