import {useState} from 'react';

import {t} from '#/core/i18n/t';
import type {Id} from '#/core/utils/values';
import {FormField} from '#/ui-kit/form/FormField';

import {Actions} from '../actions';
import {ItemForm} from '../components/ItemForm';
import {LocationTypes} from '../components/LocationTypes';
import {useItemForm, type ItemFormProps} from '../components/useItemForm';
import {findEmailProblem} from '../fieldChecks';

type EditEmailProps = ItemFormProps & {
  emailId?: Id;
  email?: string;
  /** The type's name, in spite of its own. */
  emailTypeId?: string;
};

export default function EditEmailScreen({emailId, email = '', emailTypeId, ...props}: EditEmailProps) {
  const [edited, setEdited] = useState(email);
  const [type, setType] = useState(emailTypeId);
  const form = useItemForm({
    ...props,
    kind: 'email',
    itemId: emailId,
    findProblem: () => {
      const message = findEmailProblem(edited);
      return message && {message, field: 'email'};
    },
    // No type can be taken away here: an empty one is unknown, and the site keeps what it has.
    update: (ids) => Actions.requestUpdateEmail({...ids, emailId, email: edited.trim(), type: type || undefined}),
  });
  return (
    <ItemForm form={form}>
      <FormField
        label={t('contacts.organization.listItems.email')}
        value={edited}
        onChangeText={setEdited}
        error={form.isFaulty('email')}
        keyboardType="email-address"
        autoFocus={!emailId}
        testID="contacts.editInfo.email"
      />
      <LocationTypes title={t('contacts.editInfo.emailTypesLabel')} selected={type} onChange={setType} />
    </ItemForm>
  );
}
