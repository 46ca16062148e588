import {useState} from 'react';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {FilterPage} from '#/ui-kit/filter/FilterPage';
import {ConfiguredRows, type ConfiguredRow} from '#/ui-kit/lists/ConfiguredList';

import {Actions} from '../actions';
import {EMPTY_FILTER} from '../slice';
import {getSortOptionsByContactType} from '../sortOptions';
import type {ContactsFilter} from '../types';
import {useContactCriteria, type ContactCriteria} from '../useContactCriteria';

const toCriteria = ({display_name, contact_type, group, tag}: ContactsFilter): ContactCriteria => ({
  contact_display_name: display_name,
  contact_type,
  contact_groups: group,
  contact_tags: tag,
});

const toFilter = ({contact_display_name, contact_type, contact_groups, contact_tags}: ContactCriteria) => ({
  display_name: contact_display_name,
  contact_type,
  group: contact_groups,
  tag: contact_tags,
});

/** Narrows the contacts list by name, type, groups and tags. */
export default function Filter({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  const stored = useAppSelector(({contacts}) => contacts.filter);
  const [draft, setDraft] = useState(stored);
  const filter = {...draft, display_name: draft.display_name.trim()};
  const {rows, choices} = useContactCriteria({
    criteria: toCriteria(draft),
    onChange: (part) => setDraft((before) => toFilter({...toCriteria(before), ...part})),
    texts: {
      search: `${t('contacts.filter.enterName')}...`,
      groups: t('groups.groupsScreen.screenTitle'),
      tags: t('tags.tagsScreen.screenTitle'),
    },
    testID: 'Filter',
  });

  const apply = (wanted: ContactsFilter) => {
    dispatch(Actions.applyFilters(wanted));
    dispatch(Actions.setSortBy(getSortOptionsByContactType(wanted.contact_type)[0].value));
    dispatch(Actions.fetchContactsListRequest(true));
  };

  return (
    <FilterPage
      componentId={componentId}
      hasCriteria={countCriteria(filter) > 0}
      onApply={() => apply(filter)}
      onClear={() => apply(EMPTY_FILTER)}
      requests={[choices]}
      testID="Filter"
    >
      <ConfiguredRows rows={ROWS} table={rows} />
    </FilterPage>
  );
}

const ROWS: ConfiguredRow[] = [
  {type: 'search'},
  {type: 'header', title: 'contacts.filter.contactType'},
  {type: 'contact_types'},
  {type: 'spacer'},
  {type: 'contribution_groups'},
  {type: 'contribution_tags'},
];
