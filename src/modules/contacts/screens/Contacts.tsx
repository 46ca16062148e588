import {useState} from 'react';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {leaveButton, useFirstAppear, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps, TopBarButton} from '#/core/navigation/types';
import {useList} from '#/core/store/listIn';
import {useAppSelector} from '#/core/store/useAppSelector';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {SearchBand} from '#/modules/search';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {ListScreen} from '#/ui-kit/ListScreen';
import {SortingRow} from '#/ui-kit/SortingRow';

import {Actions} from '../actions';
import {CONTACT_ROW_HEIGHT, ContactListRow} from '../components/ContactListRow';
import {CreateContactSheet} from '../components/CreateContactSheet';
import {useRelationshipsLink} from '../components/useRelationshipsLink';
import {openContact} from '../openContact';
import {lists, Selectors} from '../slice';
import {getSortOptionsByContactType} from '../sortOptions';
import type {ContactsFilter} from '../types';

/** The organisation's contacts: the Contacts tab, also opened from the menus. */
export default function Contacts({componentId, isModal, isPushed}: ScreenProps) {
  const dispatch = useDispatch();
  const userId = useAppSelector(({auth}) => auth.userId);
  const {site_name: siteName = ''} = useAppSelector(({global}) => global.system);
  const list = useList(lists.contactsList);
  const filter = useAppSelector(({contacts}) => contacts.filter);
  const sortBy = useAppSelector(Selectors.sortBy);
  const [isCreating, setIsCreating] = useState(false);
  const buttons = useButtons(filter, () => setIsCreating(true));

  useTopBar(componentId, {
    title: isModal ? t('contacts.contactsScreen.screenTitle') : siteName,
    titleFills: DeviceMetrics.isAndroid,
    rightButtons: buttons.right,
    // A pushed page has its way back already.
    ...(!isPushed && {leftButtons: [isModal ? leaveButton({componentId, isModal}) : buttons.menu]}),
  });
  useRelationshipsLink(componentId, 'Relationship', () => userId);

  useFirstAppear(() => {
    dispatch(Actions.setSortBy(AppConfig.contacts.sortOptions.default[0].value));
    dispatch(Actions.fetchContactTypesForFilters());
    dispatch(Actions.fetchUserData(userId));
    dispatch(Actions.fetchContactsListRequest(list.ids.length > 0));
  });

  return (
    <>
      <SearchBand />
      <ListScreen
        testID="ProfileContacts"
        {...list}
        renderRow={(id) => (
          <ContactListRow id={id} onPress={(contactId, contact) => openContact(componentId, contactId, contact)} />
        )}
        rowHeight={CONTACT_ROW_HEIGHT}
        fetchPage={(reset) => dispatch(Actions.fetchContactsListRequest(reset))}
        reread={() => dispatch(Actions.fetchContactsListSnapshotRequest())}
        choice={sortBy + JSON.stringify(filter)}
        header={
          <SortingRow
            modalTitle={t('contacts.sorting.modalTitle')}
            items={getSortOptionsByContactType(filter.contact_type)}
            selectedValue={sortBy}
            onApply={(value) => {
              dispatch(Actions.setSortBy(value));
              dispatch(Actions.fetchContactsListRequest(true));
            }}
          />
        }
        empty={
          <Container centerVertical testID="ProfileContacts.EmptyScreenState">
            <EmptyScreenState svg="searchEmpty" title={t('search.nothingFound')} />
          </Container>
        }
      />
      <CreateContactSheet isVisible={isCreating} onClose={() => setIsCreating(false)} />
    </>
  );
}

const useButtons = (filter: ContactsFilter, onCreate: () => void) => {
  const permission = useAppSelector(({global}) => global.permission);
  const system = useAppSelector(({global}) => global.system);

  const add: TopBarButton = {
    id: 'phone-add',
    component: 'fernhop.AddItemNavBarButton',
    testID: 'ProfileContacts.addButton',
    passProps: {
      onPress: () => {
        if (QuilleryUtils.isExtensionVersion(AppConfig.contacts.extVersion, system)) onCreate();
        else void NavigationService.showModal('global.UpdateExtension');
      },
    },
  };
  const filterButton: TopBarButton = {
    id: 'contacts-filter',
    component: 'fernhop.FilterButton',
    testID: 'contacts.nav-filter-button',
    passProps: {
      onPress: () => void NavigationService.showModal('contacts.Filter'),
      countFilters: countCriteria(filter),
    },
  };
  const menu: TopBarButton = {
    id: 'contacts-burger',
    component: 'fernhop.DrawerToggle',
    testID: 'contacts.burger-button',
  };
  const mayCreate = QuilleryUtils.isPermission(['contact.create', 'access.accessQuillery'], permission);
  return {right: mayCreate ? [add, filterButton] : [filterButton], menu};
};
