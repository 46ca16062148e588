import {View} from 'react-native';

import {t} from '#/core/i18n/t';
import {FormField} from '#/ui-kit/form/FormField';

import {BaseEditScreen} from '../components/BaseEditScreen';
import {FirstDetails} from '../components/FirstDetails';
import {useContactForm, type ContactFormProps} from '../components/useContactForm';

/** Creates or changes a household. */
export default function EditHousehold(props: ContactFormProps) {
  const form = useContactForm({
    ...props,
    type: 'household',
    required: [{field: 'household_name', message: 'contacts.editInfo.validation.enterHouseholdName'}],
    toSend: ({valueToSend}) => ({household_name: valueToSend('household_name')}),
  });
  return (
    <BaseEditScreen form={form}>
      <View testID="editHouseholdScreen">
        <FormField
          {...form.field('household_name')}
          label={t('contacts.editContact.householdName')}
          maxLength={255}
          testID="editHouseholdScreen.householdName"
        />
        <FirstDetails form={form} />
      </View>
    </BaseEditScreen>
  );
}
