import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {ContributionsState} from './slice';
import type {
  ContactFilter,
  ContributionListFilter,
  ContributionsAnswer,
  ContributionStatistics,
  FinancialType,
  OptionValue,
} from './types';

export const {Actions, ActionTypes} = createModuleActions('CONTRIBUTIONS', {
  // What the worker does. Without a contact it is about everybody's contributions.

  /** The first page of a list, or the next one. */
  fetchContributionsRequest: (contactId: Id | undefined, reset: boolean) => ({contactId, reset}),
  /** Reads again what is held of a list. */
  refetchContributions: (contactId?: Id) => ({contactId}),
  fetchContributionsStatistics: (contactId?: Id) => ({
    contactId,
    requestKey: `fetchContributionsStatistics-${contactId ?? ''}`,
  }),
  /** What the filter chooses from. */
  fetchContributionsDependencies: () => ({requestKey: 'fetchContributionsDependencies'}),

  // What the slice remembers

  loadSuccess: (data: Partial<ContributionsState>) => ({data}),
  fetchDataSuccess: (payload: {data: ContributionsAnswer; contactId?: Id; reset: boolean}) => ({payload}),
  fetchDataFailure: (payload: {contactId?: Id}) => ({payload}),
  fetchContributionsStatisticsSuccess: (payload: {statistics?: ContributionStatistics; contactId?: Id}) => ({payload}),
  fetchContributionStatusesSuccess: (data: OptionValue[]) => ({data}),
  fetchFinancialStatusesSuccess: (data: FinancialType[]) => ({data}),
  fetchPaymentMethodsSuccess: (data: OptionValue[]) => ({data}),
  /** With a contact it is the filter of all contacts' own lists. */
  applyFilter: (data: ContactFilter | ContributionListFilter, contactId?: Id) => ({data, contactId}),
  clearFilter: (contactId?: Id) => ({contactId}),
  setSortBy: (sortBy: string) => ({sortBy}),
});
