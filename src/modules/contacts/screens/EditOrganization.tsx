import {View} from 'react-native';

import {t} from '#/core/i18n/t';
import {FormField} from '#/ui-kit/form/FormField';

import {BaseEditScreen} from '../components/BaseEditScreen';
import {FirstDetails} from '../components/FirstDetails';
import {useContactForm, type ContactFormProps} from '../components/useContactForm';

/** Creates or changes an organisation. */
export default function EditOrganization(props: ContactFormProps) {
  const form = useContactForm({
    ...props,
    type: 'organization',
    required: [{field: 'organization_name', message: 'contacts.editInfo.validation.enterOrganizationName'}],
    toSend: ({valueToSend}) => ({
      organization_name: valueToSend('organization_name'),
      legal_name: valueToSend('legal_name'),
    }),
  });
  return (
    <BaseEditScreen form={form}>
      <View testID="editOrganizationScreen">
        <FormField
          {...form.field('organization_name')}
          label={t('contacts.editContact.organizationName')}
          maxLength={255}
          testID="editOrganizationScreen.organizationName"
        />
        <FormField {...form.field('legal_name')} label={t('contacts.editContact.legalName')} maxLength={255} />
        <FirstDetails form={form} />
      </View>
    </BaseEditScreen>
  );
}
