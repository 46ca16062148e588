import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useFirstAppear, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {listKey, useList} from '#/core/store/listIn';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId} from '#/core/utils/values';
import {useFetchContactCriteria} from '#/modules/contacts/useContactCriteria';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {SortingRow} from '#/ui-kit/lists/SortingRow';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {filterButton, iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {MembershipDashboardRow} from '../components/MembershipDashboardRow';
import {MembershipsSummary} from '../components/MembershipsSummary';
import {lists} from '../slice';
import type {MembershipFilter} from '../types';

/** The statuses that the summary counts. */
const COUNTED = ['Current', 'New', 'Renew'];

/** Everybody's memberships with their statistics, and a button to scan a member's card. */
export default function MembershipsDashboard({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  const list = useList(lists, listKey());
  const {filter, useFilter, sortBy, membershipsStatuses} = useAppSelector(({memberships}) => memberships);
  const mayScan = usePermission('membership.membership_dashboard');
  const fetchCriteria = useFetchContactCriteria();

  const fetchPage = (reset: boolean) => {
    dispatch(Actions.fetchUserMemberships(undefined, reset));
    if (reset) dispatch(Actions.fetchMembershipsStatistics());
  };
  const fetchFirst = () => fetchPage(true);
  useFirstAppear(() => {
    fetchFirst();
    dispatch(Actions.fetchMembershipsDependencies());
    fetchCriteria();
  });

  const openFilter = () => void NavigationService.showModal('memberships.MembershipsFilter');
  const toFilter = filterButton('memberships.filterButton', openFilter, countCriteria(filter));
  const scanButton = iconButton(
    'ScanQrCodeButton',
    'memberships.scanButton',
    () => void NavigationService.pushScreen(componentId, 'memberships.QrCodeScanner'),
  );
  useTopBar(componentId, {rightButtons: mayScan ? [toFilter, scanButton] : [toFilter]});

  const narrow = (part: Partial<MembershipFilter>) => {
    dispatch(Actions.applyFilter({...filter, ...part}));
    // A filter by one status hides the summary, so its numbers aren't needed.
    if (part.memberships_statuses) dispatch(Actions.fetchUserMemberships(undefined, true));
    else fetchFirst();
  };
  const {memberships_statuses: statuses} = filter;
  const counted = membershipsStatuses.filter(({label}) => COUNTED.includes(label));
  const hasSummary =
    !statuses.length ||
    (counted.length === COUNTED.length && counted.every(({id}) => statuses.some((status) => sameId(status, id))));

  return (
    <ListScreen
      testID="MembershipsDashboard"
      {...list}
      renderRow={(id) => (
        <MembershipDashboardRow
          id={id}
          onPress={({contact_id: contactId = ''}) =>
            void NavigationService.pushScreen(componentId, 'memberships.RenewMembership', {
              passProps: {membershipId: id, contactId, isDashboard: true, parentComponentId: componentId},
            })
          }
        />
      )}
      top={
        <>
          {hasSummary && (
            <>
              <MembershipsSummary onNarrow={narrow} />
              <ListSectionHeader title={t('memberships.membershipsScreen.allMemberships')} />
            </>
          )}
          <SortingRow
            modalTitle={t('contacts.sorting.modalTitle')}
            items={AppConfig.memberships.userMemberships.sort.map((order) => ({...order, label: t(order.label)}))}
            selectedValue={sortBy}
            onApply={(value) => {
              dispatch(Actions.setSortBy(value));
              dispatch(Actions.fetchUserMemberships(undefined, true));
            }}
          />
        </>
      }
      fetchPage={fetchPage}
      refetch={() => {
        dispatch(Actions.refetchUserMemberships());
        dispatch(Actions.fetchMembershipsStatistics());
      }}
      refetchesAfterWrites
      onChangeCriteria={useFilter ? openFilter : undefined}
      empty={
        <EmptyScreenState
          svg="searchEmpty"
          title={t('memberships.emptyScreen.noMemberships')}
          onRetryPress={fetchFirst}
        />
      }
    />
  );
}
