import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {t, type MessageKey} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Actions as GroupsActions} from '#/modules/groups/actions';
import {Actions as TagsActions} from '#/modules/tags/actions';
import {CriteriaChips} from '#/ui-kit/filter/CriteriaChips';
import {CheckboxRow} from '#/ui-kit/inputs/CheckboxRow';
import {SearchField} from '#/ui-kit/inputs/SearchField';
import type {RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from './actions';

/** Criteria about contacts, shared by the filters of several modules. */
export type ContactCriteria = {
  contact_display_name: string;
  contact_type: string;
  contact_groups: Id[];
  contact_tags: Id[];
};

type ContactCriteriaOptions = {
  criteria: ContactCriteria;
  onChange: (part: Partial<ContactCriteria>) => void;
  texts: {search: string; groups: string; tags?: string};
  /** False if the filter doesn't show them, so that no options are fetched. */
  isShown?: boolean;
  testID: string;
};

const readChoices = (withTags = true) => [
  GroupsActions.fetchAllGroupsRequest(),
  ...(withTags ? [TagsActions.fetchAllTagsRequest()] : []),
  Actions.fetchContactTypesForFilters(),
];

/** Returns a function that fetches the options in advance, for the screen that opens the filter. */
export const useFetchContactCriteria = () => {
  const dispatch = useDispatch();
  return () => readChoices().forEach((request) => dispatch(request));
};

/** Rows for a filter's table: headers, and name, type, groups and tags of the contact. */
export const useContactCriteria = ({criteria, onChange, texts, isShown = true, testID}: ContactCriteriaOptions) => {
  const contactTypes = useAppSelector(({contacts}) => contacts.contactTypesForFilters);
  const allAvailableGroups = useAppSelector((state) => state.groups.allAvailableGroups);
  const allTagsList = useAppSelector((state) => state.tags.allTagsList);
  const choices = useChoices(isShown ? readChoices(texts.tags !== undefined) : []);
  const {contact_type: type, contact_groups: groups, contact_tags: tags} = criteria;

  const rows: RowTable = {
    header: ({title}) => <ListSectionHeader title={t(title as MessageKey)} />,
    search: () => (
      <SearchField
        value={criteria.contact_display_name}
        onChangeText={(contact_display_name) => onChange({contact_display_name})}
        placeholder={texts.search}
        testID={`${testID}.enterName`}
      />
    ),
    contact_types: () =>
      contactTypes.map(({name, label}) => (
        <CheckboxRow
          key={name}
          id={name}
          title={label}
          checked={type === name}
          onPress={() => onChange({contact_type: type === name ? '' : name})}
        />
      )),
    contribution_groups: () => (
      <View style={styles.chips}>
        <CriteriaChips
          title={texts.groups}
          options={allAvailableGroups}
          chosen={groups}
          onChange={(contact_groups) => onChange({contact_groups})}
          onAdd={() =>
            void NavigationService.showModal('contacts.AddGroupsScreen', {
              passProps: {
                allAvailableGroups,
                checkedGroups: groups,
                onChooseGroups: (contact_groups: Id[]) => onChange({contact_groups}),
              },
            })
          }
          addLabel={t('contacts.filter.modalTitle.groups')}
          addTestID={`${testID}.addGroupsButton`}
        />
      </View>
    ),
    contribution_tags: () => (
      <View style={styles.chips}>
        <CriteriaChips
          title={texts.tags ?? ''}
          options={Object.values(allTagsList).map(({id, name}) => ({id, title: name}))}
          chosen={tags}
          onChange={(contact_tags) => onChange({contact_tags})}
          onAdd={() =>
            void NavigationService.showModal('contacts.AddTagsScreen', {
              passProps: {
                allTagsList,
                checkedTags: tags,
                onChooseTags: (contact_tags: Id[]) => onChange({contact_tags}),
              },
            })
          }
          addLabel={t('contacts.filter.modalTitle.tags')}
          addTestID={`${testID}.addTagsButton`}
        />
      </View>
    ),
  };
  return {rows, choices};
};

const styles = StyleSheet.create({chips: {paddingHorizontal: 16, paddingBottom: 8}});
