import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';
import type {Group} from '#/modules/groups/types';
import {ChecklistPage} from '#/ui-kit/filter/ChecklistPage';

type AddGroupsProps = ScreenProps & {
  allAvailableGroups: Group[];
  checkedGroups: Id[];
  onChooseGroups: (ids: Id[]) => void;
};

/** Chooses several groups for a filter. */
export default function AddGroupsScreen(props: AddGroupsProps) {
  const {componentId, allAvailableGroups, checkedGroups, onChooseGroups} = props;
  return (
    <ChecklistPage
      componentId={componentId}
      options={allAvailableGroups}
      chosen={checkedGroups}
      onChoose={onChooseGroups}
      whenEmpty={{title: t('groups.emptyScreen.title'), subtitle: t('groups.emptyScreen.description')}}
      testID="AddGroupScreen"
    />
  );
}
