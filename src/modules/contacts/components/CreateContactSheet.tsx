import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import {Icons} from '#/icons/Icons';
import {ActionSheetModal} from '#/ui-kit/sheets/ActionSheetModal';
import {useTimeout} from '#/ui-kit/useTimeout';

const FORMS: Record<string, string> = {
  createIndividual: 'contacts.EditIndividual',
  createOrganization: 'contacts.EditOrganization',
  createHousehold: 'contacts.EditHousehold',
};

/** The form opens half a second after the sheet has closed, and `onHide` is called 100 ms after that. */
const PAUSE_BEFORE_FORM = 400;

type CreateContactSheetProps = {isVisible: boolean; onClose: () => void};

/** Asks which type of contact to create. */
export const CreateContactSheet = ({isVisible, onClose}: CreateContactSheetProps) => {
  const later = useTimeout();
  return (
    <ActionSheetModal
      testID="CreateContactPickerModal"
      isVisible={isVisible}
      onClose={onClose}
      onHide={(choice) => {
        const form = FORMS[choice];
        if (form) later(() => void NavigationService.showModal(form), PAUSE_BEFORE_FORM);
      }}
      items={[
        {
          key: 'createIndividual',
          title: t('contacts.contacts.createIndividual'),
          icon: Icons.SelectContactIndividual,
        },
        {
          key: 'createOrganization',
          title: t('contacts.contacts.createOrganization'),
          icon: Icons.SelectContactOrganization,
        },
        {key: 'createHousehold', title: t('contacts.contacts.createHousehold'), icon: Icons.SelectContactHousehold},
      ]}
    />
  );
};
