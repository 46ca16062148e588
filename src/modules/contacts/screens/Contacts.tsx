import {useState} from 'react';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useFeatureBar} from '#/core/navigation/useFeatureBar';
import {useRecordLinks} from '#/core/navigation/useRecordLinks';
import {useList} from '#/core/store/listIn';
import {useHasExtension, usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Container} from '#/ui-kit/Container';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {SortingRow} from '#/ui-kit/lists/SortingRow';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {filterButton, iconButton} from '#/ui-kit/topBar/iconButton';
import {SearchBand} from '#/ui-kit/topBar/SearchBand';

import {Actions} from '../actions';
import {CONTACT_ROW_HEIGHT, ContactListRow} from '../components/ContactListRow';
import {CreateContactSheet} from '../components/CreateContactSheet';
import {openContact} from '../openContact';
import {lists, Selectors} from '../slice';
import {getSortOptionsByContactType} from '../sortOptions';
import type {ContactsFilter} from '../types';

/** The organisation's contacts: the Contacts tab, also opened from the menus. */
export default function Contacts(props: ScreenProps) {
  const {componentId} = props;
  const dispatch = useDispatch();
  const userId = useAppSelector(({auth}) => auth.userId);
  const list = useList(lists.contactsList);
  const filter = useAppSelector(({contacts}) => contacts.filter);
  const sortBy = useAppSelector(Selectors.sortBy);
  const [isCreating, setIsCreating] = useState(false);
  const rightButtons = useButtons(filter, () => setIsCreating(true));

  useFeatureBar(props, {title: t('contacts.contactsScreen.screenTitle'), rightButtons, name: 'contacts'});
  const openRelationships = (contactId?: Id) =>
    NavigationService.pushScreen(componentId, 'relationships.Relationships', {
      passProps: {contactId},
      isAutomatic: true,
    });
  useRecordLinks(componentId, {Relationship: () => openRelationships(userId), relationshipsInfo: openRelationships});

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
        refetch={() => dispatch(Actions.fetchContactsListSnapshotRequest())}
        // Contacts that are opened from here may lose a group or tag that the filter asks for.
        refetchesAfterWrites={filter.group.length + filter.tag.length > 0}
        top={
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
  const mayCreate = usePermission(['contact.create', 'access.accessQuillery']);
  const isRecent = useHasExtension(AppConfig.contacts.extVersion);

  const add = iconButton('AddItemNavBarButton', 'ProfileContacts.addButton', () => {
    if (isRecent) onCreate();
    else void NavigationService.showModal('global.UpdateExtension');
  });
  const toFilter = filterButton(
    'contacts.nav-filter-button',
    () => void NavigationService.showModal('contacts.Filter'),
    countCriteria(filter),
  );
  return mayCreate ? [add, toFilter] : [toFilter];
};
