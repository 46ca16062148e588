import {useState} from 'react';

import {t} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {FormField} from '#/ui-kit/form/FormField';
import {optionsWithNone, TypesPickerField} from '#/ui-kit/form/TypesPickerField';

import {Actions} from '../actions';
import {ItemForm} from '../components/ItemForm';
import {useItemForm, type ItemFormProps} from '../components/useItemForm';
import {findWebsiteProblem} from '../fieldChecks';

type EditWebsiteProps = ItemFormProps & {websiteId?: Id; website?: string; websiteTypeId?: Id};

export default function EditWebsiteScreen({websiteId, website = '', websiteTypeId = '', ...props}: EditWebsiteProps) {
  const websiteTypes = useAppSelector(({global}) => global.websiteTypes);
  const [edited, setEdited] = useState(website);
  const [type, setType] = useState(websiteTypeId);
  const form = useItemForm({
    ...props,
    kind: 'website',
    itemId: websiteId,
    findProblem: () => {
      const message = findWebsiteProblem(edited);
      return message && {message, field: 'website'};
    },
    update: (ids) => Actions.requestUpdateWebsite({...ids, websiteId, website: edited.trim(), type}),
  });
  return (
    <ItemForm form={form}>
      <FormField
        label={t('contacts.editInfo.website')}
        value={edited}
        onChangeText={setEdited}
        error={form.isFaulty('website')}
        keyboardType="url"
        enablesReturnKeyAutomatically
        autoFocus={!websiteId}
        testID="contacts.editInfo.website"
      />
      <TypesPickerField
        fieldLabel={t('contacts.editInfo.typePicker')}
        selectedValue={type}
        onValueChange={setType}
        renderOptions={optionsWithNone(t('contacts.editInfo.emptyType'), Object.values(websiteTypes))}
        testID="EditWebsiteScreen.type"
      />
    </ItemForm>
  );
}
