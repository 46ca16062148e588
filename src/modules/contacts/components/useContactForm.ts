import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import type {TrackedAction} from '#/core/store/requestActions';
import {QuilleryUtils, type ContactType} from '#/core/utils/QuilleryUtils';
import type {AnyRecord, Id} from '#/core/utils/values';
import {useEditForm, type Problem} from '#/ui-kit/form/useEditForm';
import {useChoices} from '#/ui-kit/useChoices';

import {Actions} from '../actions';
import {findEmailProblem, findPhoneProblem} from '../fieldChecks';
import type {Contact} from '../types';
import {useContactFields, type ContactFields} from '../useContactFields';
import {usePicture} from './usePicture';
import {useProfileReading} from './useProfileReading';

/** Without `contactId` the form creates a contact. */
export type ContactFormProps = ScreenProps & {contactId?: Id};

type ContactFormOptions = ContactFormProps & {
  type: ContactType;
  /** What Save sends, besides the type and the picture. */
  toSend: (fields: ContactFields) => AnyRecord;
  /** What of it may not be empty, and what the user is told then. */
  required: Required<Problem>[];
  /** Reads what the form offers to choose from, besides genders. */
  readChoices?: TrackedAction[];
};

/** The first e-mail and phone of a new contact may stay empty. */
const findDetailProblem = ({isNew, value}: ContactFields): Problem | undefined => {
  if (!isNew) return undefined;
  const phone = value('phone') && findPhoneProblem(value('phone'));
  if (phone) return {message: phone, field: 'phone'};
  const email = value('email') && findEmailProblem(value('email'));
  return email ? {message: email, field: 'email'} : undefined;
};

/** What the forms of a person, an organisation and a household have in common. Draw them in a `BaseEditScreen`. */
export const useContactForm = (options: ContactFormOptions) => {
  const {componentId, contactId, type, required, toSend, readChoices = []} = options;
  const fields = useContactFields({contactId, read: useProfileReading(contactId)});
  const {contact, isNew, value, change} = fields;
  const picture = usePicture(contact?.image_URL);
  const choices = useChoices(Actions.fetchContactDependencies(), ...readChoices);

  const form = useEditForm({
    componentId,
    saveTestID: 'saveButton',
    cancelTestID: 'cancelButton',
    findProblem: () => {
      const sent = toSend(fields);
      return required.find(({field}) => sent[field] === '') ?? findDetailProblem(fields);
    },
    save: () =>
      Actions.requestUpdateContact(
        {
          ...toSend(fields),
          contact_type: QuilleryUtils.convertContactTypeToServer(type),
          // One that wasn't touched stays as the site has it.
          ...(picture.picture !== undefined && {image_URL: picture.address}),
          ...(contactId && {contactId, id: contactId}),
        },
        isNew ? value('email').trim() : '',
        isNew ? value('phone') : '',
        {picture: picture.picture, formId: componentId},
      ),
    saveFailure: t(isNew ? 'contacts.editInfo.errors.createError' : 'contacts.editInfo.errors.updateError', {
      entity: t(`contacts.editInfo.errors.${type}`),
    }),
    // In every language.
    failureTitle: 'Error',
  });

  return {
    ...form,
    isBusy: form.isBusy || picture.isPicking,
    readings: [fields.profile, choices],
    type,
    fields,
    picture,
    /** What a text field of the form needs. */
    field: (name: keyof Contact & string) => ({
      value: value(name),
      onChangeText: (text: string) => change(name, text),
      error: form.isFaulty(name),
    }),
  };
};

export type ContactForm = ReturnType<typeof useContactForm>;
