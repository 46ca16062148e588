import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import type {Tag} from '#/modules/tags/types';
import {ChecklistPage} from '#/ui-kit/filter/ChecklistPage';

type AddTagsProps = ScreenProps & {
  /** By id. */
  allTagsList: Record<string, Tag>;
  checkedTags: Id[];
  onChooseTags: (ids: Id[]) => void;
};

/** Chooses several tags for a filter. */
export default function AddTagsScreen(props: AddTagsProps) {
  const {componentId, checkedTags, onChooseTags} = props;
  // Whoever presses quickly is here before the tags are.
  const {allTagsList, fetchAllTagsListInProgress} = useAppSelector(({tags}) => tags);
  return (
    <ChecklistPage
      componentId={componentId}
      options={Object.values({...props.allTagsList, ...allTagsList}).map(({id, name}) => ({id, title: name}))}
      isFetching={fetchAllTagsListInProgress}
      chosen={checkedTags}
      onChoose={onChooseTags}
      whenEmpty={{title: t('tags.emptyScreen.addScreen.title'), subtitle: t('tags.emptyScreen.addScreen.description')}}
      testID="AddTagsScreen"
    />
  );
}
