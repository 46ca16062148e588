import {t} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {ChoiceChips} from '#/ui-kit/form/ChoiceChips';
import {FormField} from '#/ui-kit/form/FormField';
import {useFormRecord} from '#/ui-kit/form/useFormRecord';

import {Actions} from '../actions';
import {ItemForm} from '../components/ItemForm';
import {useItemForm, type ItemFormProps} from '../components/useItemForm';
import {findPhoneProblem} from '../fieldChecks';

type EditPhoneProps = ItemFormProps & {phoneId?: Id; phone?: string; phoneTypeName?: string; phoneExt?: string};

export default function EditPhoneScreen({phoneId, phone = '', phoneTypeName, phoneExt = '', ...props}: EditPhoneProps) {
  const phoneTypes = useAppSelector(({global}) => global.phoneTypes);
  const {fields, change, toSend} = useFormRecord({stored: {phone, phoneExt, type: phoneTypeName}, isNew: !phoneId});
  const form = useItemForm({
    ...props,
    kind: 'phone',
    itemId: phoneId,
    findProblem: () => {
      const message = findPhoneProblem(fields.phone);
      return message && {message, field: 'phone'};
    },
    // An empty type is an unknown one: it isn't sent, and the site keeps its own.
    update: (ids) =>
      Actions.requestUpdatePhone({
        ...ids,
        phoneId,
        phone: toSend('phone', fields.phone.trim()),
        type: toSend('type', fields.type || undefined),
        phoneExt: toSend('phoneExt', fields.phoneExt.trim()),
      }),
  });
  return (
    <ItemForm form={form}>
      <FormField
        label={t('contacts.editInfo.phone')}
        value={fields.phone}
        onChangeText={(text) => change({phone: text})}
        error={form.hasError('phone')}
        keyboardType="phone-pad"
        enablesReturnKeyAutomatically
        autoFocus={!phoneId}
        testID="contacts.editInfo.phone"
      />
      <FormField
        label={t('contacts.editInfo.phoneExtension')}
        value={fields.phoneExt}
        onChangeText={(text) => change({phoneExt: text})}
        keyboardType="decimal-pad"
        enablesReturnKeyAutomatically
        testID="contacts.editInfo.phoneExtension"
      />
      <ChoiceChips
        title={t('contacts.editInfo.phoneTypesLabel')}
        options={Object.values(phoneTypes).map(({name, label}) => ({value: name, label}))}
        chosen={fields.type}
        onChange={(type) => change({type})}
      />
    </ItemForm>
  );
}
