import {useDispatch} from 'react-redux';

import {NavigationService} from '#/core/navigation/NavigationService';
import {listKey, useList} from '#/core/store/listIn';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {filterButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {lists, Selectors} from '../slice';

/** A contact's contributions or, without one, everybody's: the list, its filter, and what its page asks for. */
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
    // The dates count as one field, set or not.
    filterButton: filterButton(
      'contributions.filterButton',
      openFilter,
      1 + countCriteria({...filter, dateFilter: undefined}),
    ),
    fetchPage,
    reread: () => {
      dispatch(Actions.refetchContributions(contactId));
      dispatch(Actions.fetchContributionsStatistics(contactId));
    },
    /** What the page reads when it opens. */
    fetchAll: () => {
      fetchPage(true);
      dispatch(Actions.fetchContributionsDependencies());
    },
    /** The site's totals are those of completed contributions. */
    hasTotals: !statuses.length || (statuses.length === 1 && statuses[0] === 'Completed'),
  };
};
