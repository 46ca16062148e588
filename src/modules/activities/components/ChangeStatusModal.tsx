import {useStore} from 'react-redux';

import {t} from '#/core/i18n/t';
import {followRequest} from '#/core/store/followRequest';
import type {RootState} from '#/core/store/RootState';
import {useAppSelector} from '#/core/store/useAppSelector';
import {showFailure} from '#/core/store/useOwnRequest';
import type {Id} from '#/core/utils/values';
import {SelectItemModal} from '#/ui-kit/inputs/SelectItemModal';

import {Actions} from '../actions';
import {Selectors} from '../slice';

type ChangeStatusModalProps = {
  isVisible: boolean;
  onClose: () => void;
  activityId: Id;
  /** The status' value. */
  currentStatusId?: Id;
};

/** A sheet for changing an activity's status. */
export const ChangeStatusModal = ({isVisible, onClose, activityId, currentStatusId = ''}: ChangeStatusModalProps) => {
  const store = useStore<RootState>();
  const statuses = useAppSelector(Selectors.activityStatuses);
  return (
    <SelectItemModal
      testID="ChangeStatusModal"
      title={t('activities.modal.title')}
      applyButtonTitle={t('activities.details.changeStatus')}
      items={statuses}
      // They are fetched with the activity, in the background, which may have failed.
      request={Actions.fetchActivityDependencies()}
      selectedValue={String(currentStatusId)}
      isVisible={isVisible}
      onClose={onClose}
      onApplyPress={(value) => {
        // Undefined for a status that the site no longer offers: the activity keeps it.
        const name = statuses[value]?.name;
        if (!name) return;
        // By then the sheet is closed, and perhaps the page too, so the failure is shown in an alert.
        followRequest(store, Actions.updateActivityStatus(activityId, name), (end, error) => {
          if (end === 'failed') showFailure(error);
        });
      }}
    />
  );
};
