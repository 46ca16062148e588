import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';
import {AddChecklistPage} from '#/ui-kit/filter/AddChecklistPage';
import {useFetchState} from '#/ui-kit/status/useFetchState';

import {Actions} from '../actions';
import {useIsChanging} from '../components/useIsChanging';
import {Selectors} from '../slice';
import {isGiven, selectableTags} from '../tagItems';

type AddTagsProps = ScreenProps & {
  contactId: Id;
  /** `tag_tree` or `tag_sets`. */
  groupKey: string;
  /** The set to choose from; missing for the tree. */
  tagGroupId?: Id;
};

/** Adds tags of the tree, or of one set, to a contact. */
export default function AddTags({componentId, contactId, groupKey, tagGroupId}: AddTagsProps) {
  const dispatch = useDispatch();
  const section = useAppSelector(Selectors.tagsOf(contactId))[groupKey] ?? [];
  const tops = tagGroupId ? section.filter(({id}) => sameId(id, tagGroupId)) : section;
  const isChanging = useIsChanging(contactId);
  const free = selectableTags(tops).filter((tag) => !isGiven(tag) && !isChanging(tag));

  return (
    <AddChecklistPage
      componentId={componentId}
      options={free.map(({id, name}) => ({id, title: name}))}
      request={useFetchState(Actions.getTagsByContact(contactId))}
      searchPlaceholder={t('tags.search.findPlaceHolder')}
      addTitle={t('tags.tagsScreen.addButton')}
      onAdd={(ids) => ids.forEach((id) => dispatch(Actions.updateTag(contactId, id, true)))}
      whenEmpty={{
        title: t('tags.emptyScreen.addScreen.title'),
        subtitle: t('tags.emptyScreen.addScreen.description'),
      }}
      whenNotFound={{
        title: t('tags.emptyScreen.searchScreen.title'),
        subtitle: t('tags.emptyScreen.searchScreen.description'),
      }}
      asksToLeave
      testID="AddTags"
    />
  );
}
