import {useStore} from 'react-redux';

import {t} from '#/core/i18n/t';
import {followRequest} from '#/core/store/followRequest';
import type {RootState} from '#/core/store/RootState';
import {useAppSelector} from '#/core/store/useAppSelector';
import {showFailure} from '#/core/store/useOwnRequest';
import type {Id} from '#/core/utils/values';
import {SelectItemModal} from '#/ui-kit/SelectItemModal';

import {Actions} from '../actions';
import {Selectors} from '../slice';

type ChangeStatusModalProps = {
  isVisible: boolean;
  onClose: () => void;
  activityId: Id;
  /** The status' value. */
  currentStatusId?: Id;
};

/** A sheet to give an activity another status. */
export const ChangeStatusModal = ({isVisible, onClose, activityId, currentStatusId = ''}: ChangeStatusModalProps) => {
  const store = useStore<RootState>();
  const statuses = useAppSelector(Selectors.activityStatuses);
  return (
    <SelectItemModal
      testID="ChangeStatusModal"
      title={t('activities.modal.title')}
      applyButtonTitle={t('activities.details.changeStatus')}
      items={statuses}
      selectedValue={String(currentStatusId)}
      isVisible={isVisible}
      onClose={onClose}
      onApplyPress={(value) => {
        // A status that the site no longer offers stays as it is.
        const name = statuses[value]?.name;
        if (!name) return;
        // The sheet has closed by then, the page perhaps too.
        followRequest(store, Actions.updateActivityStatus(activityId, name), (end, error) => {
          if (end === 'failed') showFailure(error);
        });
      }}
    />
  );
};
