import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Actions as GroupsActions} from '#/modules/groups/actions';
import type {Group} from '#/modules/groups/types';
import {ChecklistPage} from '#/ui-kit/filter/ChecklistPage';
import {useChoices} from '#/ui-kit/status/useChoices';

type AddGroupsProps = ScreenProps & {
  allAvailableGroups: Group[];
  checkedGroups: Id[];
  onChooseGroups: (ids: Id[]) => void;
};

/** Chooses several groups for a filter. */
export default function AddGroupsScreen(props: AddGroupsProps) {
  const {componentId, checkedGroups, onChooseGroups} = props;
  // They may arrive after the screen has opened.
  const allAvailableGroups = useAppSelector(({groups}) => groups.allAvailableGroups);
  const request = useChoices(GroupsActions.fetchAllGroupsRequest());
  return (
    <ChecklistPage
      componentId={componentId}
      options={allAvailableGroups.length ? allAvailableGroups : props.allAvailableGroups}
      request={request}
      chosen={checkedGroups}
      onChoose={onChooseGroups}
      whenEmpty={{title: t('groups.emptyScreen.title'), subtitle: t('groups.emptyScreen.description')}}
      testID="AddGroupScreen"
    />
  );
}
