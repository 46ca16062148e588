import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {ActionSheetModal} from '#/ui-kit/ActionSheetModal';

type ChangeRoleModalProps = {
  isVisible: boolean;
  onClose: () => void;
  /** Somebody else is to have the role. */
  onChange: () => void;
  /** Nobody is to have it. */
  onDelete: () => void;
};

/** What can be done with a role that somebody has in a case. */
export const ChangeRoleModal = ({isVisible, onClose, onChange, onDelete}: ChangeRoleModalProps) => (
  <ActionSheetModal
    testID="ChangeRoleModal"
    isVisible={isVisible}
    onClose={onClose}
    onHide={(choice) => {
      if (choice === 'changeButton') onChange();
      if (choice === 'deleteButton') onDelete();
    }}
    items={[
      {key: 'changeButton', title: t('cases.modal.changeRole'), icon: Icons.LargeEdit},
      {key: 'deleteButton', title: t('cases.modal.deleteRole'), icon: Icons.LargeDelete},
    ]}
  />
);
