import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {usePermissionFor} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {capitalize} from '#/core/utils/StringUtils';
import {isSet} from '#/core/utils/values';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {useWholeList} from '#/ui-kit/lists/useWholeList';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

import {Actions} from '../actions';
import {CustomGroupCard} from '../components/CustomGroupCard';
import {isShown} from '../fields';
import {Selectors} from '../slice';
import type {FieldsOwner} from '../types';

type AdditionalInfoProps = ScreenProps &
  FieldsOwner & {
    /** Whether the site allows the user to change this record, regardless of their general permissions. */
    editByACL?: unknown;
  };

/** The custom fields of a contact or an activity. */
export default function AdditionalInfo({id, type, activityType, editByACL}: AdditionalInfoProps) {
  const {ids, customGroupsById} = useAppSelector(Selectors.groupsOf(id, type));
  const mayEdit = usePermissionFor('custom_fields.edit', type === 'Activity' ? null : id) || isSet(editByACL);
  const list = useWholeList(Actions.getCustomFieldsByEntityId(id, type, activityType));

  return (
    <ListScreen
      testID="AdditionalInfo"
      {...list}
      ids={ids.filter((groupId) => isShown(customGroupsById[groupId]))}
      renderRow={(customGroupId) => {
        const group = customGroupsById[customGroupId];
        const title = capitalize(group.title?.toLowerCase());
        const passProps = {id, type, activityType, customGroupId, title};
        const edit = () => void NavigationService.showModal('customFields.CustomFieldsForm', {passProps});
        return <CustomGroupCard group={group} onEdit={mayEdit ? edit : undefined} />;
      }}
      hasLines={false}
      refetchesAfterWrites
      empty={
        // The record only has groups that the app doesn't show.
        ids.length ? (
          <></>
        ) : (
          <EmptyScreenState svg="searchEmpty" title={t('customFields.additionalInfoScreen.emptyScreenTitle')} />
        )
      }
    />
  );
}
