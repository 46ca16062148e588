import {t} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {FormField} from '#/ui-kit/form/FormField';
import {optionsWithNone, TypesPickerField} from '#/ui-kit/form/TypesPickerField';
import {useFormRecord} from '#/ui-kit/form/useFormRecord';

import {Actions} from '../actions';
import {ItemForm} from '../components/ItemForm';
import {useItemForm, type ItemFormProps} from '../components/useItemForm';
import {findWebsiteProblem} from '../fieldChecks';

type EditWebsiteProps = ItemFormProps & {websiteId?: Id; website?: string; websiteTypeId?: Id};

export default function EditWebsiteScreen({websiteId, website = '', websiteTypeId = '', ...props}: EditWebsiteProps) {
  const websiteTypes = useAppSelector(({global}) => global.websiteTypes);
  const {fields, change, toSend} = useFormRecord({stored: {website, type: websiteTypeId}, isNew: !websiteId});
  const form = useItemForm({
    ...props,
    kind: 'website',
    itemId: websiteId,
    findProblem: () => {
      const message = findWebsiteProblem(fields.website);
      return message && {message, field: 'website'};
    },
    update: (ids) =>
      Actions.requestUpdateWebsite({
        ...ids,
        websiteId,
        website: toSend('website', fields.website.trim()),
        type: toSend('type', fields.type),
      }),
  });
  return (
    <ItemForm form={form}>
      <FormField
        label={t('contacts.editInfo.website')}
        value={fields.website}
        onChangeText={(text) => change({website: text})}
        error={form.hasError('website')}
        keyboardType="url"
        enablesReturnKeyAutomatically
        autoFocus={!websiteId}
        testID="contacts.editInfo.website"
      />
      <TypesPickerField
        fieldLabel={t('contacts.editInfo.typePicker')}
        selectedValue={fields.type}
        onValueChange={(type) => change({type})}
        renderOptions={optionsWithNone(t('contacts.editInfo.emptyType'), Object.values(websiteTypes))}
        testID="EditWebsiteScreen.type"
      />
    </ItemForm>
  );
}
