import type {ReactNode} from 'react';

import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {EditForm} from '#/ui-kit/form/EditForm';

import {ProfilePicture} from './ProfilePicture';
import type {ContactForm} from './useContactForm';

type BaseEditScreenProps = {form: ContactForm; children: ReactNode};

/** The page of a contact's form: picture, error message and fields. */
export const BaseEditScreen = ({form, children}: BaseEditScreenProps) => (
  <EditForm
    form={form}
    requests={form.requests}
    testID="BaseEditScreen"
    errorTestID="BaseEditScreen.error"
    header={<ProfilePicture picture={form.picture} placeholder={QuilleryUtils.getContactImage(form.type)} />}
  >
    {children}
  </EditForm>
);
