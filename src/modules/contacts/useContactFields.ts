import type {TrackedAction} from '#/core/store/requestActions';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {useFormRecord} from '#/ui-kit/form/useFormRecord';
import {useLastKnown} from '#/ui-kit/record/useLastKnown';

import {Selectors} from './slice';
import type {Contact} from './types';

type FieldName = keyof Contact & string;

type ContactFieldsOptions = {
  /** Missing for a new contact. */
  contactId?: Id;
  /** The request for the profile, if the user may see it. */
  read?: () => TrackedAction;
};

/** The fields of a contact's form, see `useFormRecord`. */
export const useContactFields = ({contactId, read}: ContactFieldsOptions) => {
  const contact = useLastKnown(useAppSelector(Selectors.contact(contactId)));
  const isNew = !contactId;
  const stored = (contact ?? {}) as Partial<Record<FieldName, Id>>;
  const {fields, change, toSend, ...profile} = useFormRecord({stored, isNew, read});

  const value = (name: FieldName) => String(fields[name] ?? '');
  return {
    contact,
    isNew,
    value,
    /** The value to save; undefined if it's unchanged. */
    valueToSend: (name: FieldName) => toSend(name, value(name)),
    change: (name: FieldName, text: string) => change({[name]: text}),
    /** The status of the request for the profile. */
    profile,
  };
};

export type ContactFields = ReturnType<typeof useContactFields>;
