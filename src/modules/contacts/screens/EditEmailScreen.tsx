import {t} from '#/core/i18n/t';
import type {Id} from '#/core/utils/values';
import {FormField} from '#/ui-kit/form/FormField';
import {useFormRecord} from '#/ui-kit/form/useFormRecord';

import {Actions} from '../actions';
import {ItemForm} from '../components/ItemForm';
import {LocationTypes} from '../components/LocationTypes';
import {useItemForm, type ItemFormProps} from '../components/useItemForm';
import {findEmailProblem} from '../fieldChecks';

type EditEmailProps = ItemFormProps & {
  emailId?: Id;
  email?: string;
  /** The type's name, despite the property's name. */
  emailTypeId?: string;
};

export default function EditEmailScreen({emailId, email = '', emailTypeId, ...props}: EditEmailProps) {
  const {fields, change, toSend} = useFormRecord({stored: {email, type: emailTypeId}, isNew: !emailId});
  const form = useItemForm({
    ...props,
    kind: 'email',
    itemId: emailId,
    findProblem: () => {
      const message = findEmailProblem(fields.email);
      return message && {message, field: 'email'};
    },
    // An empty type is an unknown one: it isn't sent, and the site keeps its own.
    update: (ids) =>
      Actions.requestUpdateEmail({
        ...ids,
        emailId,
        email: toSend('email', fields.email.trim()),
        type: toSend('type', fields.type || undefined),
      }),
  });
  return (
    <ItemForm form={form}>
      <FormField
        label={t('contacts.organization.listItems.email')}
        value={fields.email}
        onChangeText={(text) => change({email: text})}
        error={form.hasError('email')}
        keyboardType="email-address"
        autoFocus={!emailId}
        testID="contacts.editInfo.email"
      />
      <LocationTypes
        title={t('contacts.editInfo.emailTypesLabel')}
        selected={fields.type}
        onChange={(type) => change({type})}
      />
    </ItemForm>
  );
}
