import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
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
export default function AddTagsScreen({componentId, allTagsList, checkedTags, onChooseTags}: AddTagsProps) {
  return (
    <ChecklistPage
      componentId={componentId}
      options={Object.values(allTagsList).map(({id, name}) => ({id, title: name}))}
      chosen={checkedTags}
      onChoose={onChooseTags}
      whenEmpty={{title: t('tags.emptyScreen.addScreen.title'), subtitle: t('tags.emptyScreen.addScreen.description')}}
      testID="AddTagsScreen"
    />
  );
}
