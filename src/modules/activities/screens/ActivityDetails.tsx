import {useEffect, useState} from 'react';
import {shallowEqual, useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useTopBar} from '#/core/navigation/hooks';
import {leavePage} from '#/core/navigation/leavePage';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId, ScreenProps} from '#/core/navigation/types';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useHasLost} from '#/core/store/useRequestStatus';
import type {Id} from '#/core/utils/values';
import {Actions as CustomFieldsActions} from '#/modules/customFields/actions';
import {RecordPage} from '#/ui-kit/record/RecordPage';
import {useRecord} from '#/ui-kit/record/useRecord';
import {iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {activityRows} from '../components/activityRows';
import {ChangeStatusModal} from '../components/ChangeStatusModal';
import {activityPermissions} from '../permissions';
import {Selectors} from '../slice';
import type {Activity} from '../types';

type ActivityDetailsProps = ScreenProps & {
  activityId: Id;
  /** The activities list below this page. The case's page returns there when the case is archived. */
  parentComponentId?: PageId;
  /** Set if opened from the case's page: a link back to it would pile up pages. */
  disableNavigateToCase?: boolean;
  /** Called when the user has changed the activity. */
  onActivityCreated?: () => void;
  /** Called when the activity was deleted, before the page closes. */
  afterDeleteActivity?: () => void;
};

export default function ActivityDetails(props: ActivityDetailsProps) {
  const {componentId, activityId, onActivityCreated, afterDeleteActivity} = props;
  const dispatch = useDispatch();
  const mayViewCase = usePermission('case.view.all');
  const customFields = useAppSelector((state) => state.customFields.customFieldsByActivityId[activityId]);
  const [isChangingStatus, setIsChangingStatus] = useState(false);
  const [fetchCount, setFetchCount] = useState(0);

  const page = useRecord({
    ...props,
    stored: useAppSelector(Selectors.activity(activityId)),
    read: () => Actions.fetchOneRequest(activityId),
    readMore: () => setFetchCount((count) => count + 1),
    remove: () => Actions.deleteActivityRequest(activityId),
    removeFailure: () => t('activities.details.errors.deleteError'),
    onRemoved: () => {
      afterDeleteActivity?.();
      leavePage(props);
    },
  });
  const {record} = page;
  const {canEdit, canDelete, canChangeStatus} = useAppSelector(activityPermissions(record ?? {id: ''}), shallowEqual);

  const type = record?.activity_type_id;
  // Fetched whenever the activity is: after a failure, the button for the custom fields would otherwise stay hidden.
  useEffect(() => {
    if (fetchCount && type) dispatch(CustomFieldsActions.getCustomFieldsByEntityId(activityId, 'Activity', type));
  }, [dispatch, fetchCount, activityId, type]);
  const hasLostFields = useHasLost(CustomFieldsActions.getCustomFieldsByEntityId(activityId, 'Activity'));

  const edit = () =>
    void NavigationService.showModal('activities.CreateActivity', {
      passProps: {
        editable: true,
        activityId,
        caseId: record?.source_record_type === 'case' ? record.source_record_id : undefined,
        onActivityCreated,
      },
    });
  const askToArchive = () =>
    page.askToRemove(
      t('activities.details.alert.archiveTitle'),
      t('activities.details.alert.archiveSubtitle'),
      t('activities.details.alert.submit'),
    );
  const editButton = iconButton('EditActivityNavBarButton', 'activities.nav-bar-edit-button', edit);
  const deleteButton = iconButton('DeleteActivityNavBarButton', 'activities.nav-bar-delete-button', askToArchive);
  useTopBar(componentId, {
    rightButtons: record ? [...(canEdit ? [editButton] : []), ...(canDelete ? [deleteButton] : [])] : [],
  });

  const table = (activity: Activity) =>
    activityRows({
      activity,
      isFetching: page.isFetching,
      componentId,
      listComponentId: props.parentComponentId,
      isLinkDisabled: props.disableNavigateToCase,
      onStatusPress: canChangeStatus ? () => setIsChangingStatus(true) : undefined,
      mayViewCase,
      customFields,
    });

  return (
    <RecordPage
      page={{...page, hasFailed: page.hasFailed || hasLostFields}}
      rows={AppConfig.activities.detailsList}
      table={table}
      failureTitle={t('contacts.userProfile.noDataTitle')}
      failureText={page.isMissing ? t('activities.details.noActivity') : undefined}
      testID="activities.ActivityDatails.Container"
      failureTestID="EmptyActivitiesScreen"
    >
      <ChangeStatusModal
        isVisible={isChangingStatus}
        onClose={() => setIsChangingStatus(false)}
        activityId={activityId}
        currentStatusId={record?.status_id}
      />
    </RecordPage>
  );
}
