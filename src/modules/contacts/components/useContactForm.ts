import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import type {TrackedAction} from '#/core/store/requestActions';
import {QuilleryUtils, type ContactType} from '#/core/utils/QuilleryUtils';
import type {AnyRecord, Id} from '#/core/utils/values';
import {useEditForm, type Problem} from '#/ui-kit/form/useEditForm';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import {findEmailProblem, findPhoneProblem} from '../fieldChecks';
import type {Contact} from '../types';
import {useContactFields, type ContactFields} from '../useContactFields';
import {usePicture} from './usePicture';
import {useProfileRequest} from './useProfileRequest';

/** Without `contactId` the form creates a contact. */
export type ContactFormProps = ScreenProps & {contactId?: Id};

type ContactFormOptions = ContactFormProps & {
  type: ContactType;
  /** Returns the fields to save, besides the type and the picture. */
  toSend: (fields: ContactFields) => AnyRecord;
  /** Required fields, with the message for an empty one. */
  required: Required<Problem>[];
  /** Requests for the form's options, besides genders. */
  readChoices?: TrackedAction[];
};

/** The phone and e-mail of a new contact are optional. */
const findDetailProblem = ({isNew, value}: ContactFields): Problem | undefined => {
  if (!isNew) return undefined;
  const phone = value('phone') && findPhoneProblem(value('phone'));
  if (phone) return {message: phone, field: 'phone'};
  const email = value('email') && findEmailProblem(value('email'));
  return email ? {message: email, field: 'email'} : undefined;
};

/** Shared logic of the forms of people, organisations and households. Render them in a `BaseEditScreen`. */
export const useContactForm = (options: ContactFormOptions) => {
  const {componentId, contactId, type, required, toSend, readChoices = []} = options;
  const fields = useContactFields({contactId, read: useProfileRequest(contactId)});
  const {contact, isNew, value, change} = fields;
  const picture = usePicture(contact?.image_URL);
  const choices = useChoices(Actions.fetchContactDependencies(), readChoices);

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
          // An unchanged picture isn't sent.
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
    // The same in all languages.
    failureTitle: 'Error',
  });

  return {
    ...form,
    isBusy: form.isBusy || picture.isPicking,
    requests: [fields.profile, choices],
    type,
    fields,
    picture,
    /** Properties of a text field of the form. */
    field: (name: keyof Contact & string) => ({
      value: value(name),
      onChangeText: (text: string) => change(name, text),
      error: form.hasError(name),
    }),
  };
};

export type ContactForm = ReturnType<typeof useContactForm>;
