import {useDispatch} from 'react-redux';

import {NavigationService} from '#/core/navigation/NavigationService';
import {listKey, useList} from '#/core/store/listIn';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {filterButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {lists, Selectors} from '../slice';

/** Returns a contact's list of contributions or, without a contact, everybody's, with its filter and requests. */
export const useContributions = (contactId?: Id) => {
  const dispatch = useDispatch();
  const filter = useAppSelector((state) => Selectors.filterOf(contactId)(state).filter);
  const isFiltered = useAppSelector((state) => Selectors.filterOf(contactId)(state).isUsed);
  const openFilter = () =>
    void NavigationService.showModal('contributions.ContributionFilter', {passProps: {contactId}});

  const fetchPage = (reset: boolean) => {
    dispatch(Actions.fetchContributionsRequest(contactId, reset));
    if (reset) dispatch(Actions.fetchContributionsStatistics(contactId));
  };
  const statuses = filter.contribution_status_id;
  return {
    list: useList(lists, listKey(contactId)),
    filter,
    isFiltered,
    openFilter,
    // The dates always count as one criterion, even if none is set.
    filterButton: filterButton(
      'contributions.filterButton',
      openFilter,
      1 + countCriteria({...filter, dateFilter: undefined}),
    ),
    fetchPage,
    refetch: () => {
      dispatch(Actions.refetchContributions(contactId));
      dispatch(Actions.fetchContributionsStatistics(contactId));
    },
    /** Called when the page first appears. */
    fetchAll: () => {
      fetchPage(true);
      dispatch(Actions.fetchContributionsDependencies());
    },
    /** Whether the site's totals fit the filter: they only include completed contributions. */
    hasTotals: !statuses.length || (statuses.length === 1 && statuses[0] === 'Completed'),
  };
};
