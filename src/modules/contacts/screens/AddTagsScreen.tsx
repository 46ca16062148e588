import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Actions as TagsActions} from '#/modules/tags/actions';
import type {Tag} from '#/modules/tags/types';
import {ChecklistPage} from '#/ui-kit/filter/ChecklistPage';
import {useChoices} from '#/ui-kit/status/useChoices';

type AddTagsProps = ScreenProps & {
  /** By id. */
  allTagsList: Record<string, Tag>;
  checkedTags: Id[];
  onChooseTags: (ids: Id[]) => void;
};

/** Chooses several tags for a filter. */
export default function AddTagsScreen(props: AddTagsProps) {
  const {componentId, checkedTags, onChooseTags} = props;
  // They may arrive after the screen has opened.
  const allTagsList = useAppSelector(({tags}) => tags.allTagsList);
  const request = useChoices(TagsActions.fetchAllTagsRequest());
  return (
    <ChecklistPage
      componentId={componentId}
      options={Object.values({...props.allTagsList, ...allTagsList}).map(({id, name}) => ({id, title: name}))}
      request={request}
      chosen={checkedTags}
      onChoose={onChooseTags}
      whenEmpty={{title: t('tags.emptyScreen.addScreen.title'), subtitle: t('tags.emptyScreen.addScreen.description')}}
      testID="AddTagsScreen"
    />
  );
}
