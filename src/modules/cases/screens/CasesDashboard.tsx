import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useFirstAppear, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useList} from '#/core/store/listIn';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId} from '#/core/utils/values';
import {showContact} from '#/modules/contacts';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {SortingRow} from '#/ui-kit/lists/SortingRow';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {filterButton, iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {CaseDashboardRow} from '../components/CaseDashboardRow';
import {CasesSummary} from '../components/CasesSummary';
import {caseListKey, casesList, Selectors} from '../slice';
import type {CaseFilter} from '../types';

const forDashboard = {passProps: {isDashboard: true}};
const openFilter = () => void NavigationService.showModal('cases.Filter', forDashboard);

/** The list of all cases, with their numbers by status. */
export default function CasesDashboard({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  const list = useList(casesList, caseListKey(true));
  const {filterForDashboard: filter, useFilterForDashboard, sortBy} = useAppSelector(({cases}) => cases);
  const mayCreate = usePermission('case.create.all');

  const add = iconButton(
    'AddItemNavBarButton',
    'cases.add-button',
    () => void NavigationService.showModal('cases.AddCase', forDashboard),
  );
  const toFilter = filterButton('cases.nav-filter-button', openFilter, countCriteria(filter));
  useTopBar(componentId, {
    rightButtons: [...(mayCreate ? [add] : []), toFilter, ...(AppConfig.cases.rightButtons ?? [])],
  });

  const fetchPage = (reset: boolean) => {
    dispatch(Actions.fetchCasesPageRequest(reset, true));
    if (reset) dispatch(Actions.fetchCasesStatistics());
  };
  useFirstAppear(() => {
    fetchPage(true);
    dispatch(Actions.fetchCaseDependencies());
  });

  const narrow = (part: Partial<CaseFilter>) => {
    dispatch(Actions.applyFilter({...filter, ...part}, true));
    fetchPage(true);
  };

  return (
    <ListScreen
      testID="cases.CasesDashboard"
      {...list}
      renderRow={(id) => (
        <CaseOfDashboard
          id={id}
          onPress={() =>
            void NavigationService.pushScreen(componentId, 'cases.CaseDetails', {
              passProps: {caseId: id, isDashboard: true},
            })
          }
        />
      )}
      hasLines={false}
      fetchPage={fetchPage}
      refetch={() => {
        dispatch(Actions.fetchCasesSnapshotRequest(true));
        dispatch(Actions.fetchCasesStatistics());
      }}
      refetchesAfterWrites
      top={
        <>
          <Numbers onNarrow={narrow} />
          <ListSectionHeader title={t('tabs.cases')} />
          <SortingRow
            modalTitle={t('contacts.sorting.modalTitle')}
            items={AppConfig.cases.apiAllCases.sort.map((order) => ({...order, label: t(order.label)}))}
            selectedValue={sortBy}
            onApply={(value) => {
              dispatch(Actions.setSortBy(value));
              dispatch(Actions.fetchCasesPageRequest(true, true));
            }}
          />
        </>
      }
      onChangeCriteria={useFilterForDashboard ? openFilter : undefined}
      empty={
        <EmptyScreenState
          svg="noCases"
          title={t('cases.emptyState.title')}
          subtitle={t('cases.emptyState.subtitle')}
          onRetryPress={() => fetchPage(true)}
        />
      }
    />
  );
}

/** The number of cases with each status. Hidden if the filter selects only some of them, as it would say little. */
const Numbers = ({onNarrow}: {onNarrow: (part: Partial<CaseFilter>) => void}) => {
  const {statistics, caseTypes, caseStatuses, filterForDashboard} = useAppSelector(({cases}) => cases);
  const {status, types} = filterForDashboard;
  if (status.length && status.length !== caseStatuses.length) return null;

  const isAll = types.length === caseTypes.length;
  return (
    <CasesSummary
      statistics={statistics}
      types={isAll ? [] : types.flatMap((typeId) => caseTypes.find(({id}) => sameId(id, typeId)) ?? [])}
      onTypePress={(typeId) => onNarrow({types: [typeId]})}
      onStatusPress={(value) => onNarrow({status: [value]})}
    />
  );
};

const CaseOfDashboard = ({id, onPress}: {id: string; onPress: () => void}) => {
  const item = useAppSelector(Selectors.case(id));
  // Hides inactive cases. Some sites don't send this field.
  if (!item || (item.is_active !== undefined && !item.is_active)) return null;
  return (
    <CaseDashboardRow
      item={item}
      onPress={onPress}
      onProfilePress={({contactId, contactType}) => showContact(contactId, {contact_type: contactType})}
    />
  );
};
