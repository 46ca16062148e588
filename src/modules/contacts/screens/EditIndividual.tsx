import {useState} from 'react';
import {View} from 'react-native';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId} from '#/core/utils/values';
import {addressBook} from '#/platform/addressBook';
import {BirthdayField} from '#/ui-kit/form/BirthdayField';
import {FormField} from '#/ui-kit/form/FormField';
import {GenderField} from '#/ui-kit/form/GenderField';
import {optionsWithNone, TypesPickerField} from '#/ui-kit/form/TypesPickerField';

import {Actions} from '../actions';
import {BaseEditScreen} from '../components/BaseEditScreen';
import {EmployerField} from '../components/EmployerField';
import {FirstDetails} from '../components/FirstDetails';
import {SyncField} from '../components/SyncField';
import {useContactForm, type ContactFormProps} from '../components/useContactForm';

/** Creates or changes a person. */
export default function EditIndividual(props: ContactFormProps) {
  const prefixes = useAppSelector(({contacts}) => contacts.prefix);
  const suffixes = useAppSelector(({contacts}) => contacts.suffix);
  const genders = useAppSelector(({contacts}) => contacts.contactGenderByName);
  const [isSynced, setIsSynced] = useState(false);
  const dispatch = useDispatch();
  const mayViewAll = usePermission('contact.view.all');
  // Without that permission, the employer field only appears if the user sees other contacts.
  useFirstAppear(() => !mayViewAll && dispatch(Actions.fetchContactsListRequest(true)));

  const nameOfGender = (id?: string) => Object.values(genders).find(({value}) => sameId(value, id))?.name;

  const form = useContactForm({
    ...props,
    type: 'individual',
    readChoices: [Actions.fetchIndividualPrefix(), Actions.fetchIndividualSuffix()],
    required: [
      {field: 'first_name', message: 'contacts.userProfile.validation.firstName'},
      {field: 'last_name', message: 'contacts.userProfile.validation.lastName'},
    ],
    toSend: ({valueToSend}) => {
      const birthday = valueToSend('birth_date');
      return {
        storeContact: isSynced,
        first_name: valueToSend('first_name')?.trim(),
        last_name: valueToSend('last_name')?.trim(),
        middle_name: valueToSend('middle_name')?.trim(),
        suffix_id: valueToSend('suffix_id'),
        prefix_id: valueToSend('prefix_id'),
        employer_id: valueToSend('current_employer_id'),
        job_title: valueToSend('job_title')?.trim(),
        birth_date: birthday && `${dayOf(birthday)} 00:00:00`,
        gender_id: nameOfGender(valueToSend('gender_id')),
      };
    },
  });
  const {fields, field} = form;

  return (
    <BaseEditScreen form={form}>
      <View testID="editIndividualScreen">
        <TypesPickerField
          fieldLabel={t('contacts.userProfile.prefix')}
          selectedValue={fields.value('prefix_id')}
          onValueChange={(value) => fields.change('prefix_id', value)}
          renderOptions={optionsWithNone(t('contacts.editInfo.emptyPrefix'), prefixes)}
          testID="edit.userProfile.prefix"
        />
        <FormField
          {...field('first_name')}
          label={t('contacts.userProfile.firstName')}
          maxLength={64}
          testID="edit.userProfile.firstName"
        />
        <FormField
          {...field('last_name')}
          label={t('contacts.editContact.lastName')}
          maxLength={64}
          testID="edit.userProfile.lastName"
        />
        <FormField
          {...field('middle_name')}
          label={t('contacts.editContact.middleName')}
          maxLength={64}
          testID="edit.userProfile.middleName"
        />
        <TypesPickerField
          fieldLabel={t('contacts.userProfile.suffix')}
          selectedValue={fields.value('suffix_id')}
          onValueChange={(value) => fields.change('suffix_id', value)}
          renderOptions={optionsWithNone(t('contacts.editInfo.emptySuffix'), suffixes)}
          testID="edit.userProfile.suffix"
        />
        {!fields.isNew && (
          <BirthdayField day={dayOf(fields.value('birth_date'))} onChange={(day) => fields.change('birth_date', day)} />
        )}
        <FirstDetails form={form} />
        <FormField
          {...field('job_title')}
          label={t('contacts.editContact.jobTitle')}
          maxLength={255}
          testID="edit.userProfile.jobTitle"
        />
        <EmployerField fields={fields} />
        <GenderField
          options={Object.values(genders)}
          gender={nameOfGender(fields.value('gender_id'))}
          onChange={(name) => fields.change('gender_id', String(genders[name].value))}
        />
        {fields.isNew && addressBook.isAvailable && <SyncField checked={isSynced} onChange={setIsSynced} />}
      </View>
    </BaseEditScreen>
  );
}

/** Removes the time that the site adds to a birthday. */
const dayOf = (date: string) => date.slice(0, 10);
