import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {AddChecklistPage} from '#/ui-kit/filter/AddChecklistPage';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import {Selectors} from '../slice';

/** Puts a contact into several groups at once. */
export default function AddGroupsScreen({componentId, contactId}: ScreenProps & {contactId: Id}) {
  const dispatch = useDispatch();
  const groups = useAppSelector(Selectors.availableGroupsOf(contactId));

  const texts = {title: t('groups.emptyScreen.title'), subtitle: t('groups.emptyScreen.description')};
  return (
    <AddChecklistPage
      componentId={componentId}
      options={groups}
      request={useChoices(Actions.fetchAvailableGroups(contactId))}
      searchPlaceholder={t('groups.search.placeholder')}
      addTitle={t('groups.groupsScreen.addButton')}
      onAdd={(groupIds) => dispatch(Actions.addCheckedGroups(contactId, groupIds))}
      whenEmpty={texts}
      whenNotFound={texts}
      testID="AddGroupScreen"
    />
  );
}
