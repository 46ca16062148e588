import {useState} from 'react';

import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';

import {Selectors} from './slice';
import type {Contact} from './types';
import {isProfile} from './components/useContactPage';

type FieldName = keyof Contact & string;

/**
 * The fields of a contact's form: what the user has changed, laid over what the site has told. So a field that nobody
 * has touched follows the site, also when the contact's profile arrives late.
 */
export const useContactFields = (contactId?: Id) => {
  const contact = useAppSelector(Selectors.contact(contactId));
  const [changes, setChanges] = useState<Partial<Record<FieldName, string>>>({});
  const isNew = !contactId;

  const isComplete = isNew || isProfile(contact);

  const read = (name: FieldName) => changes[name] ?? (contact?.[name] as Id | undefined);
  const value = (name: FieldName) => String(read(name) ?? '');
  return {
    contact,
    isNew,
    /** The site has told everything that the form shows. */
    isComplete,
    value,
    /** For saving: a field that the site hasn't told yet stays out, or its value there would be wiped out. */
    valueToSend: (name: FieldName) => (isComplete || read(name) !== undefined ? value(name) : undefined),
    change: (name: FieldName, value: string) => setChanges((before) => ({...before, [name]: value})),
  };
};

export type ContactFields = ReturnType<typeof useContactFields>;
