import {t} from '#/core/i18n/t';
import {FormField} from '#/ui-kit/form/FormField';

import type {ContactForm} from './useContactForm';

/** Phone and e-mail of a new contact. Existing ones are edited in forms of their own. */
export const FirstDetails = ({form}: {form: ContactForm}) =>
  form.fields.isNew && (
    <>
      <FormField
        {...form.field('phone')}
        label={t('contacts.editInfo.phone')}
        keyboardType="phone-pad"
        enablesReturnKeyAutomatically
        testID="contacts.editInfo.phone"
      />
      <FormField
        {...form.field('email')}
        label={t('contacts.organization.listItems.email')}
        keyboardType="email-address"
        testID="contacts.editInfo.email"
      />
    </>
  );
