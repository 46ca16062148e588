import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {ActionSheetModal} from '#/ui-kit/sheets/ActionSheetModal';

type ChangeRoleModalProps = {
  isVisible: boolean;
  onClose: () => void;
  /** Called to give the role to somebody else. */
  onChange: () => void;
  /** Called to take the role away. */
  onDelete: () => void;
};

/** The actions for a role in a case that somebody has. */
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
