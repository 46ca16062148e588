import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useMayFor} from '#/core/store/rights';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useRequestStatus} from '#/core/store/useRequestStatus';
import {capitalize} from '#/core/utils/StringUtils';
import {isSet} from '#/core/utils/values';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {ListScreen} from '#/ui-kit/ListScreen';

import {Actions} from '../actions';
import {CustomGroupCard} from '../components/CustomGroupCard';
import {isShown} from '../fields';
import {Selectors} from '../slice';
import type {FieldsOwner} from '../types';

type AdditionalInfoProps = ScreenProps &
  FieldsOwner & {
    /** The site lets the user change this very record, whatever their general rights. */
    editByACL?: unknown;
  };

/** What an organisation has to tell about a contact or an activity beyond the usual fields. */
export default function AdditionalInfo({id, type, activityType, editByACL}: AdditionalInfoProps) {
  const dispatch = useDispatch();
  const {ids, customGroupsById} = useAppSelector(Selectors.groupsOf(id, type));
  const status = useRequestStatus(Actions.getCustomFieldsByEntityId(id, type));
  const mayEdit = useMayFor('custom_fields.edit', type === 'Activity' ? null : id) || isSet(editByACL);
  const read = () => dispatch(Actions.getCustomFieldsByEntityId(id, type, activityType));
  useFirstAppear(read);

  return (
    <ListScreen
      testID="AdditionalInfo"
      ids={ids.filter((groupId) => isShown(customGroupsById[groupId]))}
      renderRow={(customGroupId) => {
        const group = customGroupsById[customGroupId];
        const title = capitalize(group.title?.toLowerCase());
        const passProps = {id, type, activityType, customGroupId, title};
        const edit = () => void NavigationService.showModal('customFields.CustomFieldsForm', {passProps});
        return <CustomGroupCard group={group} onEdit={mayEdit ? edit : undefined} />;
      }}
      hasLines={false}
      isFetching={status === 'inprogress'}
      hasFailed={status === 'failed'}
      isLastPage
      fetchPage={read}
      reread={read}
      rereadsAfterWrites
      empty={
        // The other groups of the record aren't for the app.
        ids.length ? (
          <></>
        ) : (
          <EmptyScreenState svg="searchEmpty" title={t('customFields.additionalInfoScreen.emptyScreenTitle')} />
        )
      }
    />
  );
}
