import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Actions as GroupsActions} from '#/modules/groups/actions';
import {Actions as TagsActions} from '#/modules/tags/actions';
import {CheckboxRow} from '#/ui-kit/CheckboxRow';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {CriteriaChips} from '#/ui-kit/filter/CriteriaChips';
import {FilterPage} from '#/ui-kit/filter/FilterPage';
import {ListSectionHeader} from '#/ui-kit/ListSectionHeader';
import {ListSpacer} from '#/ui-kit/ListSpacer';
import {SearchField} from '#/ui-kit/SearchField';

import {Actions} from '../actions';
import {EMPTY_FILTER} from '../slice';
import {getSortOptionsByContactType} from '../sortOptions';
import type {ContactsFilter} from '../types';

/** Narrows the contacts list by name, type, groups and tags. */
export default function Filter({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  const stored = useAppSelector(({contacts}) => contacts.filter);
  const contactTypes = useAppSelector(({contacts}) => contacts.contactTypesForFilters);
  const {allAvailableGroups, fetchAllGroupsRequestInProgress} = useAppSelector(({groups}) => groups);
  const {allTagsList, fetchAllTagsListInProgress} = useAppSelector(({tags}) => tags);
  const [draft, setDraft] = useState(stored);
  const change = (part: Partial<ContactsFilter>) => setDraft((before) => ({...before, ...part}));
  const filter = {...draft, display_name: draft.display_name.trim()};

  useFirstAppear(() => {
    dispatch(GroupsActions.fetchAllGroupsRequest());
    dispatch(TagsActions.fetchAllTagsRequest());
    // The list below has asked for them once, when it was opened: perhaps without a connection.
    if (!contactTypes.length) dispatch(Actions.fetchContactTypesForFilters());
  });

  const putIntoForce = (wanted: ContactsFilter) => {
    dispatch(Actions.applyFilters(wanted));
    dispatch(Actions.setSortBy(getSortOptionsByContactType(wanted.contact_type)[0].value));
    dispatch(Actions.fetchContactsListRequest(true));
  };

  const openPicker = (screen: string, passProps: Record<string, unknown>) => () =>
    void NavigationService.showModal(screen, {passProps});

  return (
    <FilterPage
      componentId={componentId}
      hasCriteria={countCriteria(filter) > 0}
      onApply={() => putIntoForce(filter)}
      onClear={() => putIntoForce(EMPTY_FILTER)}
      isFetching={fetchAllGroupsRequestInProgress || fetchAllTagsListInProgress}
      testID="Filter"
    >
      <View style={styles.search}>
        <SearchField
          value={draft.display_name}
          onChangeText={(display_name) => change({display_name})}
          placeholder={`${t('contacts.filter.enterName')}...`}
          testID="Filter.enterName"
        />
      </View>
      <ListSectionHeader title={t('contacts.filter.contactType')} />
      {contactTypes.map(({name, label}) => (
        <CheckboxRow
          key={name}
          id={name}
          title={label}
          checked={draft.contact_type === name}
          onPress={() => change({contact_type: draft.contact_type === name ? '' : name})}
        />
      ))}
      <ListSpacer />
      <View style={styles.criteria}>
        <CriteriaChips
          title={t('groups.groupsScreen.screenTitle')}
          options={allAvailableGroups}
          chosen={draft.group}
          onChange={(group) => change({group})}
          onAdd={openPicker('contacts.AddGroupsScreen', {
            allAvailableGroups,
            checkedGroups: draft.group,
            onChooseGroups: (group: Id[]) => change({group}),
          })}
          addLabel={t('contacts.filter.modalTitle.groups')}
          addTestID="Filter.addGroupsButton"
        />
        <CriteriaChips
          title={t('tags.tagsScreen.screenTitle')}
          options={Object.values(allTagsList).map(({id, name}) => ({id, title: name}))}
          chosen={draft.tag}
          onChange={(tag) => change({tag})}
          onAdd={openPicker('contacts.AddTagsScreen', {
            allTagsList,
            checkedTags: draft.tag,
            onChooseTags: (tag: Id[]) => change({tag}),
          })}
          addLabel={t('contacts.filter.modalTitle.tags')}
          addTestID="Filter.addTagsButton"
        />
      </View>
    </FilterPage>
  );
}

const styles = StyleSheet.create({search: {height: 48}, criteria: {paddingHorizontal: 16, paddingBottom: 16}});
