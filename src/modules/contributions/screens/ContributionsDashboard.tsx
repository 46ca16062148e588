import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useFirstAppear, useTopBar} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useFetchContactCriteria} from '#/modules/contacts/useContactCriteria';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {SortingRow} from '#/ui-kit/lists/SortingRow';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

import {Actions} from '../actions';
import {ContributionsSummary} from '../components/ContributionsSummary';
import {DashboardContributionRow} from '../components/DashboardContributionRow';
import {useContributions} from '../components/useContributions';

/** Everybody's contributions, with their totals. */
export default function ContributionsDashboard({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  const sortBy = useAppSelector(({contributions}) => contributions.sortBy);
  const {list, isFiltered, openFilter, filterButton, fetchPage, refetch, fetchAll, hasTotals} = useContributions();
  const fetchCriteria = useFetchContactCriteria();
  useTopBar(componentId, {rightButtons: [filterButton]});
  useFirstAppear(() => {
    fetchAll();
    fetchCriteria();
  });

  const fetchFirst = () => fetchPage(true);
  return (
    <ListScreen
      testID="ContributionsDashboard"
      {...list}
      renderRow={(id) => <DashboardContributionRow id={id} />}
      top={
        <>
          {hasTotals && <ContributionsSummary />}
          <ListSectionHeader title={t('contributions.contributionsScreen.allContributions')} />
          <SortingRow
            modalTitle={t('contacts.sorting.modalTitle')}
            items={AppConfig.contributions.userContributions.sort.map((order) => ({...order, label: t(order.label)}))}
            selectedValue={sortBy}
            onApply={(value) => {
              dispatch(Actions.setSortBy(value));
              dispatch(Actions.fetchContributionsRequest(undefined, true));
            }}
          />
        </>
      }
      fetchPage={fetchPage}
      refetch={refetch}
      refetchesAfterWrites
      onChangeCriteria={isFiltered ? openFilter : undefined}
      empty={
        <EmptyScreenState
          svg="searchEmpty"
          title={t('contributions.emptyScreen.noContributionsOfContact')}
          onRetryPress={fetchFirst}
        />
      }
    />
  );
}
